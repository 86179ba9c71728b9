import type { RestReply } from '../../api/RestRequest';
import { get } from '../../api/transports';
import { request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import * as types from './types';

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

const requests = {
  getBillers: request({
    types: types.GET_BILLERS,
    fields: () => ({}),
    via: get<BillersReply>('/v2-billspayment/billers'),
    keep: ({ data }) => data,
    onSuccess: (data, { maxCount }) => [{ type: types.GET_BILLERS.success, data, billerCount: maxCount }],
  }),
};

export const useActions = makeUseActions(requests);
