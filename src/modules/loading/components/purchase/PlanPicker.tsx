import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '../../../../components/Button';
import { ChoiceList } from '../../../../components/ChoiceList';
import { Colors } from '../../../../components/Colors';
import { SheetScreen } from '../../../../components/SheetScreen';
import { TabStrip } from '../../../../components/TabStrip';
import { useRefilledList } from '../../../../components/useRefilledList';
import { AvailableBalance } from '../../../../flows/payment/AvailableBalance';
import { listFailure } from '../../../../flows/clients/useChoices';
import { useOnFront } from '../../../../navigation/useOnFront';
import { showAlert } from '../../../../platform/alert';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';
import { PlanItem } from './PlanItem';
import type { Product } from './Product';

interface PlanPickerProps<Tab extends object, Plan extends object, Told> {
  product: Product<Tab, Plan, Told>;
}

/** Offers a product's plans, a tab at a time. */
export function PlanPicker<Tab extends object, Plan extends object, Told>({
  product,
}: PlanPickerProps<Tab, Plan, Told>) {
  const { tab: tabOf, wallet, hasCurrency } = product;
  const actions = useActions();
  const held = useStore(({ loading }) => product.held?.(loading));
  const [tabId, setTabId] = useState<number | string>();
  const [chosen, setChosen] = useState<Plan>();

  /** all that a member sees of a plan, and pays for it */
  const offerOf = (plan: Plan) =>
    JSON.stringify([product.idOf(plan), product.row(plan), product.total(plan)]);

  // What was chosen from the list of an earlier visit must be offered in the new one.
  const fetching = useRequest(() => product.fetch(actions), {
    onReply(reply) {
      const offered = chosen && product.list(reply).plans?.find((plan) => offerOf(plan) === offerOf(chosen));
      if (chosen && !offered) showAlert('Notice', 'This plan or its price has changed. Please choose again.');
      setChosen(offered);
    },
  });
  useOnFront(() => {
    if (!fetching.reply) fetching.ask();
  });
  const told = fetching.reply ?? held;
  const list = told && product.list(told);

  // The list tells of that itself.
  const isFirst = fetching.isBusy && !list?.plans?.length;
  const tabs = list?.tabs ?? [];
  const idOf = (tab?: Tab) => tab && tabOf?.(tab).id;
  const active = tabs.find((tab) => idOf(tab) === tabId) ?? tabs[0];

  function changeTab({ id }: { id: number | string }) {
    if (id === idOf(active)) return;
    setTabId(id);
    // A plan goes on together with its tab.
    setChosen(undefined);
  }

  function onNext() {
    if (!active || !chosen) showAlert('Notice', product.unchosen);
    else if (fetching.error) fetching.ask();
    else product.openSummary({ cardType: active, loadType: chosen });
  }

  return (
    <SheetScreen
      contentStyle={styles.head}
      list={
        <Plans
          key={idOf(active)}
          product={product}
          plans={list?.plans}
          tab={active}
          isFetching={fetching.isBusy}
          failure={listFailure(fetching.error)}
          chosen={chosen}
          onChoose={setChosen}
        />
      }
      foot={
        (list || !product.held) && (
          <Button
            label="Next"
            disabled={isFirst}
            isLoad={fetching.isBusy && !isFirst}
            color={Colors.white}
            onPress={onNext}
          />
        )
      }
    >
      <AvailableBalance wallet={wallet} hasCurrency={hasCurrency} />
      {tabOf && tabs.length > 0 && (
        <TabStrip tabs={tabs.map(tabOf)} active={active && tabOf(active)} onChange={changeTab} />
      )}
    </SheetScreen>
  );
}

interface PlansProps<Tab extends object, Plan extends object> {
  product: Product<Tab, Plan>;
  plans?: readonly Plan[];
  tab?: Tab;
  isFetching: boolean;
  failure?: string;
  chosen?: Plan;
  onChoose: (plan: Plan) => void;
}

/** The plans under one tab. Each tab has a list of its own, which begins at the top. */
function Plans<Tab extends object, Plan extends object>({
  product,
  plans,
  tab,
  isFetching,
  failure,
  chosen,
  onChoose,
}: PlansProps<Tab, Plan>) {
  const rows = useRefilledList(plans)?.filter(
    (plan) => tab && product.isUnder(plan, tab) && product.price(plan) !== undefined,
  );
  return (
    <ChoiceList
      label="Plans"
      rows={rows}
      idOf={product.idOf}
      chosen={chosen}
      onChoose={onChoose}
      isLoading={!rows || (isFetching && rows.length === 0)}
      emptyText={failure}
    >
      {(plan) => <PlanItem {...product.row(plan)} />}
    </ChoiceList>
  );
}

const styles = StyleSheet.create({ head: { gap: 12 } });
