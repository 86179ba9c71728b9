import { useIsFocused, useNavigation, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { FlashList } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { EmptyList } from '../../../components/EmptyList';
import { Loading } from '../../../components/Loading';
import { PullToRefresh } from '../../../components/PullToRefresh';
import { RefreshButton } from '../../../components/RefreshButton';
import { useTabBarRoom } from '../../../components/tabbar/useTabBarRoom';
import { useOnFront } from '../../../navigation/useOnFront';
import { scrollPadding } from '../../../platform/scrollPadding';
import { useStore } from '../../../store/useStore';
import { useRequest } from '../../../store/useRequest';
import { currenciesOf } from '../entry';
import { useActions, type ReportEntry } from '../requests';
import { ServiceDetails } from './ServiceDetails';
import { ServiceItem } from './ServiceItem';

/** The member's past transactions, in the server's order. A tap tells all of one. */
export default function Reports() {
  const reports = useStore(({ report }) => report.reports);
  const { data, isLoad, isLoadMore, isOutdated, maxCount } = reports;
  const actions = useActions();
  const { ask: getReports } = useRequest(actions.getReports);
  const { ask: getMoreReports } = useRequest(actions.getMoreReports);
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const tabBarRoom = useTabBarRoom();
  const isFocused = useIsFocused();
  const [opened, setOpened] = useState<ReportEntry>();

  // The list stays from visit to visit, until something is done here, or the balances show that money has moved.
  const wallets = useStore(({ home }) => home.fund.data);
  const balances = JSON.stringify(wallets);
  const listed = useRef<string>(undefined);
  useOnFront(() => {
    if (listed.current !== balances || isOutdated) getReports();
    listed.current = balances;
  });
  useEffect(() => {
    const refresh = () => getReports();
    navigation.setOptions({
      headerRightContainerStyle: { minWidth: 44, paddingRight: 20 },
      // The list has a spinner of its own.
      headerRight: () =>
        !isLoad && <RefreshButton isRefreshing={false} onRefresh={refresh} color={Colors.white} />,
    });
  }, [getReports, isLoad, navigation]);

  const currencies = currenciesOf(data, wallets);

  return (
    <View style={styles.screen}>
      <Loading isLoading={isLoad} />
      <FlashList
        data={data}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <ServiceItem item={item} currency={currencies[index] ?? 'PHP'} onPress={() => setOpened(item)} />
        )}
        refreshControl={<PullToRefresh isRefreshing={isLoad} onRefresh={() => getReports()} />}
        // A browser gives a hidden list no height: its end would always be in sight.
        onEndReached={isFocused && maxCount > data.length ? () => getMoreReports(reports) : undefined}
        // Nothing comes before the member moves down, and then enough not to wait for it.
        onEndReachedThreshold={data.length > 20 ? 4 : 0.5}
        ListFooterComponent={
          isLoadMore ? <ActivityIndicator color={Colors.colorPrimary} aria-label="Loading" /> : null
        }
        ListEmptyComponent={isLoad ? null : <EmptyList text={isOutdated ? notLoaded : undefined} />}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: tabBarRoom }}
        overrideProps={{ style: scrollPadding(0, tabBarRoom) }}
      />
      {opened && <ServiceDetails item={opened} onClose={() => setOpened(undefined)} />}
    </View>
  );
}

const notLoaded = 'Your transactions could not be loaded. Please refresh.';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
});
