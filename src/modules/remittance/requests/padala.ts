import { AppConfig } from '../../../api/AppConfig';
import { signedWithPassword, type Signer } from '../../../api/signature';
import { uncheckedNamedAction } from '../../../api/transports';
import { idRegistration, registeredIds, type RegisteredId } from '../../../flows/clients/idRequests';
import { serverAction } from '../../../flows/payment/serverAction';
import type { Amount } from '../../../money';
import { deviceId } from '../../../platform/device';
import { openReceipt } from '../openReceipt';
import { inProgress, RESET_ERROR } from '../types';
import { referenceLookUp } from './referenceLookUp';

/** A remittance through the network's own padala. */
export interface Padala {
  /** its number */
  TN?: string;
  sender?: string;
  sender_id?: number | string;
  bene_id?: number | string;
  bene_name?: string;
  bene_fname?: string;
  bene_mname?: string;
  bene_lname?: string;
  principal_amount?: Amount;
  payout_charge?: number | string;
  Amount?: Amount;
}

export const padala = {
  searchReferenceNumber: referenceLookUp({
    types: inProgress('SEARCH_REF_NO'),
    slot: 'SearchReferenceNumberResponse',
    resets: [RESET_ERROR],
    actionId: 'qrx_vudev_payout/remittance_vudev_padala_payout_checkref',
    numberOf: ({ TN }: Padala) => TN,
  }),

  payoutVelmoraPadalaFetchApprovedIdType: registeredIds({
    types: inProgress('PAYOUT_WQ_FETCH_APPROVED_ID_TYPE'),
    slot: 'PayoutNemroPadalaFetchApprovedIdTypeResponse',
  }),

  VelmoraPadalaSubmitId: idRegistration(
    {
      types: inProgress('VELMORA_PADALA_SUBMIT_ID'),
      slot: 'VelmoraPadalaSubmitIdResponse',
      resets: [RESET_ERROR],
    },
    { transtype: 'Velmora Padala' },
  ),

  payoutVelmoraPadalaConfirm: serverAction({
    types: inProgress('PAYOUT_VELMORA_PADALA_CONFIRM'),
    slot: 'PayoutNemroPadaConfirmResponse',
    resets: [RESET_ERROR],
    fields: (remittance: Padala, { id }: RegisteredId, transpass: string, member: Signer) => ({
      actionId: 'qrx_vudev_payout/remittance_vudev_padala_payout_confirm_latest',
      dev_id: deviceId(),
      ip: AppConfig.payoutIp,
      reference_no: remittance.TN,
      regcode: member.regcode,
      transpass,
      idone: id,
      idtwo: 'test',
      sender_id: remittance.sender_id,
      bene_id: remittance.bene_id,
      ...signedWithPassword(member, transpass),
    }),
    via: uncheckedNamedAction<{ TN?: string }>(),
    done: ({ data }, [remittance]) =>
      openReceipt({ screen: 'VelmoraPayPadalaSuccess', params: { remittance, number: data.TN } }),
  }),
};
