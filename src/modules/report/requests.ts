import { path } from '../../api/path';
import type { RestReply } from '../../api/RestRequest';
import { uncheckedPost } from '../../api/transports';
import { request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import * as types from './types';

/** One past transaction, as the server tells it. */
export interface ReportEntry {
  trackingNumber: string;
  transType?: string;
  amount: number | string;
  charge: number | string;
  income: number | string;
  balanceBefore: number | string;
  balanceAfter: number | string;
  createdAt: string;
}

interface Page extends RestReply<ReportEntry[]> {
  /** how many transactions the member has in all */
  maxCount?: number;
}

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
  return uncheckedPost<Page>(path`/v2-report/getReport/${regcode}`)(fields);
}
