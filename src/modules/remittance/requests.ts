import { countries } from '../../flows/clients/countries';
import { idTypes } from '../../flows/clients/idRequests';
import { codeRequests } from '../../flows/payment/codeRequests';
import { makeUseActions } from '../../store/useActions';
import { cebuana } from './requests/cebuana';
import { iRemit } from './requests/iRemit';
import { padala } from './requests/padala';
import { tarvo } from './requests/tarvo';
import { westernUnion } from './requests/westernUnion';
import { inProgress, RESET_ERROR, RESET_ERROR_STATUS, SEND_OTP_RESET_ERROR, type } from './types';

const codes = codeRequests({
  type,
  path: '/v2-otp/transaction-',
  resets: { send: SEND_OTP_RESET_ERROR, resend: SEND_OTP_RESET_ERROR, validate: SEND_OTP_RESET_ERROR },
});

/** What several payouts choose from. */
const lists = {
  FetchIdType: idTypes({ types: inProgress('FETCH_ID_TYPE'), slot: 'FetchIdTypeResponse' }),

  FetchWesternCountry: countries({
    types: inProgress('FETCH_COUNTRY_WESTERN'),
    slot: 'FetchWesternCountryResponse',
  }),
};

export const requests = { ...padala, ...iRemit, ...cebuana, ...tarvo, ...westernUnion, ...lists, ...codes };

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: RESET_ERROR }),
  resetErrorStatus: () => ({ type: RESET_ERROR_STATUS }),
  resetErrorSendOTP: () => ({ type: SEND_OTP_RESET_ERROR }),
});
