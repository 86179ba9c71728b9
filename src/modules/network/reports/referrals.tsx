import { ReferralLines } from '../components/reports/ReferralLines';
import { ReportTabs } from '../components/reports/ReportTabs';
import type { Report } from './Report';

const shown: Pick<Report, 'card' | 'hasMark' | 'emptyText'> = {
  card: (row) => <ReferralLines row={row} />,
  hasMark: true,
  emptyText: 'No match found',
};

const reports: Report[] = [
  { title: 'My Direct Referrals', request: 'DirectReferrals', ...shown },
  { title: 'My Indirect Referrals', request: 'IndirectReferrals', ...shown },
];

export const NetworkReferrals = () => <ReportTabs reports={reports} />;
