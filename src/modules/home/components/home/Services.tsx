import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PullToRefresh } from '../../../../components/PullToRefresh';
import { RefreshButton } from '../../../../components/RefreshButton';
import { SectionHeading } from '../../../../components/SectionHeading';
import { useTabBarRoom } from '../../../../components/tabbar/useTabBarRoom';
import { ServiceIcon } from '../../../../flows/services/icons';
import { ServiceGrid } from '../../../../flows/services/ServiceGrid';
import type { Route } from '../../../../navigation/routes';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { scrollPadding } from '../../../../platform/scrollPadding';
import { useListDrag } from '../../../../platform/useListDrag';
import { useStore } from '../../../../store/useStore';
import { HomeSections } from '../../homeSections';
import { useActions } from '../../requests';
import { LastContent } from './LastContent';
import { SEARCH_HEIGHT, SearchButton } from './SearchButton';

/** Home's services. The bars around them make way while the member moves down the list. */
export function Services({ onRefresh }: { onRefresh: () => void }) {
  const isLoad = useStore(({ home }) => home.fund.isLoad);
  const isDown = useStore(({ home }) => home.isScrollDown);
  const { scrollDown } = useActions();
  const drag = useListDrag((isDownwards) => isDownwards !== isDown && scrollDown(isDownwards));
  const { list, setPlace } = useDrawerChoice();
  const tabBarRoom = useTabBarRoom();

  // An earlier visit may have ended further down; this one starts at the top.
  useOnOpen(() => scrollDown(false));

  return (
    <View style={styles.fill}>
      <SearchButton isDown={isDown} />
      <ScrollView
        ref={list}
        style={[styles.fill, scrollPadding(SEARCH_HEIGHT, tabBarRoom)]}
        {...drag}
        contentContainerStyle={{ paddingTop: SEARCH_HEIGHT, paddingBottom: tabBarRoom }}
        refreshControl={
          <PullToRefresh isRefreshing={isLoad} onRefresh={onRefresh} progressViewOffset={SEARCH_HEIGHT} />
        }
      >
        {HomeSections.map(({ title, data: [services] }, index) => (
          <View
            key={title}
            style={styles.section}
            onLayout={({ nativeEvent }) => setPlace(title, nativeEvent.layout.y)}
          >
            <SectionHeading title={title}>
              {index === 0 && <RefreshButton isRefreshing={isLoad} onRefresh={onRefresh} />}
            </SectionHeading>
            <ServiceGrid services={services} icon={ServiceIcon} routes={routes} refused="notice" hasBadges />
          </View>
        ))}
        <LastContent />
      </ScrollView>
    </View>
  );
}

/** Brings the list to the section that the member chooses in the drawer. */
function useDrawerChoice() {
  const activeDrawer = useStore(({ home }) => home.activeDrawer);
  const list = useRef<ScrollView>(null);
  const places = useRef<Record<string, number>>({});
  const shown = useRef(activeDrawer);
  const follow = useEffectEvent((title: string) => {
    const place = places.current[title];
    if (title !== shown.current && place !== undefined) list.current?.scrollTo({ y: place - SEARCH_HEIGHT });
    shown.current = title;
  });
  useEffect(() => follow(activeDrawer), [activeDrawer]);
  return {
    list,
    setPlace: (title: string, y: number) => {
      places.current[title] = y;
    },
  };
}

const routes = {
  Insurance: ['InsuranceNavigator', { screen: 'Insurance' }],
  'All Services': ['HomeNavigator', { screen: 'AllService' }],
  Network: ['NetworkNavigator', { screen: 'Network' }],
  Members: ['MembersNavigator', { screen: 'Members' }],
  Domestic: ['DomesticNavigator', { screen: 'Domestic' }],
  International: ['InternationalNavigator', { screen: 'International' }],
  Hotel: ['HotelsNavigator', { screen: 'Hotel' }],
  'Velmora Shop': ['VelmoraShopNavigator', { screen: 'VelmoraShop' }],
} satisfies Partial<Record<(typeof HomeSections)[number]['data'][0][number]['name'], Route>>;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  section: { paddingHorizontal: 20 },
});
