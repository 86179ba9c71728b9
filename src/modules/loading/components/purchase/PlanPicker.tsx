import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '../../../../components/Button';
import { ChoiceList } from '../../../../components/ChoiceList';
import { Colors } from '../../../../components/Colors';
import { SheetScreen } from '../../../../components/SheetScreen';
import { TabStrip } from '../../../../components/TabStrip';
import { useRefilledList } from '../../../../components/useRefilledList';
import { AvailableBalance } from '../../../../flows/payment/AvailableBalance';
import { listFailure } from '../../../../flows/useChoices';
import { useKept } from '../../../../forms/useKept';
import { useOnFront } from '../../../../navigation/useOnFront';
import { showAlert } from '../../../../platform/alert';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';
import { PlanItem } from './PlanItem';
import type { Product } from './Product';

interface PlanPickerProps<Tab extends object, Plan extends object, Told> {
  product: Product<Tab, Plan, Told>;
  onLeaveTab: () => void;
}

/** Offers a product's plans, a tab at a time. */
export function PlanPicker<Tab extends object, Plan extends object, Told>({
  product,
  onLeaveTab,
}: PlanPickerProps<Tab, Plan, Told>) {
  const { tab: tabOf, wallet, hasCurrency } = product;
  const actions = useActions();
  const held = useStore(({ loading }) => product.held?.(loading));
  const [tabId, setTabId] = useKept<number | string | undefined>('tab', undefined);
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
  const activeId = idOf(active);
  const rows = useRefilledList(list?.plans, activeId)?.filter(
    (plan) => active && product.isUnder(plan, active) && product.price(plan) !== undefined,
  );

  function changeTab({ id }: { id: number | string }) {
    if (id === activeId) return;
    setTabId(id);
    // A plan goes on together with its tab.
    setChosen(undefined);
    onLeaveTab();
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
        <ChoiceList
          key={activeId}
          label="Plans"
          rows={rows}
          idOf={product.idOf}
          chosen={chosen}
          onChoose={setChosen}
          isLoading={!rows || (fetching.isBusy && rows.length === 0)}
          emptyText={listFailure(fetching.error)}
        >
          {(plan) => <PlanItem {...product.row(plan)} />}
        </ChoiceList>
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

const styles = StyleSheet.create({ head: { gap: 12 } });
