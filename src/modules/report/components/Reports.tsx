import { useNavigation, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { FlashList } from '@shopify/flash-list';
import { useEffect, useEffectEvent } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { EmptyList } from '../../../components/EmptyList';
import { FocusAwareStatusBar } from '../../../components/FocusAwareStatusBar';
import { Loading } from '../../../components/Loading';
import { RefreshButton } from '../../../platform/RefreshButton';
import { useStore } from '../../../store/store';
import { useFailure } from '../../../store/useFailure';
import { useActions } from '../requests';
import { ServiceItem } from './ServiceItem';

/** The member's past transactions, in the server's order. */
export default function Reports() {
  const { REGCODE: regcode = '', SYSTEM_KEY_TOKEN } = useStore(({ login }) => login.session);
  const { data, isLoad, error, maxCount } = useStore(({ report }) => report.reports);
  const { getReports, getMoreReports, resetError } = useActions();
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();

  const open = useEffectEvent(() => getReports(regcode));
  useEffect(() => {
    open();
  }, []);
  useEffect(() => {
    const refresh = () => getReports(regcode);
    navigation.setOptions({
      headerRightContainerStyle: { paddingRight: 20 },
      headerRight: () => <RefreshButton isRefreshing={isLoad} onRefresh={refresh} color={Colors.white} />,
    });
  }, [getReports, isLoad, navigation, regcode]);
  useFailure(error, resetError);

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
          if (maxCount > data.length) getMoreReports(regcode, SYSTEM_KEY_TOKEN?.token ?? '', data);
        }}
        onEndReachedThreshold={16}
        ListEmptyComponent={isLoad ? null : EmptyList}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  // The floating tab bar lies over the last rows.
  content: { flexGrow: 1, paddingBottom: 110 },
});
