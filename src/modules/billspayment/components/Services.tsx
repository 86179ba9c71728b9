import { StyleSheet, View } from 'react-native';

import { Loading } from '../../../components/Loading';
import { SectionHeading } from '../../../components/SectionHeading';
import { RefreshButton } from '../../../components/RefreshButton';
import { SheetScreen } from '../../../components/SheetScreen';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { useStore } from '../../../store/useStore';
import { useRequest } from '../../../store/useRequest';
import { groupBillers } from '../billers';
import { categoryMarks, categoryPicture } from '../logo';
import { useActions } from '../requests';
import { navigate, to } from '../routes';
import { useOwnRecords } from '../useOwnRecords';
import { BillsInfo } from './BillsInfo';
import { MoreLink } from '../../../components/MoreLink';
import { RecentItem } from './RecentItem';
import { SavedBillers } from './SavedBillers';

/** Where bills are paid: by category, or again as before. */
export default function Services() {
  const { billers } = useStore(({ bills }) => bills.billers);
  const { saved, recent } = useOwnRecords();
  const { getBillers } = useActions();
  const catalogue = useRequest(getBillers);
  useOnOpen(catalogue.ask);
  const refresh = { isRefreshing: catalogue.isBusy, onRefresh: catalogue.ask };

  return (
    <SheetScreen refresh={refresh}>
      <BillsInfo />
      <SectionHeading title="Save Billers">
        <MoreLink label="See all" onPress={() => navigate('SaveBillers')} />
      </SectionHeading>
      <SavedBillers billers={saved} most={3} />
      <SectionHeading title="Services Offered">
        {catalogue.error && <RefreshButton {...refresh} />}
      </SectionHeading>
      <View style={catalogue.isBusy && styles.awaited}>
        <ServiceGrid
          services={groupBillers(billers).map((group) => ({
            name: group.category,
            picture: categoryPicture(group.category),
            mark: categoryMarks[group.category],
            route: to('BillerList', { title: 'Bills Payment', category: group }),
          }))}
        />
        <Loading isLoading={catalogue.isBusy} />
      </View>
      {recent.length > 0 && (
        <>
          <SectionHeading title="Recent Bills Payments">
            <MoreLink label="See all" onPress={() => navigate('Recent')} />
          </SectionHeading>
          <View style={styles.rows}>
            {recent.slice(0, 4).map((item) => (
              <RecentItem key={item.createdAt} item={item} />
            ))}
          </View>
        </>
      )}
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  awaited: { minHeight: 200 },
  rows: { gap: 10, marginVertical: 8 },
});
