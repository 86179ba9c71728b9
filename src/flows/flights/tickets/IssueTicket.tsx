import { useState } from 'react';

import type { Id } from '../../../api/answers';
import { path } from '../../../api/path';
import { AppConfig } from '../../../AppConfig';
import { Button } from '../../../components/Button';
import { ChoiceList } from '../../../components/ChoiceList';
import { SheetScreen } from '../../../components/SheetScreen';
import { TabStrip } from '../../../components/TabStrip';
import { useRefilledList } from '../../../components/useRefilledList';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { showAlert } from '../../../platform/alert';
import { openPage } from '../../../platform/openPage';
import { useRequest } from '../../../store/useRequest';
import { timesIn } from '../bookingStrings';
import type { Market } from '../Market';
import type { BookingTransaction } from '../records';
import { isFailed } from './statusLook';
import { TicketItem } from './TicketItem';

/** The agent's bookings by their status: they are confirmed here, and tickets are read. */
export function IssueTicket({ market }: { market: Market }) {
  const { tickets } = market;
  const { FetchTickets, CheckStatus } = market.requests;
  const [tab, setTab] = useState<Tab>(tabs[0]);
  // A chosen booking stays chosen under tabs that don't list it.
  const [chosen, setChosen] = useState<BookingTransaction>();
  const fetching = useRequest(FetchTickets);
  useOnOpen(() => fetching.ask());
  const listed = useRefilledList(fetching.reply?.data.record, tab.id);
  const checking = useRequest(CheckStatus, {
    onReply: ({ data }) =>
      showAlert('Information', data.M ?? 'The server told no status.', [{ text: 'Close' }]),
  });

  function select() {
    if (!chosen) return showAlert('Notice', 'Please select transaction number');
    const { tn, BS } = chosen;
    if (tn === undefined) return showAlert('Notice', 'This booking has no transaction number yet.');
    const ask = (title: string, message: string, onPress: () => void) =>
      showAlert(title, message, [{ text: 'Okay', onPress }, { text: 'Close' }]);
    if (BS === 'To Deliver') {
      ask('Booking Receipt', 'The link will be opened in your browser.', () => {
        openPage(receiptAt(tickets.receipt, tn));
      });
    } else {
      ask('Confirm Booking', 'Are you sure you want to confirm this booking?', () => checking.ask(tn));
    }
  }

  return (
    <SheetScreen
      list={
        <ChoiceList
          key={tab.id}
          label="Booking"
          rows={listed && latestFirst(listed.filter(({ BS }) => tab.shows(BS)))}
          idOf={(booking) => booking}
          chosen={chosen}
          onChoose={setChosen}
          isLoading={fetching.isBusy || !listed}
          emptyText={
            fetching.error ? 'The list could not be loaded. Please open it again.' : 'No Pending Transaction'
          }
        >
          {(booking) => <TicketItem item={booking} tickets={tickets} />}
        </ChoiceList>
      }
      foot={<Button label="Select" isLoad={checking.isBusy} onPress={select} />}
    >
      <TabStrip tabs={tabs} active={tab} onChange={setTab} />
    </SheetScreen>
  );
}

/** Of equal departures the last that was listed comes first, and a booking without one before all. */
function latestFirst(records: BookingTransaction[]) {
  const keyed = records.map((record) => ({ record, key: timesIn(record.onward).departure || '~' }));
  keyed.sort((one, other) => (one.key < other.key ? -1 : Number(one.key > other.key)));
  return keyed.map(({ record }) => record).reverse();
}

const receiptAt = (folder: string, tn: Id) => AppConfig.urlreports + path`/portal/${folder}/${tn}`;

interface Tab {
  title: string;
  id: string;
  shows: (status: string) => boolean;
}

const only = (wanted: string) => (status: string) => status === wanted;

const tabs: [Tab, ...Tab[]] = [
  { id: '1', title: 'All', shows: () => true },
  { id: '2', title: 'Completed', shows: only('To Deliver') },
  { id: '3', title: 'Check Status', shows: only('Charged') },
  { id: '4', title: 'Verify', shows: only('POSTED') },
  { id: '5', title: 'Failed', shows: isFailed },
  { id: '6', title: 'Cancelled', shows: only('Cancelled') },
  { id: '7', title: 'Refund Cancelled', shows: only('Refund Cancelled') },
];
