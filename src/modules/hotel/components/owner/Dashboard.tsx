import { useState } from 'react';
import { ImageBackground, StyleSheet, Text, View } from 'react-native';

import { centred } from '../../../../components/boxes';
import { Colors } from '../../../../components/Colors';
import { heldText } from '../../../../components/heldText';
import { ImgResource } from '../../../../components/ImgResource';
import { Bold, Regular } from '../../../../components/letters';
import { MoreLink } from '../../../../components/MoreLink';
import { SectionHeading } from '../../../../components/SectionHeading';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { Pressable } from '../../../../platform/Pressable';
import { isFilled } from '../../../../store/reducers';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { useStore } from '../../../../store/useStore';
import { useActions } from '../../requests';
import { PropertyCard } from '../PropertyCard';
import { ReviewCard } from '../ReviewCard';
import { Strip } from '../Strip';

interface DashboardProps {
  onProperties: () => void;
  onAddProperty: () => void;
}

/** How an owner's lodgings do. */
export function Dashboard({ onProperties, onAddProperty }: DashboardProps) {
  const actions = useActions();
  const { regcode } = useSession();
  const held = useStore(({ hotel }) => hotel.FetchDashboardResponse.data);
  // Whoever comes back finds it as it was, until the server has answered anew.
  const [last] = useState(() => (isFilled(held) ? held : undefined));
  const fetching = useRequest(actions.FetchDashboard);
  useOnOpen(() => fetching.ask(regcode));
  const { reply = last, error: failure } = fetching;
  const { views, reviews, inqueries, completed, properties, availableRoomsCount, error } = reply?.data ?? {};
  const isNew = properties?.count === 0;
  // Before an answer, 0 would be a claim.
  const missing = reply ? 0 : '—';

  const counters: [label: string, count: number | undefined, onPress?: () => void][] = [
    ['Views', views],
    ['Comments', reviews?.count],
    ['Inquiries', inqueries],
    ['Completed', completed?.count],
    ['Properties', properties?.count, onProperties],
    ['Available', availableRoomsCount],
    // The network counts neither yet.
    ['Occupied', 0],
    ['Ratings', 5],
  ];
  return (
    <SheetScreen heading="Dashboard">
      <Text style={styles.text}>Add, view and manage your properties.</Text>
      <View style={styles.counters}>
        {counters.map(([label, count = missing, onPress]) => (
          <Pressable
            key={label}
            role={onPress && 'button'}
            aria-label={`${label}: ${count}`}
            android_ripple={{ color: Colors.bg13 }}
            dim={0.8}
            style={styles.counter}
            onPress={onPress}
          >
            <ImageBackground
              source={ImgResource.get('dashboard')}
              resizeMode="cover"
              style={styles.tile}
              imageStyle={styles.picture}
            >
              <Text style={styles.count}>{count}</Text>
              <Text style={styles.label}>{label}</Text>
            </ImageBackground>
          </Pressable>
        ))}
      </View>
      <SectionHeading title="My Properties">
        {isNew ? (
          <MoreLink label="New" onPress={onAddProperty} />
        ) : (
          <MoreLink label="See all" onPress={onProperties} />
        )}
      </SectionHeading>
      <Strip request={{ reply, error: failure }} rows={properties?.rows} emptyText="No Property Registered">
        {(property) => <PropertyCard isSmall item={property} />}
      </Strip>
      <SectionHeading title="Recent Comments" />
      <Strip
        request={{ reply, error: failure }}
        rows={reviews?.rows}
        emptyText={error?.message ?? 'No comments'}
      >
        {(review) => <ReviewCard item={review} />}
      </Strip>
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  text: { ...Regular.text, color: Colors.text9 },
  counters: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 12, marginHorizontal: -4 },
  counter: { width: '25%', padding: 4 },
  tile: { minHeight: 76, ...centred, borderRadius: 14, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  count: { ...Bold.page, color: Colors.colorPrimary },
  label: { fontFamily: 'Poppins-Medium', ...heldText(11, 16, 1), color: Colors.text9 },
});
