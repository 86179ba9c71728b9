import { codeRequests, deviceCheck } from '../../flows/payment/codeRequests';
import { makeUseActions } from '../../store/useActions';
import { bank } from './requests/bank';
import { cebuana } from './requests/cebuana';
import { forex } from './requests/forex';
import { maya } from './requests/maya';
import { padala } from './requests/padala';
import { transfers } from './requests/transfers';
import { westernUnion } from './requests/westernUnion';
import * as types from './types';

const codes = {
  TransactionValidation: deviceCheck(types.type, [types.RESET_TRANS_VAL, types.RESET_ERROR]),
  ...codeRequests({
    type: types.type,
    resets: { send: types.RESET_SEND, resend: types.RESET_RESEND, validate: types.RESET_VALIDATE },
  }),
};

export const requests = {
  ...transfers,
  ...codes,
  ...cebuana,
  ...bank,
  ...padala,
  ...westernUnion,
  ...maya,
  ...forex,
};

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: types.RESET_ERROR }),
  resetErrorBack: () => ({ type: types.RESET_ERROR_BACK }),
  resetErrorConversionSumbit: () => ({ type: types.RESET_ERROR_SUBMIT }),
  resetSend: () => ({ type: types.RESET_SEND }),
  resetResend: () => ({ type: types.RESET_RESEND }),
  resetValidate: () => ({ type: types.RESET_VALIDATE }),
  resetTransVal: () => ({ type: types.RESET_TRANS_VAL }),
  resetBeforeSummary: () => ({ type: types.RESET_BEFORE_SUMMARY }),
});
