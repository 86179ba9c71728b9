import type { ReactNode } from 'react';

import type { Mark } from '../../../components/TileMark';
import type { NetworkIcon } from '../../../flows/services/icons';
import { ReportCard, type ReportLine } from '../components/reports/ReportCard';
import type { ReportRow, reports } from '../requests/reports';

/** A report that members read: what it asks for, and how it shows the answer. */
export interface Report {
  /** on its tile and on its tab */
  title: Parameters<typeof NetworkIcon>[0];
  /** tells its tile from others with its picture */
  mark?: Mark;
  request: keyof typeof reports;
  /** The member says first for which days; in some also whose sales count. */
  search?: 'days' | 'daysAndSales';
  /** Says above the records how many there are, as every search does. */
  hasCount?: boolean;
  card: Card;
  /** Lets the member mark one of the records. */
  hasMark?: boolean;
  /** said in place of records */
  emptyText?: string;
  /** stands below the records */
  foot?: ReactNode;
}

type Card = (row: ReportRow) => ReactNode;

/** Shows each record's lines under a title, which may be one of its values. */
export function cardOf(title: string | ((row: ReportRow) => string), lines: readonly ReportLine[]): Card {
  return function card(row) {
    return <ReportCard title={typeof title === 'string' ? title : title(row)} lines={lines} row={row} />;
  };
}
