import { signature, signedWithPair, signedWithPassword, signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { AppConfig } from '../../../AppConfig';
import { cebuanaRemittance, type FoundRemittance } from '../../../flows/clients/cebuana';
import { idRegistration, idTypes, registeredIds, type RegisteredId } from '../../../flows/clients/idRequests';
import { deviceId } from '../../../platform/device';
import { request } from '../../../store/request';
import { to } from '../routes';
import { loading, RESET_ERROR } from '../types';

export const cebuana = {
  CebuanaUserAgreement: request({
    types: loading('CEBUANA_USER_AGREEMENT'),
    slot: 'CebuanaUserAgreementResponse',
    resets: [RESET_ERROR],
    fields: asMember('qrx_cebuana_service_qelvo/check_user_agreement'),
    via: namedAction({}),
  }),

  SearchCebuanaReferenceNumber: request({
    types: loading('SEARCH_CEBUANA_REFERENCE'),
    slot: 'SearchCebuanaReferenceResponse',
    resets: [RESET_ERROR],
    fields: (ctrl_no: string) => ({
      actionId: 'qrx_cebuana_service_qelvo_own_payout/get_domestic_remittance_details_new_latest',
      dev_id: deviceId(),
      regcode: signer().regcode,
      ctrl_no,
      mode_mp: 'payout',
      type: 'payout',
      ...signature(signer().regcode, signer().session, ctrl_no),
    }),
    via: namedAction({ T_DATA: cebuanaRemittance }),
    keep: (reply, { ctrl_no }) => ({ ...reply, found: { ...reply.data.T_DATA, refNo: ctrl_no } }),
  }),

  CebuanaFetchAvailableId: registeredIds({
    types: loading('CEBUANA_FETCH_ID'),
    slot: 'FetchCebuanaAvailableIds',
    resets: [RESET_ERROR],
  }),

  PayoutFetchValidId: idTypes({
    types: loading('FETCH_VALID_ID'),
    slot: 'FetchValidIds',
    resets: [RESET_ERROR],
  }),

  CreateCebuanaRemittancePayout: idRegistration(
    {
      types: loading('CREATE_CEBUANA_PAYOUT'),
      slot: 'CreateCebuanaPayoutResponse',
      resets: [RESET_ERROR],
    },
    { transtype: 'CEBUANA PAYOUT', isPlain: true },
  ),

  SubmitCebuanaRemittancePayout: request({
    types: loading('SUBMIT_CEBUANA_PAYOUT'),
    slot: 'SubmitCebuanaPayoutResponse',
    resets: [RESET_ERROR],
    fields: (remittance: FoundRemittance, { id }: RegisteredId, transpass: string) => ({
      actionId: 'qrx_cebuana_service_qelvo/payout_domestic_new_latest_loan',
      dev_id: deviceId(),
      regcode: signer().regcode,
      ctrl_no: remittance.refNo,
      idone: id,
      idtwo: '',
      transpass,
      ...signedWithPassword(transpass),
    }),
    via: namedAction({}),
    deed: ({ refNo }) => ({ service: 'Cebuana Payout', whom: `Reference Number ${refNo}` }),
    done: (_, [remittance]) => to('CebuanaSuccessPayout', { remittance }),
  }),

  ActivateCebuanaPod: request({
    types: loading('ACTIVATE_CEBUANA_POD'),
    slot: 'ActivateCebuanaPodResponse',
    resets: [RESET_ERROR],
    fields: asMember('qrx_vudev_payout/check_payout_activation'),
    via: namedAction({}),
  }),

  SearchCebuanaPod: request({
    types: loading('SEARCH_CEBUANA_POD'),
    slot: 'SearchTrackingNumberResponse',
    resets: [RESET_ERROR],
    fields: (trackno: string) => ({
      actionId: 'qrx_cebuana_service/gettrno',
      dev_id: deviceId(),
      regcode: signer().regcode,
      trackno,
      ip_address: AppConfig.payoutIp,
      ...signature(signer().regcode, signer().session, trackno),
    }),
    via: namedAction({}),
  }),
};

function asMember(actionId: string) {
  return () => ({
    actionId,
    dev_id: deviceId(),
    regcode: signer().regcode,
    ...signedWithPair(),
  });
}
