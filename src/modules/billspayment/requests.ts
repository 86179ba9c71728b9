import type { RestReply } from '../../api/RestRequest';
import { get } from '../../api/transports';
import { request, steps } from '../../store/request';
import { makeUseActions } from '../../store/useActions';

/** One company whose bills can be paid. */
export interface Biller {
  billerCode: string;
  /** the short name, which also names the logo's file */
  billerName: string;
  /** the name that members see */
  billerDesc?: string;
  billerGroup?: string;
}

interface BillersReply extends RestReply<Biller[]> {
  maxCount?: number;
}

export const GET_BILLERS = steps('bills/types/GET_BILLERS');

export const useActions = makeUseActions({
  getBillers: request({
    types: GET_BILLERS,
    fields: () => ({}),
    via: get<BillersReply>('/v2-billspayment/billers'),
    keep: ({ data }) => data,
    onSuccess: (data, { maxCount }) => [{ type: GET_BILLERS.success, data, billerCount: maxCount }],
  }),
});
