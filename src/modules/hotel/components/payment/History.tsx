import { SheetList } from '../../../../components/SheetList';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useOnFront } from '../../../../navigation/useOnFront';
import { useForeground } from '../../../../platform/useForeground';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';
import { HistoryItem } from './HistoryItem';

/** The stays that the member has booked. One that isn't paid can be paid here. */
export default function History() {
  const actions = useActions();
  const fetching = useRequest(actions.TransactionHistory, { showsRefusal: true });
  // Whoever comes back from a payment, here or on another phone, must not find its stay unpaid.
  useOnFront(fetching.ask);
  useForeground(fetching.ask);
  const { reply, error } = fetching;
  return (
    <SheetScreen
      list={
        <SheetList
          data={reply && [...reply.data].reverse()}
          renderItem={({ item }) => <HistoryItem item={item} />}
          isLoading={!reply && !error}
          emptyText={error?.message ?? 'No recent transaction.'}
        />
      }
    />
  );
}
