import { combineReducers } from '@reduxjs/toolkit';
import { number } from 'valibot';

import { rows } from '../../api/answers';
import type { RequestError } from '../../api/RequestError';
import { DEED_ENDED, keeping, on, type DataAction, type FailureAction } from '../../store/reducers';
import { reportEntry, type ReportEntry } from './requests';
import { GET_REPORT, GET_REPORT_MORE, RESET_ERROR } from './types';

interface Reports {
  /** the first page is under way */
  isLoad: boolean;
  isLoadMore: boolean;
  data: ReportEntry[];
  error: RequestError;
  /** Rows are missing, not absent: they were not fetched, or something was done since. */
  isOutdated: boolean;
  /** how many rows the server has sent, those among them that were held already */
  skip: number;
  /** how many transactions the server holds for the member */
  maxCount: number;
}

interface PageAction extends DataAction<ReportEntry[]> {
  maxCount?: number;
  /** the rows that a further page continues */
  held?: ReportEntry[];
}

const initial: Reports = {
  isLoad: false,
  isLoadMore: false,
  data: [],
  error: {},
  isOutdated: false,
  skip: 0,
  maxCount: 0,
};

export const report = keeping(
  combineReducers({
    reports: on(initial, {
      [GET_REPORT.start]: () => ({ ...initial, isLoad: true }),
      [DEED_ENDED]: (reports) => ({ ...reports, isOutdated: true }),
      [GET_REPORT.success]: ({ isOutdated }, { data = [], maxCount = 0 }: PageAction) => ({
        ...initial,
        isOutdated,
        data,
        skip: data.length,
        maxCount,
      }),
      [GET_REPORT.failed]: (reports, { error, late }: FailureAction) =>
        late ? { ...reports, isLoad: false } : { ...initial, error, isOutdated: true },
      [GET_REPORT_MORE.start]: (reports) => ({ ...reports, isLoad: false, isLoadMore: true }),
      [GET_REPORT_MORE.success]: (reports, { data = [], held }: PageAction) => ({
        ...reports,
        isLoadMore: false,
        // A page that was asked for before a refresh continues rows that are gone. An empty one leaves the list
        // as it is, since a changed list asks for the next page.
        ...(held === reports.data &&
          data.length > 0 && {
            data: [...held, ...data.filter((row) => !isHeld(row, held))],
            skip: reports.skip + data.length,
          }),
      }),
      [GET_REPORT_MORE.failed]: (reports, { error }: FailureAction) => ({
        ...reports,
        isLoadMore: false,
        error,
      }),
      [RESET_ERROR]: (reports) => ({ ...reports, error: {} }),
    }),
  }),
  { saved: { reports: { data: rows(reportEntry), maxCount: number() } } },
);

/** What happens while the member reads moves all rows down: the next page begins with some that are there. */
function isHeld(row: ReportEntry, held: ReportEntry[]) {
  const alike = held.filter(({ trackingNumber }) => trackingNumber && trackingNumber === row.trackingNumber);
  return alike.some((other) => JSON.stringify(other) === JSON.stringify(row));
}
