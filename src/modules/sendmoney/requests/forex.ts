import { openReceipt } from '../openReceipt';
import { inProgress, loading, RESET_BEFORE_SUMMARY, RESET_ERROR, RESET_ERROR_SUBMIT } from '../types';
import { asBuilt, serverAction, withAddress, type BuiltRequest } from '../../../flows/payment/serverAction';

/** The wallets in foreign currencies. Their slots are empty while a request runs. */
export const forex = {
  AedFundRequest: fundRequest('AED_FUND_REQUEST', 'AedFundRequestResponse', 'AedFundSuccess'),
  MyrFundRequest: fundRequest('MYR_FUND_REQUEST', 'MyrFundRequestResponse', 'MyrFundSuccess'),
  SgdFundRequest: fundRequest('SGD_FUND_REQUEST', 'SgdFundRequestResponse', 'SgdFundSuccess'),
  HkdFundRequest: fundRequest('HKD_FUND_REQUEST', 'HkdFundRequestResponse', 'HkdFundSuccess'),

  QatarFundRequest: serverAction({
    types: inProgress('QATAR_FUND_REQUEST'),
    slot: 'QatarFundRequestResponse',
    startsFresh: true,
    resets: [RESET_BEFORE_SUMMARY],
    done: () => openReceipt({ screen: 'QatarFundSuccess' }),
    fields: asBuilt,
  }),

  TarvoCashInCheckReferenceNumber: serverAction({
    types: inProgress('TARVO_CHECK_REFERENCE'),
    slot: 'TarvoCashInCheckReferenceNumberResponse',
    startsFresh: true,
    resets: [RESET_BEFORE_SUMMARY],
    fields: asBuilt,
  }),

  TarvoCashInSubmitTransaction: serverAction({
    types: loading('TARVO_CASH_IN_SUBMIT_TRANSACTION'),
    slot: 'TarvoCashInSubmitTransactionResponse',
    startsFresh: true,
    resets: [RESET_ERROR],
    done: () => openReceipt({ screen: 'TarvoCashInSuccess' }),
    fields: withAddress<BuiltRequest>('ip_address'),
  }),

  ForexVudevCheckBalance: serverAction({
    types: loading('FOREX_VUDEV_CHECK_BALANCE'),
    slot: 'ForexVudevCheckBalanceResponse',
    startsFresh: true,
    fields: asBuilt,
  }),

  ForexVudevCheckRates: serverAction({
    types: loading('FOREX_VUDEV_CHECK_RATES'),
    slot: 'ForexVudevCheckRatesResponse',
    startsFresh: true,
    fields: asBuilt,
  }),

  ForexVudevTransaction: serverAction({
    types: loading('FOREX_VUDEV_CHECK_TRANSACTION'),
    slot: 'ForexVudevTransactionResponse',
    startsFresh: true,
    resets: [RESET_ERROR],
    done: () => openReceipt({ screen: 'ForexVudevSuccess' }),
    fields: asBuilt,
  }),

  VudevConversionVerifyRates: serverAction({
    types: loading('CONVERSION_VERIFY_RATES'),
    slot: 'VudevConversionRatesResponse',
    startsFresh: true,
    resets: [RESET_ERROR],
    fields: asBuilt,
  }),

  VudevConversionSubmit: serverAction({
    types: loading('VUDEV_CONVERSION_SUBMIT'),
    slot: 'VudevConversionSubmitResponse',
    startsFresh: true,
    resets: [RESET_ERROR_SUBMIT],
    done: () => openReceipt({ screen: 'VudevConversion' }),
    fieldsFirst: true,
    fields: withAddress<BuiltRequest>('ip'),
  }),
};

function fundRequest<Slot extends string>(
  operation: string,
  slot: Slot,
  screen: 'AedFundSuccess' | 'MyrFundSuccess' | 'SgdFundSuccess' | 'HkdFundSuccess',
) {
  return serverAction({
    types: inProgress(operation),
    slot,
    startsFresh: true,
    resets: [RESET_BEFORE_SUMMARY],
    errorResets: [RESET_ERROR],
    fieldsFirst: true,
    fields: withAddress<BuiltRequest>('ip'),
    done: () => openReceipt({ screen }),
  });
}
