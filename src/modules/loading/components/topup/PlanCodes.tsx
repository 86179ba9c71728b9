import { useState } from 'react';

import { shown } from '../../../../api/answers';
import { OperatorIcon } from '../../../../components/icons';
import { SheetList } from '../../../../components/SheetList';
import { SheetScreen } from '../../../../components/SheetScreen';
import { TabStrip } from '../../../../components/TabStrip';
import { useRefilledList } from '../../../../components/useRefilledList';
import { listFailure } from '../../../../flows/useChoices';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';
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
  const { title, id, benefits } = active;
  const plans = useRefilledList(fetching.reply?.data.D?.Items, id);
  const rows = plans?.filter(({ Benefits }) => Benefits.join() === benefits);

  return (
    <SheetScreen
      list={
        <SheetList
          key={id}
          data={rows}
          isLoading={fetching.isBusy || !rows}
          emptyText={listFailure(fetching.error)}
          renderItem={({ item: plancode }) => {
            const { name, DefaultDisplayText, Maximum } = plancode;
            return (
              <TopUpRow
                picture={OperatorIcon(name)}
                title={sum(Maximum.SendCurrencyIso, Maximum.SendValue)}
                text={shown(DefaultDisplayText) && `${shown(DefaultDisplayText)} will be received`}
                onPress={() => navigate('DingSummary', { ...topUp, plancode, active: { title, id } })}
              />
            );
          }}
        />
      }
    >
      <TabStrip tabs={Product} active={active} onChange={setActive} />
    </SheetScreen>
  );
}

const Product = [
  { title: 'Top-Up', id: '1', benefits: 'Mobile,Minutes' },
  { title: 'Data', id: '2', benefits: 'Mobile,Data' },
  { title: 'Bundle', id: '3', benefits: 'Mobile,Minutes,Data' },
] as const;
