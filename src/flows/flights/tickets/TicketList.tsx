import { ChoiceList } from '../../../components/ChoiceList';
import { useRefilledList } from '../../../components/useRefilledList';
import { timesIn } from '../bookingStrings';
import type { Market } from '../Market';
import type { BookingTransaction } from '../records';
import { TicketItem } from './TicketItem';

interface TicketListProps {
  records?: readonly BookingTransaction[];
  /** which statuses the tab shows */
  shows: (status: string) => boolean;
  tickets: Market['tickets'];
  isLoading: boolean;
  hasFailed: boolean;
  chosen?: BookingTransaction;
  onChoose: (chosen: BookingTransaction) => void;
}

/** The bookings of one tab, the latest departure first. */
export function TicketList({
  records,
  shows,
  tickets,
  isLoading,
  hasFailed,
  chosen,
  onChoose,
}: TicketListProps) {
  const filled = useRefilledList(records);
  return (
    <ChoiceList
      label="Booking"
      rows={filled && latestFirst(filled.filter(({ BS }) => shows(BS)))}
      idOf={(booking) => booking}
      chosen={chosen}
      onChoose={onChoose}
      isLoading={isLoading || !filled}
      emptyText={hasFailed ? 'The list could not be loaded. Please open it again.' : 'No Pending Transaction'}
    >
      {(item) => <TicketItem item={item} tickets={tickets} />}
    </ChoiceList>
  );
}

/** Of equal departures the last that was listed comes first, and a booking without one before all. */
function latestFirst(records: BookingTransaction[]) {
  const keyed = records.map((record) => ({ record, key: timesIn(record.onward).departure || '~' }));
  keyed.sort((one, other) => (one.key < other.key ? -1 : Number(one.key > other.key)));
  return keyed.map(({ record }) => record).reverse();
}
