import { useEffect, useEffectEvent } from 'react';
import { FlatList, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isSessionLost } from '../../../api/RequestError';
import { BackButton } from '../../../components/BackButton';
import { centred, inRow } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { EmptyList } from '../../../components/EmptyList';
import { Heading } from '../../../components/Heading';
import { Bold, Medium } from '../../../components/letters';
import { Loading } from '../../../components/Loading';
import { Picture } from '../../../components/Picture';
import { NavigationService } from '../../../navigation/NavigationService';
import { showAlert } from '../../../platform/alert';
import { Pressable } from '../../../platform/Pressable';
import { textScale } from '../../../platform/textScale';
import { useErrorHandler } from '../../../store/reportError';
import { useStore } from '../../../store/useStore';
import { ProductItem } from './ProductItem';

export default function Shop() {
  const { isLoad, data: reply, error } = useStore(({ velmorashop }) => velmorashop.FetchProductListResponse);
  const { top, bottom } = useSafeAreaInsets();
  // The words of a name stay whole.
  const columns = useWindowDimensions().width < 350 * textScale ? 2 : 3;

  const handleError = useErrorHandler();
  const report = useEffectEvent(() => handleError(error));
  const isSignedOut = isSessionLost(error);
  useEffect(() => {
    if (isSignedOut) report();
  }, [isSignedOut]);

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <BackButton onPress={NavigationService.goBack} />
        <Heading style={styles.title}>MLM Shop</Heading>
        {tools.map(({ label, picture }) => (
          <Pressable key={label} role="button" aria-label={label} style={styles.tool} onPress={tellSoon}>
            <Picture name={picture} style={styles.icon} />
          </Pressable>
        ))}
      </View>
      <View style={styles.list}>
        <Loading isLoading={isLoad} />
        <FlatList
          key={columns}
          data={reply.data}
          numColumns={columns}
          renderItem={({ item }) => <ProductItem item={item} columns={columns} onPress={tellSoon} />}
          ListHeaderComponent={
            <View style={styles.headings}>
              <Text role="heading" style={styles.newly}>
                Newly Added
              </Text>
              <Text role="heading" style={styles.all}>
                All Products
              </Text>
            </View>
          }
          ListEmptyComponent={isLoad ? null : <EmptyList text={error.message} />}
          columnWrapperStyle={styles.row}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
        />
      </View>
    </View>
  );
}

const tools = [
  { label: 'Cart', picture: 'velmorashop' },
  { label: 'Search', picture: 'search' },
] as const;

/** Products can be looked at, and not bought yet. */
const tellSoon = () => showAlert('Notice', 'This service will be available soon.');

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  header: { height: 56, ...inRow, paddingRight: 10 },
  title: { flex: 1, marginLeft: 12, ...Medium.page, color: Colors.text12 },
  tool: { width: 44, height: 44, ...centred },
  icon: { width: 24, height: 24 },
  list: { flex: 1 },
  headings: { marginTop: 12, marginBottom: 16 },
  newly: { ...Medium.text, color: Colors.colorPrimary },
  all: { ...Bold.page, color: Colors.text12 },
  row: { gap: 12 },
  content: { flexGrow: 1, gap: 12, paddingHorizontal: 20 },
});
