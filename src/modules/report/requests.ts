import { number } from 'valibot';

import { amount, maybe, rows, text, words, type Answered } from '../../api/answers';
import { path } from '../../api/path';
import { post } from '../../api/transports';
import { request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import * as types from './types';

/** One past transaction, as the server tells it. */
export type ReportEntry = Answered<typeof entry>;
const entry = {
  trackingNumber: text,
  transType: maybe(text),
  amount: maybe(amount),
  charge: maybe(amount),
  income: words,
  balanceBefore: maybe(amount),
  balanceAfter: maybe(amount),
  createdAt: words,
};

const limit = 20;

const requests = {
  getReports: request({
    types: types.GET_REPORT,
    fields: (_regcode: string) => ({ skip: 0, limit }),
    via: reportPage,
    keep: (reply) => reply.data,
    onSuccess: (data, { maxCount }) => [{ type: types.GET_REPORT.success, data, maxCount }],
  }),

  /** Fetches the page that follows the rows held. */
  getMoreReports: request({
    types: types.GET_REPORT_MORE,
    fields: (regcode: string, session: string, held: ReportEntry[]) => ({
      regcode,
      session,
      skip: held.length,
      limit,
    }),
    via: reportPage,
    keep: (reply, _sent, _regcode, _session, held) => ({ data: reply.data, held }),
    onSuccess: ({ data, held }) => [{ type: types.GET_REPORT_MORE.success, data, held }],
  }),
};

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: types.RESET_ERROR }),
});

function reportPage(fields: object, regcode: string) {
  return post(path`/v2-report/getReport/${regcode}`, {
    data: rows(entry),
    /** how many transactions the member has in all */
    maxCount: maybe(number()),
  })(fields);
}
