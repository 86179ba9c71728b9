import type { ServerActionReply } from '../../../api/Request';
import { unreadableAnswer } from '../../../api/RequestError';
import { namedAction } from '../../../api/transports';
import { NavigationService } from '../../../navigation/NavigationService';
import { reportError } from '../../../store/reportError';
import { request } from '../../../store/request';
import { inProgress, RESET_BEFORE_SUMMARY, RESET_ERROR } from '../types';
import { withDocument } from '../../../flows/payment/withDocument';
import {
  asBuilt,
  serverAction,
  showError,
  withAddress,
  type BuiltRequest,
} from '../../../flows/payment/serverAction';

/** The steps' records, which travel on from screen to screen. */
type Steps = [
  beneficiary: object,
  sender: object,
  idTypeSelected: object,
  additionalInformation: object,
  transactionDetails: object,
];

interface StoredDocument {
  T_DATA?: { id?: string | number };
}

export const westernUnion = {
  WesternUnionSearchClient: serverAction({
    types: inProgress('WESTERN_UNION_SEARCH_CLIENT'),
    slot: 'WesternUnionSearchClientResponse',
    resets: [RESET_ERROR],
    fields: asBuilt,
  }),

  /** Registers a sender (mode 1) or a beneficiary (mode 2). */
  WesternUnionAddClient: serverAction({
    types: inProgress('WESTERN_UNION_ADD_CLIENT'),
    slot: 'WesternUnionAddClientResponse',
    resets: [RESET_ERROR],
    fields: (built: BuiltRequest, _mode: 1 | 2, _client: object, _sender?: object) => built,
    via: namedAction<{ LC?: string }>(),
    then: ({ data }, _built, mode, newClient, sender) => {
      const client = { ...newClient, loyaltycardno: data.LC };
      if (mode === 1) NavigationService.navigate('WesternSenderSummary', { sender: client, form: true });
      else {
        const params = { sender, beneficiary: client, beneficiaryForm: true };
        NavigationService.navigate('WesternBeneficiarySummary', params);
      }
    },
  }),

  FetchWesternCountry: serverAction({
    types: inProgress('FETCH_COUNTRY_WESTERN'),
    slot: 'FetchWesternCountryResponse',
    fields: asBuilt,
    afterFailure: showError,
  }),

  FetchApprovedIdType: serverAction({
    types: inProgress('FETCH_APPROVED_ID_TYPE'),
    slot: 'FetchApprovedIdTypeResponse',
    fields: asBuilt,
  }),

  WesternUnionSubmitId: request({
    types: inProgress('WESTERN_UNION_SUBMIT_ID'),
    slot: 'WesternUnionSubmitIdResponse',
    resets: [RESET_ERROR],
    fields: (
      built: BuiltRequest,
      picture: string,
      _beneficiary: object,
      _sender: object,
      _idTypeSelected: object,
    ) => withDocument(built, picture),
    via: namedAction<StoredDocument>(),
    keep: withDocumentNumber,
    then: (reply, _built, _picture, beneficiary, sender, idTypeSelected) =>
      NavigationService.navigate('AddtionalInformation', {
        beneficiary,
        sender,
        // The send names the document by this number.
        idTypeSelected: { ...idTypeSelected, ids: reply.data.T_DATA?.id },
      }),
  }),

  WesternUnionCheckRates: serverAction({
    types: inProgress('WESTERN_UNION_CHECK_RATES'),
    slot: 'WesternUnionCheckRatesResponse',
    resets: [RESET_BEFORE_SUMMARY],
    fields: withAddress<BuiltRequest>('ip_address'),
  }),

  WesternUnionSendConfirm: serverAction({
    types: inProgress('WESTERN_UNION_SEND_CONFIRM'),
    slot: 'WesternUnionSendConfirmResponse',
    resets: [RESET_ERROR],
    movesMoney: true,
    afterFailure: reportError,
    fields: (built: BuiltRequest, ..._steps: Steps) => withAddress<BuiltRequest>('ip')(built),
    then: (_reply, _built, beneficiary, sender, idTypeSelected, additionalInformation, transactionDetails) =>
      NavigationService.navigate('WesternUnionPending', {
        beneficiary,
        sender,
        idTypeSelected,
        additionalInformation,
        transactionDetails,
      }),
  }),

  WesternUnionFetchPending: serverAction({
    types: inProgress('FETCH_WESTERN_PENDING'),
    slot: 'WesternUnionFetchPendingResponse',
    resets: [RESET_ERROR],
    fields: asBuilt,
  }),

  WesternUnionFetchCompleteCancel: serverAction({
    types: inProgress('FETCH_WESTERN_COMPLETE_CANCEL'),
    slot: 'WesternUnionFetchCompleteCancelResponse',
    resets: [RESET_ERROR],
    fields: asBuilt,
  }),
};

/** Without the document's number the send could not name it. */
function withDocumentNumber(reply: ServerActionReply<StoredDocument>) {
  if (!reply.data.T_DATA) throw unreadableAnswer;
  return reply;
}
