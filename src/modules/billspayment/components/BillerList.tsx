import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '../../../components/Button';
import { SearchField } from '../../../components/inputs/SearchField';
import { SheetList } from '../../../components/SheetList';
import { SheetScreen } from '../../../components/SheetScreen';
import { TabStrip } from '../../../components/TabStrip';
import { useRefilledList } from '../../../components/useRefilledList';
import { useParams } from '../../../navigation/useParams';
import { useStore } from '../../../store/useStore';
import { useRequest } from '../../../store/useRequest';
import { groupBillers } from '../billers';
import { useActions } from '../requests';
import { type BillsPaymentRoutes, navigate } from '../routes';
import { BillerItem } from './BillerItem';

/** Finds the biller to pay: by category, or over all by the first letters of its name. */
export default function BillerList() {
  const { category, isForSave } = useParams<BillsPaymentRoutes['BillerList']>();
  const { billers, billerCount, isLoad, isCurrent } = useStore(({ bills }) => bills.billers);
  const { ask } = useRequest(useActions().getBillers);
  const isMissing = billers.length === 0 && !isCurrent;
  const tabs = [
    { title: 'All', id: '', count: billerCount || undefined, billers },
    ...groupBillers(billers).map(({ category: title, key: id, ...group }) => ({ title, id, ...group })),
  ];
  const [activeId, setActiveId] = useState(category?.key ?? '');
  const active = tabs.find(({ id }) => id === activeId) ?? tabs[0];
  const ofTab = useRefilledList(active?.billers);

  // A tapped tab shows its own billers, whatever still stands in the search field.
  // Its rows follow at once: a deferred drawing of the list that is broken off would break the list.
  const [search, setSearch] = useState({ query: '', isOn: false });
  const start = search.query.toLowerCase();
  const found =
    search.isOn && billers.filter(({ billerDesc }) => billerDesc?.toLowerCase().startsWith(start));
  const shown = found || ofTab;

  return (
    <SheetScreen
      contentStyle={styles.head}
      list={
        <SheetList
          data={shown}
          keyExtractor={({ billerCode }, index) => `${billerCode} ${index}`}
          isLoading={!shown || (isMissing && isLoad)}
          emptyText={isMissing ? 'The billers could not be loaded.' : undefined}
          renderItem={({ item }) => (
            <BillerItem
              biller={item}
              onPress={() =>
                navigate('InputDetails', {
                  title: 'Bills Payment',
                  biller: item,
                  isForSave,
                })
              }
            />
          )}
        />
      }
      foot={isMissing && <Button label="Retry" isLoad={isLoad} onPress={ask} />}
    >
      <TabStrip
        tabs={tabs}
        active={active}
        onChange={({ id }) => {
          setActiveId(id);
          setSearch((last) => ({ ...last, isOn: false }));
        }}
      />
      <SearchField
        placeholder="Search biller"
        query={search.query}
        found={found ? found.length : 0}
        onChangeQuery={(typed) => setSearch({ query: typed, isOn: typed !== '' })}
      />
    </SheetScreen>
  );
}

const styles = StyleSheet.create({ head: { gap: 12 } });
