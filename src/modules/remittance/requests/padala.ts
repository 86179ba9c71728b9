import { trackingNumber } from '../../../api/answers';
import { namedAction } from '../../../api/transports';
import { idRegistration, registeredIds, type RegisteredId } from '../../../flows/clients/idRequests';
import { request } from '../../../store/request';
import { padalaRemittance, type Padala } from '../records';
import { to } from '../routes';
import { inProgress, ownSlot } from '../types';
import { payoutOrder } from './payoutOrder';
import { referenceLookUp } from './referenceLookUp';

export const padala = {
  searchReferenceNumber: referenceLookUp({
    ...ownSlot(inProgress('SEARCH_REF_NO'), 'SearchReferenceNumberResponse'),
    actionId: 'qrx_vudev_payout/remittance_vudev_padala_payout_checkref',
    found: padalaRemittance,
  }),

  payoutVelmoraPadalaFetchApprovedIdType: registeredIds({
    types: inProgress('PAYOUT_WQ_FETCH_APPROVED_ID_TYPE'),
    slot: 'PayoutNemroPadalaFetchApprovedIdTypeResponse',
  }),

  VelmoraPadalaSubmitId: idRegistration(
    ownSlot(inProgress('VELMORA_PADALA_SUBMIT_ID'), 'VelmoraPadalaSubmitIdResponse'),
    { transtype: 'Velmora Padala' },
  ),

  payoutVelmoraPadalaConfirm: request({
    ...ownSlot(inProgress('PAYOUT_VELMORA_PADALA_CONFIRM'), 'PayoutNemroPadaConfirmResponse'),
    fields: (payout: Padala, { id }: RegisteredId, transpass: string) =>
      payoutOrder(
        'qrx_vudev_payout/remittance_vudev_padala_payout_confirm_latest',
        payout.TN,
        { idone: id, idtwo: 'test', sender_id: payout.sender_id, bene_id: payout.bene_id },
        transpass,
      ),
    via: namedAction({ TN: trackingNumber }),
    deed: ({ TN }) => ({ service: 'Padala Payout', whom: `Reference Number ${TN}` }),
    done: ({ data }, [paid]) => to('VelmoraPayPadalaSuccess', { remittance: paid, number: data.TN }),
  }),
};
