import { unreadableAnswer } from '../../../api/RequestError';
import { signedWithPassword, type Signer } from '../../../api/signature';
import { uncheckedNamedAction } from '../../../api/transports';
import { heldPassword } from '../../../flows/payment/heldPassword';
import { centavos, type Amount } from '../../../money';
import { deviceId } from '../../../platform/device';
import { request } from '../../../store/request';
import { openReceipt } from '../openReceipt';
import { inProgress, RESET_ERROR } from '../types';
import { fixedAddress, sentFor, type ClientOrder, type Price, type SentForClient } from './clientOrder';

export interface PricedPadala extends ClientOrder, Price {}

/** The network's own remittance, which anybody collects in cash at a member's counter. */
export const padala = {
  /** Asks what a padala will cost. */
  sendVudevPadala: request({
    types: inProgress('SEND_VUDEV_PADALA'),
    slot: 'SendVudevPadalaResponse',
    resets: [RESET_ERROR],
    fields: ({ amount }: ClientOrder, signer: Signer, transpass: string) => ({
      actionId: 'qrx_vudev_service/remittance_send_vudev_padala',
      dev_id: deviceId(),
      amount,
      transpass,
      regcode: signer.regcode,
      ...signedWithPassword(signer, transpass),
    }),
    via: uncheckedNamedAction<{ C?: string; CM?: string; T?: Amount }>(),
    keep: ({ data }, _sent, order): PricedPadala => {
      if (!centavos(data.T)) throw unreadableAnswer;
      return { ...order, charge: data.C ?? '', commission: data.CM ?? '', total: data.T };
    },
  }),

  sendVudevPadalaConfirm: request({
    types: inProgress('SEND_VUDEV_PADALA_CONFIRM'),
    slot: 'SendVudevPadalaConfirmResponse',
    resets: [RESET_ERROR],
    fields: ({ amount, sender, beneficiary }: PricedPadala, signer: Signer, transpass: string) => ({
      actionId: 'qrx_vudev_service/remittance_send_vudev_padala_confirm',
      dev_id: deviceId(),
      ip_address: fixedAddress,
      regcode: signer.regcode,
      transpass,
      amount,
      sender_id: sender.loyaltycardno,
      bene_id: beneficiary.loyaltycardno,
      sender_mobile: sender.mobileno,
      bene_name: beneficiary.fullname,
      ...signedWithPassword(signer, transpass),
    }),
    via: uncheckedNamedAction<{ TN?: string }>(),
    keep: ({ data }, _sent, padala): SentForClient => sentFor(padala, data.TN),
    done: (sent) => {
      heldPassword.forget();
      openReceipt({ screen: 'VudevPadalaSuccess', params: { sent } });
    },
  }),
};
