import type { ReportRow } from '../../requests/reports';
import { FigureCard } from './FigureCard';

/** A member's points: all that were made, and those that still count. */
export function PointsSummary({ row }: { row: ReportRow }) {
  return (
    <>
      <FigureCard
        title="Accumulated"
        rows={[
          ['Total Right', row.rpoints],
          ['Total Left', row.lpoints],
          ['Total GC', row.gc],
          ['Total Pairing', row.ms],
          ['Total Direct', row.dr],
          ['Total Indirect', row.ind],
          ['Total Flushout-Right', row.rfpoints],
          ['Total Flushout-Left', row.lfpoints],
          ['Total Income', row.total],
          ['Payout', row.payout],
        ]}
        totals={['Total Income', 'Payout']}
      />
      <FigureCard
        title="Variables"
        rows={[
          ['Waiting Right', row.waiting_right],
          ['Waiting Left', row.waiting_left],
          ['Current Right', row.current_right_points],
          ['Current Left', row.current_left_points],
          ['Current GC', row.current_gc_points],
          ['Current Pairing', row.current_ms_points],
          ['Current Direct', row.current_dr_points],
          ['Current Indirect', row.current_ind_points],
        ]}
      />
    </>
  );
}
