import { PointsSummary } from '../components/reports/PointsSummary';
import { ReportMenu } from '../components/reports/ReportMenu';
import { ReportTabs } from '../components/reports/ReportTabs';
import { cardOf, type Report } from './Report';

const downline = cardOf(
  ({ regcode = 'Regcode' }) => regcode,
  [
    ['Fullname', 'fullname'],
    ['Entry Date', 'entry_date'],
  ],
);

/** The reports of "My Points", in the order of their tiles and tabs. */
const reports: Report[] = [
  { title: 'Summary', request: 'FetchMyPointsSummary', card: (row) => <PointsSummary row={row} /> },
  {
    title: 'Weekly Income',
    mark: 'date-range',
    request: 'FetchWeeklyIncome',
    hasCount: true,
    card: cardOf('Date Covered - Time', [
      ['Remarks', 'remarks'],
      ['Waiting Right ', 'waitingRight', 'open'],
      ['Waiting Left ', 'waitingLeft', 'open'],
      ['Current Right', 'currentRight', 'open'],
      ['Current Left', 'currentLeft', 'open'],
      ['Current Pairing', 'currentPairing', 'open'],
      ['Current Direct', 'currentDirect', 'open'],
      ['Current Indirect', 'currentIndirect', 'open'],
      ['Direct Income', 'directIncome', 'open'],
      ['Indirect Income', 'indirectIncome', 'open'],
      ['Pairing Income', 'pairingIncome', 'open'],
      ['Total GC', 'totalGC'],
      ['Total Income', 'totalIncome'],
      ['Date Covered', 'date'],
      ['Time', 'time'],
    ]),
  },
  {
    title: 'Payout History',
    mark: 'history',
    request: 'FetchPayoutHistory',
    hasCount: true,
    // The server names these values like those of the weekly income.
    card: cardOf('Date - Time', [
      ['Original Amount', 'remarks'],
      ['Amount Converted', 'waitingRight'],
      ['Balance Before', 'waitingLeft', 'open'],
      ['Balance After', 'currentRight', 'open'],
      ['Velmora Balance Before', 'currentLeft', 'open'],
      ['Velmora Balance After', 'currentPairing', 'open'],
      ['Date Covered', 'currentDirect', 'closed'],
      ['Date', 'currentDirect', 'open'],
      ['Time', 'currentIndirect'],
      ['Direct Income', 'directIncome'],
    ]),
  },
  { title: 'Right Downlines', mark: 'arrow-forward', request: 'FetchRightDownlines', card: downline },
  { title: 'Left Downlines', mark: 'arrow-back', request: 'FetchLeftDownlines', card: downline },
];

export const MyPoints = () => <ReportMenu reports={reports} screen="MyPointsItem" />;
export const MyPointsItem = () => <ReportTabs reports={reports} />;
