import { amount, fee, trackingNumber } from '../../../api/answers';
import { signedWithPassword, signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { deviceId } from '../../../platform/device';
import { request } from '../../../store/request';
import type { PadalaOrder, PricedPadala, SentForClient } from '../records/clientOrder';
import { to } from '../routes';
import { inProgress, ownSlot } from '../types';
import { fixedAddress, sendName, sentFor } from './clientOrder';

/** The network's own remittance, which anybody collects in cash at a member's counter. */
export const padala = {
  /** Asks what a padala will cost. */
  sendVudevPadala: request({
    ...ownSlot(inProgress('SEND_VUDEV_PADALA'), 'SendVudevPadalaResponse'),
    fields: ({ amount: sent }: PadalaOrder, transpass: string) => ({
      actionId: 'qrx_vudev_service/remittance_send_vudev_padala',
      dev_id: deviceId(),
      amount: sent,
      transpass,
      regcode: signer().regcode,
      ...signedWithPassword(transpass),
    }),
    via: namedAction({ C: fee, CM: fee, T: amount }),
    keep: ({ data }, _sent, order): PricedPadala => ({
      ...order,
      charge: data.C,
      commission: data.CM,
      total: data.T,
    }),
  }),

  sendVudevPadalaConfirm: request({
    ...ownSlot(inProgress('SEND_VUDEV_PADALA_CONFIRM'), 'SendVudevPadalaConfirmResponse'),
    fields: (padala: PricedPadala, transpass: string) => {
      const { sender, beneficiary, amount, charge: _, commission: __, total: ___, ...others } = padala;
      return {
        actionId: 'qrx_vudev_service/remittance_send_vudev_padala_confirm',
        dev_id: deviceId(),
        ip_address: fixedAddress,
        regcode: signer().regcode,
        transpass,
        amount,
        sender_id: sender.loyaltycardno,
        bene_id: beneficiary.loyaltycardno,
        sender_mobile: sender.mobileno,
        bene_name: beneficiary.fullname,
        // Whatever else is asked needs a name here.
        ...(others satisfies Record<string, never>),
        ...signedWithPassword(transpass),
      };
    },
    via: namedAction({ TN: trackingNumber }),
    keep: ({ data }, _sent, padala): SentForClient => sentFor(padala, data.TN),
    deed: (order) => sendName('Velmora Padala', order),
    done: (sent) => to('VudevPadalaSuccess', { sent }),
  }),
};
