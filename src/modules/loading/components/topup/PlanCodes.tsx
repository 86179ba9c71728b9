import { useState } from 'react';

import { shown } from '../../../../api/answers';
import { OperatorIcon } from '../../../../components/icons';
import { SheetList } from '../../../../components/SheetList';
import { SheetScreen } from '../../../../components/SheetScreen';
import { TabStrip } from '../../../../components/TabStrip';
import { useRefilledList } from '../../../../components/useRefilledList';
import { listFailure } from '../../../../flows/clients/useChoices';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';
import type { TopUpPlan } from '../../requests/topUp';
import { navigate } from '../../routes';
import { TopUpRow } from './TopUpRow';
import { sum, useTopUp } from './useTopUp';

/** Offers the plans of one operator, by what they are good for. */
export default function PlanCodes() {
  const topUp = useTopUp();
  const { DingFetchPlanCodes } = useActions();
  const [active, setActive] = useState<(typeof Product)[number]>(Product[0]);
  const fetching = useRequest(DingFetchPlanCodes);
  useOnOpen(() => fetching.ask(topUp.operator));

  return (
    <SheetScreen
      list={
        <Plans
          key={active.id}
          plans={fetching.reply?.data.D?.Items}
          benefits={active.benefits}
          isFetching={fetching.isBusy}
          failure={listFailure(fetching.error)}
          onChoose={(plancode) => {
            const { title, id } = active;
            navigate('DingSummary', { ...topUp, plancode, active: { title, id } });
          }}
        />
      }
    >
      <TabStrip tabs={Product} active={active} onChange={setActive} />
    </SheetScreen>
  );
}

interface PlansProps {
  plans?: readonly TopUpPlan[];
  benefits: string;
  isFetching: boolean;
  failure?: string;
  onChoose: (plan: TopUpPlan) => void;
}

function Plans({ plans, benefits, isFetching, failure, onChoose }: PlansProps) {
  const rows = useRefilledList(plans)?.filter(({ Benefits }) => Benefits.join() === benefits);
  return (
    <SheetList
      data={rows}
      isLoading={isFetching || !rows}
      emptyText={failure}
      renderItem={({ item: plan }) => (
        <TopUpRow
          picture={OperatorIcon(plan.name)}
          title={sum(plan.Maximum.SendCurrencyIso, plan.Maximum.SendValue)}
          text={shown(plan.DefaultDisplayText) && `${shown(plan.DefaultDisplayText)} will be received`}
          onPress={() => onChoose(plan)}
        />
      )}
    />
  );
}

const Product = [
  { title: 'Top-Up', id: '1', benefits: 'Mobile,Minutes' },
  { title: 'Data', id: '2', benefits: 'Mobile,Data' },
  { title: 'Bundle', id: '3', benefits: 'Mobile,Minutes,Data' },
] as const;
