import { IncentiveList } from '../components/reports/IncentiveList';
import { IncomeSummary } from '../components/reports/IncomeSummary';
import { ReportMenu } from '../components/reports/ReportMenu';
import { ReportTabs } from '../components/reports/ReportTabs';
import { cardOf, type Report } from './Report';

const points = cardOf('REGCODE', [
  ['Regcode ', 'reg_code'],
  ['Tracking No. ', 'trackno'],
  ['Points', 'points'],
  ['Date Time', 'entry_date'],
]);

const sale = cardOf('REGCODE', [
  ['Regcode ', 'regcode'],
  ['Tracking No. ', 'trackingno'],
  ['Total Amount ', 'total_amount'],
  ['Date Time ', 'date_purchased'],
]);

/** The reports of "MLM Income", in the order of their tiles and tabs. */
const reports: Report[] = [
  {
    title: 'Summary',
    request: 'FetchMLMIncomeSummary',
    card: (row) => <IncomeSummary row={row} />,
    foot: <IncentiveList />,
  },
  {
    title: 'Personal Sales',
    request: 'SearchPersonalSales',
    search: 'daysAndSales',
    card: ({ regcode = '---', ...row }) => sale({ ...row, regcode }),
  },
  { title: 'MLM Points', request: 'SearchMLMPoints', search: 'daysAndSales', card: points },
  { title: 'Rebates', request: 'SearchMLMRebates', search: 'daysAndSales', card: points },
  {
    title: 'Leadership Bonus',
    request: 'SearchLeadershipBonus',
    search: 'days',
    card: cardOf('REGCODE', [
      ['Regcode ', 'regcode'],
      ['Amount', 'amount'],
      ['Date', 'entry_date'],
    ]),
  },
];

export const MLMIncome = () => <ReportMenu reports={reports} screen="MLMMain" />;
export const MLMMain = () => <ReportTabs reports={reports} />;
