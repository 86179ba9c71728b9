import { unreadableAnswer } from '../../../api/RequestError';
import { signature, signedWithPair, signedWithPassword, type Signer } from '../../../api/signature';
import { uncheckedNamedAction } from '../../../api/transports';
import { showDate } from '../../../components/datepicker/dates';
import type {
  CebuanaBeneficiary,
  CebuanaRates,
  CebuanaRemittance,
  CebuanaSender,
  FoundRemittance,
} from '../../../flows/clients/cebuana';
import { registrationUnclear, tellRegistered } from '../../../flows/clients/clientRequests';
import { serverAction } from '../../../flows/payment/serverAction';
import { centavos, type Amount } from '../../../money';
import { deviceId, ipAddress } from '../../../platform/device';
import { request } from '../../../store/request';
import { openReceipt } from '../openReceipt';
import { loading, RESET_ERROR, RESET_ERROR_BACK } from '../types';

/** Senders are looked up by name or by client number; the others are empty. */
interface WantedSender {
  fname: string;
  lname: string;
  client_no: string;
}

/** What Cebuana wants to know of a new client. */
export interface NewCebuanaClient {
  fname: string;
  mname: string;
  lname: string;
  mobile: string;
  birthdate?: Date;
  transpass: string;
}

export interface CebuanaCurrency {
  CUR_ID: number | string;
  CUR_DESC: string;
}

/** What a member sends for one of Cebuana's clients to another. */
export interface CebuanaOrder {
  sender: CebuanaSender;
  beneficiary: CebuanaBeneficiary;
  amount: string;
  currency: CebuanaCurrency;
}

export interface PricedCebuana extends CebuanaOrder {
  /** as the server writes it */
  charge: Amount;
  total: Amount;
}

/** A send that the server took, be it on its way or held until its code is given. */
export interface SentCebuana {
  order: PricedCebuana;
  message?: string;
  /** by which it is picked up, cancelled and refunded */
  reference?: string;
  trackingNumber?: string;
}

interface SendReply {
  RF?: string;
  TN?: string;
}

export const cebuana = {
  SearchSenderCebuana: serverAction({
    types: loading('CEBUANA_SEARCH_SENDER'),
    slot: 'ClientCebuanaResponse',
    resets: [RESET_ERROR],
    fields: ({ fname, lname, client_no }: WantedSender, { regcode }: Signer) => ({
      ...sending('search_sender'),
      fname,
      lname,
      client_no,
      regcode,
    }),
    via: uncheckedNamedAction<{ C_DATA?: CebuanaSender[] }>(),
  }),

  AddSenderCebuana: serverAction({
    types: loading('CEBUANA_ADD_SENDER'),
    slot: 'SenderCebuanaResponse',
    resets: [RESET_ERROR],
    fields: (client: NewCebuanaClient, member: Signer) => ({
      ...sending('register_sender'),
      ...registration(client, member),
    }),
    done: (_, [client]) => tellRegistered(nameOf(client)),
    unclear: registrationUnclear,
  }),

  SearchBeneficiaryCebuana: serverAction({
    types: loading('CEBUANA_SEARCH_BENEFICIARY'),
    slot: 'SearchBeneficiaryCebuanaResponse',
    resets: [RESET_ERROR],
    fields: ({ C_ID }: CebuanaSender, { regcode }: Signer) => ({
      ...sending('search_beneficiary'),
      regcode,
      sender_id: C_ID,
    }),
    via: uncheckedNamedAction<{ B_DATA?: CebuanaBeneficiary[] }>(),
  }),

  AddBeneficiaryCebuana: serverAction({
    types: loading('CEBUANA_ADD_BENEFICIARY'),
    slot: 'AddBeneficiaryCebuanaResponse',
    resets: [RESET_ERROR],
    fields: (client: NewCebuanaClient, member: Signer, { C_ID }: CebuanaSender) => ({
      sender_id: C_ID,
      ...sending('register_beneficiary'),
      ...registration(client, member),
    }),
    done: (_, [client]) => tellRegistered(nameOf(client)),
    unclear: registrationUnclear,
  }),

  FetchCebuanaCurrency: serverAction({
    types: loading('FETCH_CEBUANA_CURRENCY'),
    slot: 'CurrencyCebuanaResponse',
    fields: ({ regcode }: Signer) => ({ ...sending('fetch_available_currency'), regcode }),
    via: uncheckedNamedAction<{ C_DATA?: CebuanaCurrency[] }>(),
  }),

  /** Asks what a send will cost. */
  FetchCebuanaDomesticRates: request({
    types: loading('FETCH_CEBUANA_RATES'),
    slot: 'CebuanaDomesticRatesResponse',
    resets: [RESET_ERROR],
    fields: ({ amount, currency }: CebuanaOrder, { regcode }: Signer) => ({
      ...sending('get_domestic_rates'),
      regcode,
      amount,
      currency_id: currency.CUR_ID,
    }),
    via: uncheckedNamedAction<{ SF?: Amount; TA?: Amount }>(),
    keep: ({ data }, _sent, order): PricedCebuana => {
      if (!centavos(data.TA)) throw unreadableAnswer;
      return { ...order, charge: data.SF, total: data.TA };
    },
  }),

  SendCebuanaDomesticRemittance: request({
    types: loading('SEND_CEBUANA_REMITTANCE'),
    slot: 'CebuanaSendRemittanceResponse',
    resets: [RESET_ERROR],
    fields: (
      { amount, currency, sender, beneficiary }: PricedCebuana,
      member: Signer,
      transpass: string,
    ) => ({
      ...sending('send_domestic_remittance'),
      regcode: member.regcode,
      amount,
      currency_id: currency.CUR_ID,
      sender_fname: sender.C_FN,
      sender_mname: sender.C_MN,
      sender_lname: sender.C_LN,
      beneficiary_id: beneficiary.B_ID,
      beneficiary_fname: beneficiary.B_FN,
      beneficiary_mname: beneficiary.B_MN,
      beneficiary_lname: beneficiary.B_LN,
      transpass,
      ...signedWithPassword(member, transpass),
    }),
    via: uncheckedNamedAction<SendReply>(),
    keep: ({ data }, _sent, order) => {
      const outcome = Number(data.S);
      // Whatever else it may mean, money may have moved.
      if (outcome !== 1 && outcome !== 2) throw unreadableAnswer;
      return { ...sent(order, data), isHeld: outcome === 2 };
    },
    done: ({ isHeld, ...send }) =>
      openReceipt(
        isHeld
          ? { screen: 'CebuanaEmailVerification', params: { held: send } }
          : { screen: 'CebuanaSuccess', params: { sent: send } },
      ),
  }),

  /** Releases a held send right after it was made. */
  CebuanaSendVerification: request({
    types: loading('CEBUANA_SEND_VERIFICATION'),
    slot: 'CebuanaSendVerificationResponse',
    resets: [RESET_ERROR],
    fields: (vcode: string, { trackingNumber }: SentCebuana, member: Signer) => ({
      ...sending('unhold_cebuana_send_service'),
      regcode: member.regcode,
      vcode,
      trackno: trackingNumber,
      ...signedWithPair(member),
    }),
    via: uncheckedNamedAction<SendReply>(),
    keep: ({ data }, _sent, _code, held) => sent(held.order, { ...data, TN: data.TN || held.trackingNumber }),
    done: (released) => openReceipt({ screen: 'CebuanaSuccess', params: { sent: released } }),
  }),

  CebuanaResendVerification: serverAction({
    types: loading('CEBUANA_RESEND_VERIFICATION'),
    slot: 'CebuanaResendVerificationResponse',
    resets: [RESET_ERROR],
    fields: (trackno: string, member: Signer) => ({
      ...sending('resend_cebuana_OTP'),
      regcode: member.regcode,
      trackno,
      ...signedWithPair(member),
    }),
  }),

  CheckReferenceResend: serverAction({
    types: loading('CHECK_REFERENCE_RESEND'),
    slot: 'CebuanaResendOtpResponse',
    resets: [RESET_ERROR],
    fieldsFirst: true,
    fields: async (trackno: string, member: Signer) => ({
      ...afterwards('resend_cebuana_OTP'),
      regcode: member.regcode,
      trackno,
      ...signedWithPair(member),
      ip: await ipAddress(),
    }),
  }),

  /** Releases a held send later, by its tracking number. */
  CheckReferenceVerify: serverAction({
    types: loading('CHECK_REFERENCE_VERIFY'),
    slot: 'CebuanaVerifyResponse',
    resets: [RESET_ERROR_BACK],
    fieldsFirst: true,
    fields: async (trackno: string, vcode: string, member: Signer) => ({
      ...afterwards('unhold_cebuana_send_service'),
      regcode: member.regcode,
      trackno,
      vcode,
      ...signedWithPair(member),
      ip: await ipAddress(),
    }),
    done: ({ data }) =>
      openReceipt({ screen: 'CebuanaCheckReference', params: { answer: data.M || succeeded } }),
  }),

  /** Finds what was sent, to cancel, refund or amend it. */
  CebuanaAmendmentReference: request({
    types: loading('CEBUANA_AMENDMENT_REFERENCE'),
    slot: 'CebuanaSearchAmendResponse',
    resets: [RESET_ERROR_BACK],
    fields: (ctrl_no: string, { regcode, session }: Signer) => ({
      ...afterwards('get_domestic_remittance_details_new_latest'),
      regcode,
      ctrl_no,
      ...signature(session, regcode, session, ctrl_no),
    }),
    via: uncheckedNamedAction<{ T_DATA?: CebuanaRemittance }>(),
    keep: ({ data }, { ctrl_no }): FoundRemittance => {
      if (!data.T_DATA?.Sender) throw unreadableAnswer;
      return { ...data.T_DATA, refNo: ctrl_no };
    },
  }),

  ProceedCebuanaAmmend: serverAction({
    types: loading('PROCEED_CEBUANA_AMMEND'),
    slot: 'ProceedCebuanaAmmendResponse',
    resets: [RESET_ERROR],
    fields: ({ CUR_ID, PA }: CebuanaRates, member: Signer) => ({
      ...afterwards('fetch_ammendment_fee'),
      regcode: member.regcode,
      ...signedWithPair(member),
      cur_id: CUR_ID,
      amount: PA,
    }),
  }),

  /** Mode 1 cancels a remittance, mode 2 refunds it. */
  CebuanaCancelTransaction: serverAction({
    types: loading('CEBUANA_CANCEL_TRANS'),
    slot: 'CebuanaCancelResponse',
    resets: [RESET_ERROR],
    fields: ({ refNo }: FoundRemittance, mode: 1 | 2, transpass: string, member: Signer) => ({
      dev_id: deviceId(),
      regcode: member.regcode,
      ...signedWithPassword(member, transpass),
      ctrl_no: refNo,
      transpass,
      actionId: `qrx_cebuana_service_qelvo/${mode === 1 ? 'cancel' : 'refund'}_remittance_transaction`,
    }),
    done: ({ data }, [, mode]) =>
      openReceipt({
        screen: mode === 1 ? 'CebuanaCancellation' : 'CebuanaRefund',
        params: { answer: data.M || succeeded },
      }),
  }),
};

const succeeded = 'Transaction Successful!';

const sending = (name: string) => ({ actionId: `qrx_cebuana_service/${name}`, dev_id: deviceId() });
const afterwards = (name: string) => ({ actionId: `qrx_cebuana_service_qelvo/${name}`, dev_id: deviceId() });

const sent = (order: PricedCebuana, { M, RF, TN }: SendReply & { M?: string }): SentCebuana => ({
  order,
  message: M || succeeded,
  reference: RF,
  trackingNumber: TN,
});

const nameOf = ({ fname, lname }: NewCebuanaClient) => `${fname} ${lname}`;

function registration(client: NewCebuanaClient, member: Signer) {
  const { mobile, fname, mname, lname, birthdate, transpass } = client;
  return {
    regcode: member.regcode,
    mobile,
    fname,
    mname,
    lname,
    birthdate: showDate(birthdate, 'YYYY-MM-DD'),
    transpass,
    ...signedWithPassword(member, transpass),
  };
}
