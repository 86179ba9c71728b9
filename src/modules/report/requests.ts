import { finite, pipe, transform } from 'valibot';

import { maybe, rows, text, words, type Answered } from '../../api/answers';
import { path } from '../../api/path';
import { signer } from '../../api/signature';
import { post } from '../../api/transports';
import { request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import * as types from './types';

/** One past transaction, as the server tells it. Whatever it lacks, money has moved: no row is left out. */
export type ReportEntry = Answered<typeof reportEntry>;
export const reportEntry = {
  trackingNumber: maybe(text),
  transType: maybe(text),
  amount: words,
  charge: words,
  income: words,
  balanceBefore: words,
  balanceAfter: words,
  createdAt: words,
};

const limit = 20;

interface Held {
  data: ReportEntry[];
  /** how many rows the server has sent for them */
  skip: number;
}

const requests = {
  getReports: request({
    types: types.GET_REPORT,
    fields: () => ({ skip: 0, limit }),
    via: reportPage,
    keep: (reply) => reply.data,
    onSuccess: (data, { maxCount }) => [{ type: types.GET_REPORT.success, data, maxCount }],
  }),

  /** Fetches the page that follows the rows held. */
  getMoreReports: request({
    types: types.GET_REPORT_MORE,
    fields: ({ skip }: Held) => ({
      regcode: signer().regcode,
      session: signer().session,
      skip,
      limit,
    }),
    via: reportPage,
    keep: (reply, _sent, held) => ({ data: reply.data, held: held.data }),
    onSuccess: ({ data, held }) => [{ type: types.GET_REPORT_MORE.success, data, held }],
  }),
};

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: types.RESET_ERROR }),
});

function reportPage(fields: object, isForGood: boolean) {
  return post(path`/v2-report/getReport/${signer().regcode}`, {
    data: rows(reportEntry),
    /** how many transactions the member has in all */
    maxCount: maybe(pipe(text, transform(Number), finite())),
  })(fields, isForGood);
}
