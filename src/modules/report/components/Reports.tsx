import { useNavigation, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { FlashList } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { EmptyList } from '../../../components/EmptyList';
import { FocusAwareStatusBar } from '../../../components/FocusAwareStatusBar';
import { Loading } from '../../../components/Loading';
import { useTabBarRoom } from '../../../components/tabbar/useTabBarRoom';
import { useOnFront } from '../../../navigation/useOnFront';
import { RefreshButton } from '../../../platform/RefreshButton';
import { useStore } from '../../../store/store';
import { useRequest } from '../../../store/useRequest';
import { useSession } from '../../../store/useSession';
import { useActions } from '../requests';
import { ServiceItem } from './ServiceItem';

/** The member's past transactions, in the server's order. */
export default function Reports() {
  const { regcode, session } = useSession();
  const { data, isLoad, hasFailed, maxCount } = useStore(({ report }) => report.reports);
  const actions = useActions();
  const { ask: getReports } = useRequest(actions.getReports);
  const { ask: getMoreReports } = useRequest(actions.getMoreReports);
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const tabBarRoom = useTabBarRoom();

  // The list stays from visit to visit, until the balances show that money may have moved.
  const wallets = useStore(({ home }) => home.fund.data);
  const listed = useRef<typeof wallets>(undefined);
  useOnFront(() => {
    if (listed.current !== wallets) getReports(regcode);
    listed.current = wallets;
  });
  useEffect(() => {
    const refresh = () => getReports(regcode);
    navigation.setOptions({
      headerRightContainerStyle: { paddingRight: 20 },
      headerRight: () => <RefreshButton isRefreshing={isLoad} onRefresh={refresh} color={Colors.white} />,
    });
  }, [getReports, isLoad, navigation, regcode]);

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="dark-content" backgroundColor={Colors.white} />
      <Loading isLoading={isLoad} />
      <FlashList
        data={data}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <ServiceItem item={item} />}
        refreshControl={<RefreshControl refreshing={isLoad} onRefresh={() => getReports(regcode)} />}
        onEndReached={() => {
          if (maxCount > data.length) getMoreReports(regcode, session, data);
        }}
        onEndReachedThreshold={16}
        ListEmptyComponent={isLoad ? null : <EmptyList text={hasFailed ? notLoaded : undefined} />}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: tabBarRoom }}
      />
    </View>
  );
}

const notLoaded = 'Your transactions could not be loaded. Please refresh.';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
});
