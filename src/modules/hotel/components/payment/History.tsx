import { useState } from 'react';

import { isSessionLost } from '../../../../api/RequestError';
import { SheetList } from '../../../../components/SheetList';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useOnFront } from '../../../../navigation/useOnFront';
import { useForeground } from '../../../../platform/useForeground';
import { useErrorHandler } from '../../../../store/reportError';
import { useRequest } from '../../../../store/useRequest';
import type { HotelTransaction } from '../../records';
import { useActions } from '../../requests';
import { HistoryItem } from './HistoryItem';

/** The stays that the member has booked. One that isn't paid can be paid here. */
export default function History() {
  const actions = useActions();
  const handleError = useErrorHandler();
  // They stay in sight while they are asked for anew, and where that fails.
  const [stays, setStays] = useState<readonly HotelTransaction[]>();
  const fetching = useRequest(actions.TransactionHistory, {
    onReply: ({ data }) => setStays(data),
    onFailure: (error) => isSessionLost(error) && handleError(error),
  });
  // Whoever comes back from a payment, here or on another phone, must not find its stay unpaid.
  useOnFront(fetching.ask);
  useForeground(fetching.ask);
  const { error } = fetching;
  return (
    <SheetScreen
      list={
        <SheetList
          data={stays && [...stays].reverse()}
          renderItem={({ item }) => <HistoryItem item={item} />}
          isLoading={!stays && !error}
          emptyText={error?.message ?? 'No recent transaction.'}
        />
      }
    />
  );
}
