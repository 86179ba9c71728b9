import { namedAction } from '../../../api/transports';
import { idRegistration, registeredIds, type RegisteredId } from '../../../flows/clients/idRequests';
import { request } from '../../../store/request';
import { iRemittance, type IRemittance } from '../records';
import { to } from '../routes';
import { inProgress, loading, ownSlot, RESET_ERROR_STATUS } from '../types';
import { payoutOrder } from './payoutOrder';
import { referenceLookUp } from './referenceLookUp';

export const iRemit = {
  IRemitCheckReference: referenceLookUp({
    types: loading('IREMIT_CHECK_REFERENCE'),
    slot: 'IRemitCheckReferenceResponse',
    resets: [RESET_ERROR_STATUS],
    actionId: 'qrx_vudev_payout_own_payout/remittance_iremit_payout_checkref2',
    found: iRemittance,
  }),

  IRemitFetchApprovedIdType: registeredIds({
    types: inProgress('IREMIT_FETCH_APPROVED_ID_TYPE'),
    slot: 'IRemitFetchApprovedIdTypeResponse',
  }),

  IRemitSubmitId: idRegistration(ownSlot(inProgress('IREMIT_SUBMIT_ID'), 'IRemitSubmitIdResponse'), {
    transtype: 'IREMIT',
  }),

  IRemitSubmit: request({
    types: loading('IREMIT_SUBMIT'),
    slot: 'IRemitSubmitResponse',
    resets: [RESET_ERROR_STATUS],
    fields: ({ ReferenceID }: IRemittance, { id }: RegisteredId, transpass: string) =>
      payoutOrder(
        'qrx_vudev_payout/remittance_iremit_payout_confirm_latest',
        ReferenceID,
        { idone: id, idtwo: id },
        transpass,
      ),
    via: namedAction({}),
    deed: ({ ReferenceID }) => ({ service: 'iRemit Payout', whom: `Reference Number ${ReferenceID}` }),
    done: (_, [paid]) => to('IRemitSuccess', { remittance: paid, number: paid.ReferenceID }),
  }),
};
