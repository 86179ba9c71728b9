import { useStore } from '../../store/useStore';
import { useSession } from '../../store/useSession';

/** What the phone remembers of the signed-in member's payments; it keeps those of others too. */
export function useOwnRecords() {
  const { saveBiller, recentTransaction } = useStore(({ bills }) => bills);
  const { regcode } = useSession();
  const isOwn = (record: { regcode: string }) => record.regcode === regcode;
  return { saved: saveBiller.filter(isOwn), recent: recentTransaction.filter(isOwn) };
}
