import { NavigationService } from '../../../navigation/NavigationService';
import { reportError } from '../../../store/reportError';
import { inProgress, loading, RESET_BEFORE_SUMMARY, RESET_ERROR, RESET_ERROR_SUBMIT } from '../types';
import { asBuilt, serverAction, withAddress, type BuiltRequest } from '../../../flows/payment/serverAction';

/** The wallets in foreign currencies. Their slots are empty while a request runs. */
export const forex = {
  AedFundRequest: fundRequest('AED_FUND_REQUEST', 'AedFundRequestResponse', 'AedFundSuccess'),
  MyrFundRequest: fundRequest('MYR_FUND_REQUEST', 'MyrFundRequestResponse', 'MyrFundSuccess'),
  SgdFundRequest: fundRequest('SGD_FUND_REQUEST', 'SgdFundRequestResponse'),
  HkdFundRequest: fundRequest('HKD_FUND_REQUEST', 'HkdFundRequestResponse'),

  QatarFundRequest: serverAction({
    types: inProgress('QATAR_FUND_REQUEST'),
    slot: 'QatarFundRequestResponse',
    startsFresh: true,
    resets: [RESET_BEFORE_SUMMARY],
    movesMoney: true,
    afterFailure: reportError,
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
    movesMoney: true,
    afterFailure: reportError,
    fields: (built: BuiltRequest, _transactionDetails: object, _accountDetails: object, _idDetails: object) =>
      withAddress<BuiltRequest>('ip_address')(built),
    then: (_reply, _built, transactionDetails, accountDetails, idDetails) =>
      NavigationService.navigate('TarvoCashInSuccess', { transactionDetails, accountDetails, idDetails }),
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
    then: (transactionDetails, { regcode, amount, currency, sourcetype }) =>
      NavigationService.navigate('ForexVudevTransaction', {
        transactionDetails,
        param: { regcode, amount, currency, sourcetype },
      }),
  }),

  ForexVudevTransaction: serverAction({
    types: loading('FOREX_VUDEV_CHECK_TRANSACTION'),
    slot: 'ForexVudevTransactionResponse',
    startsFresh: true,
    resets: [RESET_ERROR],
    movesMoney: true,
    afterFailure: reportError,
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
    movesMoney: true,
    afterFailure: reportError,
    fieldsFirst: true,
    fields: withAddress<BuiltRequest>('ip'),
  }),
};

/** Some open their receipt themselves, and keep the reply for it; for the others, the screen does. */
function fundRequest<Slot extends string>(operation: string, slot: Slot, receipt?: string) {
  return serverAction({
    types: inProgress(operation),
    slot,
    startsFresh: true,
    ...(receipt ? { errorResets: [RESET_ERROR] } : { resets: [RESET_BEFORE_SUMMARY] }),
    movesMoney: true,
    afterFailure: reportError,
    fieldsFirst: true,
    fields: withAddress<BuiltRequest>('ip'),
    then: ({ data: response }, { regcode, amount }) => {
      if (receipt) NavigationService.navigate(receipt, { response, param: { regcode, amount } });
    },
  });
}
