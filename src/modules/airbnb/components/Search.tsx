import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '../../../components/Button';
import { Colors } from '../../../components/Colors';
import { Medium } from '../../../components/letters';
import { shadow } from '../../../components/shadow';
import { SheetScreen } from '../../../components/SheetScreen';
import { useParams } from '../../../navigation/useParams';
import { Pressable } from '../../../platform/Pressable';
import { navigate, type AirBnbRoutes } from '../routes';
import { hotels } from '../samples';
import { styles as shared } from '../styles';
import { LastSearch } from './LastSearch';

/** Where a walk through the sample booking starts. */
export default function Search() {
  const { note = 'xyz' } = useParams<AirBnbRoutes['AirBnb']>();
  return (
    <SheetScreen>
      <View style={shared.row}>
        <Button label="Owner" style={styles.side} onPress={() => navigate('Dashboard')} />
        <Button
          label="Chat"
          style={styles.side}
          onPress={() => navigate('ChatScreen', { hotel: hotels[2] })}
        />
      </View>
      <View style={styles.panel}>
        <Control label="Near Me" onPress={() => navigate('PlaceSearch')}>
          <MaterialIcons name="place" size={22} color={Colors.colorPrimary} />
          <Text style={shared.text2}>Near Me</Text>
        </Control>
        <Control onPress={() => navigate('CalendarPicker')}>
          <Day label="Check-in" text={`Wed, Jul 06 ${note}`} />
          <Day label="Check-out" text="Thu, Jul 07" />
        </Control>
        <Control onPress={() => navigate('PersonPicker')}>
          <Text style={shared.text2}>1 Room 2 Adults 1 Children</Text>
        </Control>
        <Button label="Search" onPress={() => navigate('SearchResults')} />
      </View>
      <LastSearch />
    </SheetScreen>
  );
}

interface ControlProps {
  /** in place of what it shows, for screen readers */
  label?: string;
  onPress: () => void;
  children: ReactNode;
}

function Control({ label, onPress, children }: ControlProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      dim={0.7}
      style={[shared.row, styles.control]}
      onPress={onPress}
    >
      {children}
    </Pressable>
  );
}

function Day({ label, text }: { label: string; text: string }) {
  return (
    <View style={styles.day}>
      <Text style={styles.label}>{label}</Text>
      <Text style={shared.text2}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  side: { flex: 1, height: 46 },
  panel: {
    gap: 10,
    marginVertical: 20,
    padding: 16,
    borderRadius: 20,
    backgroundColor: Colors.white,
    ...shadow('0 4px 20px rgba(0, 0, 0, 0.1)'),
  },
  control: { minHeight: 54, paddingHorizontal: 14, borderRadius: 12, backgroundColor: Colors.bg4 },
  day: { flex: 1, paddingVertical: 8 },
  label: { ...Medium.note, color: Colors.colorPrimary },
});
