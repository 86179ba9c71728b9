import { StyleSheet, View } from 'react-native';

import { SheetList } from '../../../components/SheetList';
import { SheetScreen } from '../../../components/SheetScreen';
import { useOwnRecords } from '../useOwnRecords';
import { RecentItem } from './RecentItem';

/** Every bill that the member paid on this phone, newest first. */
export default function RecentScreen() {
  const { recent } = useOwnRecords();
  return (
    <SheetScreen
      heading="Recent Bills Payments"
      list={
        <SheetList
          data={recent}
          renderItem={({ item }) => <RecentItem item={item} />}
          ItemSeparatorComponent={Gap}
          ListEmptyComponent={null}
        />
      }
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ gap: { height: 10 } });
