import { trackingNumber, type Carried } from '../../../api/answers';
import { asked } from '../../../api/asked';
import { signedWithPassword } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { clientRegistration, clientSearch } from '../../../flows/clients/clientRequests';
import { idRegistration, registeredIds, type NewId } from '../../../flows/clients/idRequests';
import { clientName } from '../../../flows/clients/RemittanceClient';
import { filedRequests } from '../../../flows/westernUnion/filedRequests';
import { request } from '../../../store/request';
import type { FiledPayout, IdentifiedPayout } from '../records';
import { to } from '../routes';
import { inProgress, ownSlot, RESET_ERROR_STATUS } from '../types';

const service = 'qrx_vudev_service_nes';

/** What became of a new document. */
export const idNotice = ({ type, number }: NewId) =>
  `${type.idtype} ID [${type.description}] #${number} is still being process for approval!`;

export const westernUnion = {
  WesternUnionAddClient: clientRegistration(
    ownSlot(inProgress('WESTERN_UNION_ADD_CLIENT'), 'WesternUnionAddClientResponse'),
  ),

  WesternUnionSearchClient: clientSearch(
    ownSlot(inProgress('WESTERN_UNION_SEARCH_CLIENT'), 'WesternUnionSearchClientResponse'),
  ),

  WesternUnionSubmitId: idRegistration(
    ownSlot(inProgress('WESTERN_UNION_SUBMIT_ID'), 'WesternUnionSubmitIdResponse'),
    { transtype: 'WESTERN UNION', notice: idNotice },
  ),

  FetchApprovedIdType: registeredIds({
    types: inProgress('FETCH_APPROVED_ID_TYPE'),
    slot: 'FetchApprovedIdTypeResponse',
  }),

  WesternUnionCreatePayoutRequest: request({
    ...ownSlot(inProgress('WESTERN_CREATE_PAYOUT'), 'WesternUnionCreatePayoutRequestResponse'),
    fields: (payout: IdentifiedPayout, transpass: string) => {
      const { sender, beneficiary, primaryId, secondaryId, details, ...parts } = payout;
      const { refno, amount, countrycode, country: _, ...told } = { ...details, ...parts };
      const { occupation, relationbene, empname, fundsrc, countrybirth, nationality, ...others } = told;
      return {
        ...asked(`${service}/create_payout_western_request`),
        transpass,
        ...signedWithPassword(transpass),
        refno,
        sender_id: sender.loyaltycardno,
        beneficiary_id: beneficiary.loyaltycardno,
        amount,
        currency: 'PHP',
        primaryId: primaryId.id,
        secondaryId: secondaryId?.id ?? '',
        tertiaryId: '',
        country: countrycode,
        occupation,
        relationbene,
        empname,
        fundsrc,
        countrybirth,
        nationality,
        // Whatever else is asked needs a name here.
        ...(others satisfies Record<string, never>),
        branch_location: '',
      };
    },
    via: namedAction({ TN: trackingNumber }),
    keep: ({ data }, _sent, { sender, beneficiary, details }): FiledPayout => ({
      sender: clientName(sender),
      beneficiary: clientName(beneficiary),
      amount: details.amount,
      number: data.TN,
    }),
    deed: ({ details }) => ({ service: 'Western Union Payout', whom: `Reference Number ${details.refno}` }),
    done: (filed) => to('WesternUnionPayoutSuccess', { filed }),
    // Reports list it only after its approval.
    unclear: {
      message:
        'We could not confirm whether this request was filed. ' +
        'Please look for it among the pending ones before you file it again.',
      look: {
        label: 'View Pending',
        route: ['RemittanceNavigator', { screen: 'WesternUnionPayout', params: { tab: 'Pending' } }],
      },
    },
  }),

  WesternUnionFetchPending: filedRequests(
    ownSlot(inProgress('FETCH_WESTERN_PENDING'), 'WesternUnionFetchPendingResponse'),
    `${service}/fetch_pending_payout_western_request`,
  ),

  WesternUnionFetchCompleteCancel: filedRequests(
    ownSlot(inProgress('FETCH_WESTERN_COMPLETE_CANCEL'), 'WesternUnionFetchCompleteCancelResponse'),
    `${service}/get_western_union_payout_donecancelled`,
  ),

  WesternUnionCheckStatus: request({
    types: inProgress('WESTERN_CHECK_STATUS'),
    slot: 'WesternUnionCheckStatusResponse',
    resets: [RESET_ERROR_STATUS],
    fields: (trackno: Carried) => ({
      ...asked(`${service}/get_pending_wu_txn_status`),
      trackno,
    }),
    via: namedAction({}),
  }),
};
