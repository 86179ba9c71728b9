import { asked } from '../../../api/asked';
import { signature, signedWithPair, signedWithPassword, signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { AppConfig } from '../../../AppConfig';
import { cebuanaRemittance, type FoundRemittance } from '../../../flows/clients/cebuana';
import { idRegistration, idTypes, registeredIds, type RegisteredId } from '../../../flows/clients/idRequests';
import { request } from '../../../store/request';
import { to } from '../routes';
import { loading, ownSlot } from '../types';

export const cebuana = {
  CebuanaUserAgreement: request({
    ...ownSlot(loading('CEBUANA_USER_AGREEMENT'), 'CebuanaUserAgreementResponse'),
    fields: () => ({ ...asked('qrx_cebuana_service_qelvo/check_user_agreement'), ...signedWithPair() }),
    via: namedAction({}),
  }),

  SearchCebuanaReferenceNumber: request({
    ...ownSlot(loading('SEARCH_CEBUANA_REFERENCE'), 'SearchCebuanaReferenceResponse'),
    fields: (ctrl_no: string) => ({
      ...asked('qrx_cebuana_service_qelvo_own_payout/get_domestic_remittance_details_new_latest'),
      ctrl_no,
      mode_mp: 'payout',
      type: 'payout',
      ...signature(signer().regcode, signer().session, ctrl_no),
    }),
    via: namedAction({ T_DATA: cebuanaRemittance }),
    keep: (reply, { ctrl_no }) => ({ ...reply, found: { ...reply.data.T_DATA, refNo: ctrl_no } }),
  }),

  CebuanaFetchAvailableId: registeredIds(ownSlot(loading('CEBUANA_FETCH_ID'), 'FetchCebuanaAvailableIds')),

  PayoutFetchValidId: idTypes(ownSlot(loading('FETCH_VALID_ID'), 'FetchValidIds')),

  CreateCebuanaRemittancePayout: idRegistration(
    ownSlot(loading('CREATE_CEBUANA_PAYOUT'), 'CreateCebuanaPayoutResponse'),
    { transtype: 'CEBUANA PAYOUT', isPlain: true },
  ),

  SubmitCebuanaRemittancePayout: request({
    ...ownSlot(loading('SUBMIT_CEBUANA_PAYOUT'), 'SubmitCebuanaPayoutResponse'),
    fields: (remittance: FoundRemittance, { id }: RegisteredId, transpass: string) => ({
      ...asked('qrx_cebuana_service_qelvo/payout_domestic_new_latest_loan'),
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
    ...ownSlot(loading('ACTIVATE_CEBUANA_POD'), 'ActivateCebuanaPodResponse'),
    fields: () => ({ ...asked('qrx_vudev_payout/check_payout_activation'), ...signedWithPair() }),
    via: namedAction({}),
  }),

  SearchCebuanaPod: request({
    ...ownSlot(loading('SEARCH_CEBUANA_POD'), 'SearchTrackingNumberResponse'),
    fields: (trackno: string) => ({
      ...asked('qrx_cebuana_service/gettrno'),
      trackno,
      ip_address: AppConfig.payoutIp,
      ...signature(signer().regcode, signer().session, trackno),
    }),
    via: namedAction({}),
  }),
};
