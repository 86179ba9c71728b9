import { useState } from 'react';

import type { Id } from '../../../api/answers';
import { path } from '../../../api/path';
import { AppConfig } from '../../../AppConfig';
import { Button } from '../../../components/Button';
import { SheetScreen } from '../../../components/SheetScreen';
import { TabStrip } from '../../../components/TabStrip';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { showAlert } from '../../../platform/alert';
import { openPage } from '../../../platform/openPage';
import { useRequest } from '../../../store/useRequest';
import type { Market } from '../Market';
import type { BookingTransaction } from '../records';
import { isFailed } from './statusLook';
import { TicketList } from './TicketList';

/** The agent's bookings by their status: they are confirmed here, and tickets are read. */
export function IssueTicket({ market }: { market: Market }) {
  const { tickets } = market;
  const { fetchTickets, checkStatus } = market.requests;
  const [tab, setTab] = useState<Tab>(tabs[0]);
  // A chosen booking stays chosen under tabs that don't list it.
  const [chosen, setChosen] = useState<BookingTransaction>();
  const fetching = useRequest(fetchTickets);
  useOnOpen(() => fetching.ask());
  const checking = useRequest(checkStatus, {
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
        <TicketList
          key={tab.id}
          records={fetching.reply?.data.record}
          shows={tab.shows}
          tickets={tickets}
          isLoading={fetching.isBusy}
          hasFailed={fetching.error !== undefined}
          chosen={chosen}
          onChoose={setChosen}
        />
      }
      foot={<Button label="Select" isLoad={checking.isBusy} onPress={select} />}
    >
      <TabStrip tabs={tabs} active={tab} onChange={setTab} />
    </SheetScreen>
  );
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
