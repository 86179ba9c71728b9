import { amount, fee, id, maybe, rows, text, type Answered, type Id } from '../../../api/answers';
import { asked } from '../../../api/asked';
import { signature, signedWithPair, signedWithPassword, signer } from '../../../api/signature';
import { meaning, namedAction } from '../../../api/transports';
import { showDate } from '../../../components/datepicker/dates';
import {
  beneficiaryName,
  cebuanaBeneficiaryRows,
  type CebuanaRates,
  cebuanaRemittance,
  type CebuanaSender,
  cebuanaSenderRows,
  type FoundRemittance,
  senderName,
} from '../../../flows/clients/cebuana';
import { registrationUnclear, tellRegistered } from '../../../flows/clients/clientRequests';
import { pesos } from '../../../money';
import { holdAlert } from '../../../platform/alert';
import { deviceId, ipAddress } from '../../../platform/device';
import type { DeedWords } from '../../../store/deedName';
import { receiptWords } from '../../../store/receiptWords';
import { inReports, request } from '../../../store/request';
import type { Unclear } from '../../../store/sayings';
import { currency, type CebuanaOrder, type PricedCebuana, type SentCebuana } from '../records/cebuana';
import { to } from '../routes';
import { loading, ownSlot, RESET_ERROR_BACK } from '../types';
import { releaseName, whyNotReleased } from './clientOrder';

/** Senders are looked up by name or by client number; the others are empty. */
interface WantedSender {
  fname: string;
  lname: string;
  client_no: string;
}

/** What Cebuana wants to know of a new client. All of it is sent, in this order. */
export const blankCebuanaClient = {
  mobile: '',
  fname: '',
  mname: '',
  lname: '',
  birthdate: undefined as Date | undefined,
  transpass: '',
};

export type NewCebuanaClient = typeof blankCebuanaClient;

export const currencyRows = { C_DATA: rows(currency) };

/** What was done with a send, and with which. */
export interface CebuanaAnswer {
  about: string;
  message: string;
}

/** Reports show another. */
const collecting = 'Only Cebuana’s own reference number collects the money, and our support has it.';

const unclearRelease = (number: string): Unclear => ({
  message:
    'We could not confirm whether this remittance was released. ' +
    'If it was, Reports show it, maybe only after some minutes. ' +
    `Else keep its Transaction Number ${number}, and release it under "Check Reference". ${collecting}`,
  look: inReports,
});

const sendReply = { RF: maybe(text), TN: maybe(id) };
type SendReply = Answered<typeof sendReply> & { M?: string };

export const cebuana = {
  SearchSenderCebuana: request({
    ...ownSlot(loading('CEBUANA_SEARCH_SENDER'), 'ClientCebuanaResponse'),
    fields: ({ fname, lname, client_no }: WantedSender) => ({
      actionId: 'qrx_cebuana_service/search_sender',
      dev_id: deviceId(),
      fname,
      lname,
      client_no,
      regcode: signer().regcode,
    }),
    via: namedAction(cebuanaSenderRows),
  }),

  AddSenderCebuana: request({
    ...ownSlot(loading('CEBUANA_ADD_SENDER'), 'SenderCebuanaResponse'),
    fields: (client: NewCebuanaClient) => ({
      ...sending('register_sender'),
      ...registration(client),
    }),
    via: namedAction({}),
    deed: newClient,
    done: (_, [client]) => tellRegistered(nameOf(client)),
    isAside: true,
    unclear: registrationUnclear,
  }),

  SearchBeneficiaryCebuana: request({
    ...ownSlot(loading('CEBUANA_SEARCH_BENEFICIARY'), 'SearchBeneficiaryCebuanaResponse'),
    fields: ({ C_ID }: CebuanaSender) => ({
      ...sending('search_beneficiary'),
      sender_id: C_ID,
    }),
    via: namedAction(cebuanaBeneficiaryRows),
  }),

  AddBeneficiaryCebuana: request({
    ...ownSlot(loading('CEBUANA_ADD_BENEFICIARY'), 'AddBeneficiaryCebuanaResponse'),
    fields: (client: NewCebuanaClient, { C_ID }: CebuanaSender) => ({
      sender_id: C_ID,
      ...sending('register_beneficiary'),
      ...registration(client),
    }),
    via: namedAction({}),
    deed(client, sender) {
      const { whom, key, ...name } = newClient(client);
      return { ...name, whom: `${whom}, for ${senderName(sender)}`, key: [...key, sender.C_ID] };
    },
    done: (_, [client]) => tellRegistered(nameOf(client)),
    isAside: true,
    unclear: registrationUnclear,
  }),

  FetchCebuanaCurrency: request({
    types: loading('FETCH_CEBUANA_CURRENCY'),
    slot: 'CurrencyCebuanaResponse',
    keepsLast: true,
    fields: () => sending('fetch_available_currency'),
    via: namedAction(currencyRows),
  }),

  /** Asks what a send will cost. */
  FetchCebuanaDomesticRates: request({
    ...ownSlot(loading('FETCH_CEBUANA_RATES'), 'CebuanaDomesticRatesResponse'),
    fields: (order: CebuanaOrder) => ({
      ...sending('get_domestic_rates'),
      amount: order.amount,
      currency_id: order.currency.CUR_ID,
    }),
    via: namedAction({ SF: fee, TA: amount }),
    keep: ({ data }, _sent, order): PricedCebuana => ({ ...order, charge: data.SF, total: data.TA }),
  }),

  SendCebuanaDomesticRemittance: request({
    ...ownSlot(loading('SEND_CEBUANA_REMITTANCE'), 'CebuanaSendRemittanceResponse'),
    fields: (order: PricedCebuana, transpass: string) => {
      const { sender, beneficiary, amount, currency, charge: _, total: __, ...others } = order;
      return {
        ...sending('send_domestic_remittance'),
        amount,
        currency_id: currency.CUR_ID,
        sender_fname: sender.C_FN,
        sender_mname: sender.C_MN,
        sender_lname: sender.C_LN,
        beneficiary_id: beneficiary.B_ID,
        beneficiary_fname: beneficiary.B_FN,
        beneficiary_mname: beneficiary.B_MN,
        beneficiary_lname: beneficiary.B_LN,
        // Whatever else is asked needs a name here.
        ...(others satisfies Record<string, never>),
        transpass,
        ...signedWithPassword(transpass),
      };
    },
    via: namedAction(sendReply),
    keep: ({ data }, _sent, order) => ({ ...sent(order, data), isHeld: data.S === held }),
    deed: ({ sender, beneficiary, ...order }) => ({
      ...wordsOf({ sender, beneficiary, ...order }),
      key: [sender.C_ID, beneficiary.B_ID],
    }),
    unclear: {
      message:
        'We could not confirm whether this remittance was sent. ' +
        'If it was, Reports show it, maybe only after some minutes: don’t send it again. ' +
        `If a code came for it, it waits: release it under "Check Reference". ${collecting}`,
      look: inReports,
    },
    done: ({ isHeld, ...send }) =>
      isHeld ? to('CebuanaEmailVerification', { held: send }) : to('CebuanaSuccess', { sent: send }),
    waits: { under: ({ isHeld, trackno }) => isHeld && trackno, words: heldSend },
  }),

  /** Releases a held send right after it was made. */
  CebuanaSendVerification: request({
    ...ownSlot(loading('CEBUANA_SEND_VERIFICATION'), 'CebuanaSendVerificationResponse'),
    fields: (vcode: string, { trackno }: SentCebuana) => ({
      ...sending('unhold_cebuana_send_service'),
      vcode,
      trackno,
      ...signedWithPair(),
    }),
    via: meaning(namedAction(sendReply), whyNotReleased),
    keep: ({ data }, _sent, _code, { order, trackno, reference }) =>
      sent(order, { ...data, TN: data.TN ?? trackno, RF: data.RF ?? reference }),
    deed: (_code, { trackno, order }) => cebuanaRelease(trackno, order),
    unclear: unclearRelease,
    done: (released) => to('CebuanaSuccess', { sent: released }),
    unseen: ({ reference, trackno }) => receiptWords({ RF: reference, TN: trackno }),
  }),

  CebuanaResendVerification: request({
    ...ownSlot(loading('CEBUANA_RESEND_VERIFICATION'), 'CebuanaResendVerificationResponse'),
    fields: (trackno: Id | undefined) => ({
      ...sending('resend_cebuana_OTP'),
      trackno,
      ...signedWithPair(),
    }),
    via: namedAction({}),
  }),

  CheckReferenceResend: request({
    ...ownSlot(loading('CHECK_REFERENCE_RESEND'), 'CebuanaResendOtpResponse'),
    fieldsFirst: true,
    fields: async (trackno: string) => ({
      ...afterwards('resend_cebuana_OTP'),
      trackno,
      ...signedWithPair(),
      ip: await ipAddress(),
    }),
    via: namedAction({}),
  }),

  /** Releases a held send later, by its tracking number. */
  CheckReferenceVerify: request({
    types: loading('CHECK_REFERENCE_VERIFY'),
    slot: 'CebuanaVerifyResponse',
    resets: [RESET_ERROR_BACK],
    fieldsFirst: true,
    fields: async (trackno: string, vcode: string) => ({
      ...afterwards('unhold_cebuana_send_service'),
      trackno,
      vcode,
      ...signedWithPair(),
      ip: await ipAddress(),
    }),
    via: meaning(namedAction(sendReply), whyNotReleased),
    keep: ({ data }, { trackno }) =>
      // Whoever collects the money is asked for the partner's own number.
      answer([`Transaction Number ${trackno}`, data.RF && `Reference Number ${data.RF}`], data.M),
    deed: (trackno) => cebuanaRelease(trackno),
    unclear: unclearRelease,
    done: tellAnswer,
  }),

  /** Finds what was sent, to cancel, refund or amend it. */
  CebuanaAmendmentReference: request({
    types: loading('CEBUANA_AMENDMENT_REFERENCE'),
    slot: 'CebuanaSearchAmendResponse',
    resets: [RESET_ERROR_BACK],
    fields: (ctrl_no: string) => ({
      ...afterwards('get_domestic_remittance_details_new_latest'),
      ctrl_no,
      ...signature(signer().regcode, signer().session, ctrl_no),
    }),
    via: namedAction({ T_DATA: cebuanaRemittance }),
    keep: ({ data }, { ctrl_no }): FoundRemittance => ({ ...data.T_DATA, refNo: ctrl_no }),
  }),

  ProceedCebuanaAmmend: request({
    ...ownSlot(loading('PROCEED_CEBUANA_AMMEND'), 'ProceedCebuanaAmmendResponse'),
    fields: ({ CUR_ID, PA }: CebuanaRates) => ({
      ...afterwards('fetch_ammendment_fee'),
      ...signedWithPair(),
      cur_id: CUR_ID,
      amount: PA,
    }),
    via: namedAction({}),
  }),

  /** Mode 1 cancels a remittance, mode 2 refunds it. */
  CebuanaCancelTransaction: request({
    ...ownSlot(loading('CEBUANA_CANCEL_TRANS'), 'CebuanaCancelResponse'),
    fields: ({ refNo }: FoundRemittance, mode: 1 | 2, transpass: string) => ({
      dev_id: deviceId(),
      regcode: signer().regcode,
      ...signedWithPassword(transpass),
      ctrl_no: refNo,
      transpass,
      actionId: `qrx_cebuana_service_qelvo/${mode === 1 ? 'cancel' : 'refund'}_remittance_transaction`,
    }),
    via: namedAction({}),
    keep: ({ data }, { ctrl_no }) => answer([`Reference Number ${ctrl_no}`], data.M),
    deed: ({ refNo }, mode) => ({
      service: mode === 1 ? 'Cebuana Cancellation' : 'Cebuana Refund',
      whom: `Reference Number ${refNo}`,
    }),
    done: tellAnswer,
  }),
};

export const cebuanaRelease = (trackno?: Id, order?: CebuanaOrder) =>
  releaseName('Cebuana Release', 'Transaction Number', trackno, order && wordsOf(order));

/** What the server writes as `S` of a send that waits for its code. */
const held = '2';

const succeeded = 'Transaction Successful!';

const answer = (numbers: (string | undefined)[], message: string | undefined): CebuanaAnswer => ({
  about: numbers.filter(Boolean).join('\n'),
  message: message || succeeded,
});

function wordsOf({ sender, beneficiary, amount }: CebuanaOrder): DeedWords {
  const whom = `${senderName(sender)} to ${beneficiaryName(beneficiary)}`;
  return { service: 'Cebuana Send', whom, sum: pesos(amount) };
}

function heldSend(trackno: string): Unclear {
  return {
    message: `This waits for its code. Keep the transaction number ${trackno}. To release the remittance later, enter it under "Check Reference".`,
    look: { label: 'Check Reference', route: to('CebuanaCheckReference', { trackno }) },
  };
}

/** The member may be at another send by now. */
function tellAnswer({ about, message }: CebuanaAnswer) {
  holdAlert(about, message);
}

const sending = (name: string) => asked(`qrx_cebuana_service/${name}`);
const afterwards = (name: string) => asked(`qrx_cebuana_service_qelvo/${name}`);

const sent = (order: PricedCebuana, { M, RF, TN }: SendReply): SentCebuana => ({
  order,
  message: M ?? succeeded,
  reference: RF,
  trackno: TN,
});

const nameOf = ({ fname, lname }: NewCebuanaClient) => `${fname} ${lname}`;

function newClient(client: NewCebuanaClient) {
  const whom = nameOf(client);
  return { service: 'New Cebuana client', whom, key: [whom, showDate(client.birthdate)] };
}

const registration = (client: NewCebuanaClient) => ({
  ...client,
  birthdate: showDate(client.birthdate, 'YYYY-MM-DD'),
  ...signedWithPassword(client.transpass),
});
