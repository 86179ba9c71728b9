import type { ReportRow } from '../../requests/reports';
import { FigureCard } from './FigureCard';

/** What one kind of sales has earned, now and in all. */
export function IncomeSummary({ row }: { row: ReportRow }) {
  return (
    <FigureCard
      title={row.TYPE ?? ''}
      columns={['Current', 'Accumulated']}
      rows={[
        ['Sales', row.sales_current, row.sales_accumulated],
        ['Points', row.points_current, row.point_accumulated],
        ['Rebates', row.rebates_current, row.rebates_accumulated],
        // The server tells no totals.
        ['Total'],
      ]}
    />
  );
}
