import { namedAction } from '../../../api/transports';
import { idRegistration, registeredIds } from '../../../flows/clients/idRequests';
import { asBuilt, serverAction } from '../../../flows/payment/serverAction';
import { inProgress, RESET_ERROR, RESET_ERROR_STATUS } from '../types';

/** The payout through Western Union, whose screens are still to come. */
export const westernUnion = {
  WesternUnionAddClient: serverAction({
    types: inProgress('WESTERN_UNION_ADD_CLIENT'),
    slot: 'WesternUnionAddClientResponse',
    resets: [RESET_ERROR],
    fields: asBuilt,
    via: namedAction<{ LC?: string }>(),
  }),

  WesternUnionSearchClient: serverAction({
    types: inProgress('WESTERN_UNION_SEARCH_CLIENT'),
    slot: 'WesternUnionSearchClientResponse',
    resets: [RESET_ERROR],
    fields: asBuilt,
  }),

  WesternUnionSubmitId: idRegistration(
    {
      types: inProgress('WESTERN_UNION_SUBMIT_ID'),
      slot: 'WesternUnionSubmitIdResponse',
      resets: [RESET_ERROR],
    },
    { transtype: 'WESTERN UNION' },
  ),

  FetchApprovedIdType: registeredIds({
    types: inProgress('FETCH_APPROVED_ID_TYPE'),
    slot: 'FetchApprovedIdTypeResponse',
  }),

  WesternUnionCreatePayoutRequest: serverAction({
    types: inProgress('WESTERN_CREATE_PAYOUT'),
    slot: 'WesternUnionCreatePayoutRequestResponse',
    resets: [RESET_ERROR],
    fields: asBuilt,
    via: namedAction<{ TN?: string }>(),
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

  WesternUnionCheckStatus: serverAction({
    types: inProgress('WESTERN_CHECK_STATUS'),
    slot: 'WesternUnionCheckStatusResponse',
    resets: [RESET_ERROR_STATUS],
    fields: asBuilt,
  }),
};
