import type { ServerActionReply } from '../../../api/Request';
import { unreadableAnswer } from '../../../api/RequestError';
import { namedAction } from '../../../api/transports';
import { clientRegistration, clientSearch } from '../../../flows/clients/clientRequests';
import { countries } from '../../../flows/clients/countries';
import { registeredIds } from '../../../flows/clients/idRequests';
import { request } from '../../../store/request';
import { openReceipt } from '../openReceipt';
import { inProgress, RESET_BEFORE_SUMMARY, RESET_ERROR } from '../types';
import { withDocument } from '../../../flows/payment/withDocument';
import { asBuilt, serverAction, withAddress, type BuiltRequest } from '../../../flows/payment/serverAction';

interface StoredDocument {
  T_DATA?: { id?: string | number };
}

export const westernUnion = {
  WesternUnionSearchClient: clientSearch({
    types: inProgress('WESTERN_UNION_SEARCH_CLIENT'),
    slot: 'WesternUnionSearchClientResponse',
    resets: [RESET_ERROR],
  }),

  WesternUnionAddClient: clientRegistration({
    types: inProgress('WESTERN_UNION_ADD_CLIENT'),
    slot: 'WesternUnionAddClientResponse',
    resets: [RESET_ERROR],
  }),

  FetchWesternCountry: countries({
    types: inProgress('FETCH_COUNTRY_WESTERN'),
    slot: 'FetchWesternCountryResponse',
  }),

  FetchApprovedIdType: registeredIds({
    types: inProgress('FETCH_APPROVED_ID_TYPE'),
    slot: 'FetchApprovedIdTypeResponse',
  }),

  WesternUnionSubmitId: request({
    types: inProgress('WESTERN_UNION_SUBMIT_ID'),
    slot: 'WesternUnionSubmitIdResponse',
    resets: [RESET_ERROR],
    fields: withDocument,
    via: namedAction<StoredDocument>(),
    keep: withDocumentNumber,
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
    done: () => openReceipt({ screen: 'WesternUnionPending' }),
    fields: withAddress<BuiltRequest>('ip'),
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
