import { AppConfig } from '../../../api/AppConfig';
import { signedWithPassword, type Signer } from '../../../api/signature';
import { idRegistration, registeredIds, type RegisteredId } from '../../../flows/clients/idRequests';
import { serverAction } from '../../../flows/payment/serverAction';
import type { Amount } from '../../../money';
import { deviceId } from '../../../platform/device';
import { openReceipt } from '../openReceipt';
import { inProgress, loading, RESET_ERROR, RESET_ERROR_STATUS } from '../types';
import { referenceLookUp } from './referenceLookUp';

/** A remittance through the partner iRemit. */
export interface IRemittance {
  ReferenceID?: string;
  Address?: string;
  Sender?: string;
  /** the last name, a comma, the first name */
  Beneficiary?: string;
  Amount?: Amount;
}

export const iRemit = {
  IRemitCheckReference: referenceLookUp({
    types: loading('IREMIT_CHECK_REFERENCE'),
    slot: 'IRemitCheckReferenceResponse',
    resets: [RESET_ERROR_STATUS],
    actionId: 'qrx_vudev_payout_own_payout/remittance_iremit_payout_checkref2',
    numberOf: ({ ReferenceID }: IRemittance) => ReferenceID,
  }),

  IRemitFetchApprovedIdType: registeredIds({
    types: inProgress('IREMIT_FETCH_APPROVED_ID_TYPE'),
    slot: 'IRemitFetchApprovedIdTypeResponse',
  }),

  IRemitSubmitId: idRegistration(
    { types: inProgress('IREMIT_SUBMIT_ID'), slot: 'IRemitSubmitIdResponse', resets: [RESET_ERROR] },
    { transtype: 'IREMIT' },
  ),

  IRemitSubmit: serverAction({
    types: loading('IREMIT_SUBMIT'),
    slot: 'IRemitSubmitResponse',
    resets: [RESET_ERROR_STATUS],
    fields: ({ ReferenceID }: IRemittance, { id }: RegisteredId, transpass: string, member: Signer) => ({
      actionId: 'qrx_vudev_payout/remittance_iremit_payout_confirm_latest',
      dev_id: deviceId(),
      ip: AppConfig.payoutIp,
      reference_no: ReferenceID,
      regcode: member.regcode,
      transpass,
      idone: id,
      idtwo: id,
      ...signedWithPassword(member, transpass),
    }),
    done: (_, [remittance]) =>
      openReceipt({ screen: 'IRemitSuccess', params: { remittance, number: remittance.ReferenceID } }),
  }),
};
