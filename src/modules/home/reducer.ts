import { combineReducers } from '@reduxjs/toolkit';

import { text } from '../../api/answers';
import {
  always,
  keeping,
  never,
  on,
  slotParts,
  type DataAction,
  type FailureAction,
} from '../../store/reducers';
import { fundReducer, wallets } from '../../store/wallets';
import { BILLS_TRANSACTION } from '../billspayment/types';
import { UPDATE_PROFILE } from '../kyc/types';
import { SEND_MONEY } from '../sendmoney/types';
import * as types from './types';

const noText = () => '';
const payload = <Value>(value: Value, { data = value }: DataAction<Value>) => data;

const fundRequest = slotParts<unknown>(types.FUND_REQUEST, {
  startsFresh: true,
  resets: [types.RESET_UPLOAD_IMAGE],
});

export const home = keeping(
  combineReducers({
    activeDrawer: on('VelmoraPay', { [types.SET_ACTIVE_DRAWER]: payload }),
    fund: fundReducer(types.RESET_ERROR, BILLS_TRANSACTION.success, SEND_MONEY.success),
    /** The member moves down the services, and the bars make way. */
    isScrollDown: on(false, { [types.SCROLL_DOWN_ENABLED]: payload }),

    // No screen reads these yet.
    kycdetails: on<object>({}, { [UPDATE_PROFILE.success]: payload }),
    qrcustomize: on<{ amount?: string }>({}, { [types.QR_CUSTOMIZE]: payload }),
    uploadingImage: on(false, {
      [types.IS_UPLOAD_IMAGE]: always,
      [types.RESET_UPLOAD_IMAGE]: never,
      [types.UPLOAD_IMAGE]: never,
    }),
    imageUpload: on('', {
      [types.UPLOAD_IMAGE]: payload,
      [types.IS_UPLOAD_IMAGE]: noText,
      [types.RESET_UPLOAD_IMAGE]: noText,
      [types.UPLOAD_IMAGE_FAILED]: noText,
    }),
    isFundRequest: fundRequest.isLoad,
    fundRequest: fundRequest.data,
    fundRequestError: on<unknown>('', {
      [types.FUND_REQUEST.failed]: (_, { error, late }: FailureAction) => (late ? '' : error),
      [types.FUND_REQUEST.start]: noText,
      [types.RESET_UPLOAD_IMAGE]: noText,
      [types.FUND_REQUEST.success]: noText,
    }),
  }),
  { saved: { activeDrawer: text, fund: { data: wallets } } },
);
