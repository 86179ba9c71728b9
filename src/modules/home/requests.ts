import type { ServerActionRequest } from '../../api/ServerActionApi';
import { namedAction } from '../../api/transports';
import { LOGOUT } from '../../store/reducers';
import { request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import { fetchfund } from '../../store/wallets';
import * as types from './types';

const requests = {
  fetchfund,

  fundrequest: request({
    types: types.FUND_REQUEST,
    fields: (record: ServerActionRequest) => record,
    via: namedAction({}),
    keep: (reply) => reply.data,
    onSuccess: ({ M }) => [{ type: types.FUND_REQUEST.success, data: M }],
    onFailure: ({ message }) => [{ type: types.FUND_REQUEST.failed, error: message }],
  }),
};

export const useActions = makeUseActions({
  ...requests,
  activeDrawer: (label: string) => ({ type: types.SET_ACTIVE_DRAWER, data: label }),
  setUploadImage: (result: string) => ({ type: types.UPLOAD_IMAGE, data: result }),
  resetUploadImage: () => ({ type: types.RESET_UPLOAD_IMAGE }),
  qrcustomize: (record: { amount: string }) => ({ type: types.QR_CUSTOMIZE, data: record }),
  scrollDown: (isScrollDown: boolean) => ({ type: types.SCROLL_DOWN_ENABLED, data: isScrollDown }),
  logout: () => ({ type: LOGOUT, isWanted: true }),
  resetError: () => ({ type: types.RESET_ERROR }),
});
