import { useDeferredValue, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Button } from '../src/components/Button';
import { ChoiceList } from '../src/components/ChoiceList';
import { Colors } from '../src/components/Colors';
import { SearchField } from '../src/components/inputs/SearchField';
import { Medium } from '../src/components/letters';
import { SheetScreen } from '../src/components/SheetScreen';
import { TabStrip, type Tab } from '../src/components/TabStrip';
import { AvailableBalance } from '../src/flows/payment/AvailableBalance';

interface Plan {
  code: string;
  telco: string;
  amount: number;
}

const smart: Tab = { title: 'Smart' };
const tabs = [smart, { title: 'Loading' }, { title: 'Empty' }];

const plans = Array.from({ length: 1000 }, (_, index): Plan => {
  return { code: `SMART${index}`, telco: 'Smart', amount: 5 + index };
});

/** A thousand plans under a head that stays. */
export function ChoicesPage() {
  const [tab, setTab] = useState(smart);
  const [query, setQuery] = useState('');
  const [chosen, setChosen] = useState<Plan>();
  const search = useDeferredValue(query);
  const isLoading = tab.title === 'Loading';
  const rows = plans.filter(({ telco, amount }) => telco === tab.title && String(amount).includes(search));
  return (
    <SheetScreen
      heading="Plans"
      list={
        <ChoiceList
          label="Plan"
          rows={isLoading ? [] : rows}
          idOf={({ code }) => code}
          chosen={chosen}
          onChoose={setChosen}
          isLoading={isLoading}
          emptyText="No plan found"
        >
          {({ telco, amount }) => <Text style={styles.plan}>{`${telco} ${amount}`}</Text>}
        </ChoiceList>
      }
      foot={<Button label="Next" disabled={!chosen} />}
      contentStyle={styles.head}
    >
      <AvailableBalance />
      <SearchField query={query} onChangeQuery={setQuery} />
      <TabStrip tabs={tabs} active={tab} onChange={setTab} />
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  head: { gap: 12 },
  plan: { ...Medium.text, color: Colors.text12 },
});
