import { unreadableAnswer, type RequestError } from '../../../api/RequestError';
import type { RestReply } from '../../../api/RestRequest';
import { signedWithPair, signedWithPassword, type Signer } from '../../../api/signature';
import { uncheckedPost } from '../../../api/transports';
import { registrationUnclear } from '../../../flows/clients/clientRequests';
import { idRegistration, type IdOwner, type RegisteredId } from '../../../flows/clients/idRequests';
import { serverAction } from '../../../flows/payment/serverAction';
import type { Amount } from '../../../money';
import { showAlert } from '../../../platform/alert';
import { deviceId } from '../../../platform/device';
import { accepted, request } from '../../../store/request';
import { openReceipt } from '../openReceipt';
import { inProgress, loading, RESET_ERROR } from '../types';

/** Somebody whom the partner knows as a sender. */
export interface SmartmoneySender {
  customerId: string;
  firstName: string;
  middleName?: string;
  lastName: string;
  mobileNumber?: string;
  occupation?: string;
  birthDate?: string;
}

export interface SmartmoneyBeneficiary {
  beneficiaryId: string;
  firstName: string;
  lastName: string;
}

/** What the partner says of a transfer. */
export interface MayaLog {
  /** "OTP" while the transfer is held until the member gives a code, "APPROVED" once it is released */
  status?: string;
  trackingNumber?: string;
  /** for the member */
  remarks?: string;
}

interface Found {
  smartpaymayaCustomerSenders?: { rows?: SmartmoneySender[] };
  smartpaymayaCustomerBeneficiaries?: { rows?: SmartmoneyBeneficiary[] };
  smartpaymayaLog?: MayaLog;
}

export type MayaSearchReply = RestReply<Found>;

/** Finds people by name, or one transfer by its number. */
type Search = { option: '0' | '1'; name: string } | { trackno: string };

export interface MayaOrder {
  sender: SmartmoneySender;
  beneficiary: SmartmoneyBeneficiary;
  idTypeSelected: RegisteredId;
  smartmoneynumber: string;
  amount: string;
}

export interface MayaQuote extends MayaOrder {
  charge: Amount;
}

const smartMoney = <Data>(name: string) => uncheckedPost<RestReply<Data>>(`/v2-smartmoney-paymaya/${name}`);

/** The send to Maya through the partner's smart-money service. */
export const maya = {
  velmoraToMayaSearchClient: request({
    types: inProgress('VELMORA_TO_MAYA_SEARCH_CLIENT'),
    slot: 'VelmoraToMayaSearchClientResponse',
    resets: [RESET_ERROR],
    fields: (search: Search, { regcode }: { regcode: string }) =>
      'trackno' in search
        ? { regcode, dev_id: deviceId(), option: '2', trackno: search.trackno }
        : { dev_id: deviceId(), option: search.option, name: search.name, regcode },
    via: smartMoney<Found>('searchSmartpaymaya'),
    keep: (reply, _sent, search) => {
      if ('trackno' in search) logOf(reply);
      return reply;
    },
  }),

  velmoraToMayaAddClient: request({
    types: inProgress('VELMORA_TO_MAYA_ADD_CLIENT'),
    slot: 'VelmoraToMayaAddClientResponse',
    resets: [RESET_ERROR],
    ...registration('createSmartmoneySender'),
  }),

  velmoraToMayaAddBeneficiary: request({
    types: inProgress('WQ_CREATE_BENEFICIARY'),
    slot: 'velmoraToMayaAddBeneficiaryResponse',
    resets: [RESET_ERROR],
    ...registration('createSmartmoneyBeneficiary'),
  }),

  velmoraToMayaFetchRates: request({
    types: inProgress('VELMORA_TO_MAYA_FETCH_RATES'),
    slot: 'VelmoraToMayaFetchRatesResponse',
    resets: [RESET_ERROR],
    fields: ({ amount }: MayaOrder, signer: Signer) => ({
      dev_id: deviceId(),
      regcode: signer.regcode,
      amount,
      ...signedWithPair(signer),
    }),
    via: smartMoney<{ service_charge?: Amount }[]>('smartpayamayaRates'),
    keep: ({ data }, _sent, order): MayaQuote => {
      const charge = data?.[0]?.service_charge;
      if (charge === undefined) throw unreadableAnswer;
      return { ...order, charge };
    },
  }),

  velmoraToMayaSubmit: request({
    types: inProgress('VELMORA_TO_MAYA_SUBMIT_TRANSACTION'),
    slot: 'VelmoraToMayaConfirmResponse',
    resets: [RESET_ERROR],
    fields: (
      { sender, beneficiary, idTypeSelected, smartmoneynumber, amount }: MayaQuote,
      signer: Signer,
      transactionPassword: string,
    ) => ({
      dev_id: deviceId(),
      regcode: signer.regcode,
      session: signer.session,
      id: sender.customerId,
      beneficiaryId: beneficiary.beneficiaryId,
      senderId: idTypeSelected.id,
      type: idTypeSelected.description,
      idNumber: idTypeSelected.number,
      idExpiry: idTypeSelected.expiry,
      accountNumber: smartmoneynumber,
      totalAmount: amount,
      transactionPassword,
      ...signedWithPassword(signer, transactionPassword),
    }),
    via: smartMoney<Found>('submitSmartpaymaya'),
    keep: logOf,
    done: (log) => (log.status === 'OTP' ? tellHeld(log) : endTransfer(log)),
  }),

  /** Releases a held transfer with the member's code. */
  velmoraToMayaOTPSubmit: request({
    types: inProgress('VELMORA_TO_MAYA_OTP_SUBMIT'),
    slot: 'VelmoraToMayaOTPSubmitResponse',
    resets: [RESET_ERROR],
    fields: (trackno: string, verificationCode: string, { session, regcode }: Signer) => ({
      session,
      regcode,
      verificationCode,
      trackno,
    }),
    via: smartMoney<Found>('smartpayamayaUnhold'),
    keep: (reply) => {
      const log = logOf(reply);
      if (log.status !== 'APPROVED') throw { code: 401, message: log.remarks } satisfies RequestError;
      return log;
    },
    done: endTransfer,
  }),

  velmoraToMayaResendVerification: serverAction({
    types: loading('MAYA_RESEND_OTP'),
    slot: 'MayaResendVerificationResponse',
    resets: [RESET_ERROR],
    fields: (trackno: string, signer: Signer) => ({
      actionId: 'qrx_paymaya_service_rev2/vudev_to_paymaya_otp_resend',
      dev_id: deviceId(),
      regcode: signer.regcode,
      trackno,
      ...signedWithPair(signer),
    }),
  }),

  VelmraToMayaSubmitId: idRegistration(
    {
      types: inProgress('VELMORA_TO_MAYA_SUBMIT_ID'),
      slot: 'VelmoraToMayaSubmitIdResponse',
      resets: [RESET_ERROR],
    },
    { transtype: 'Velmora to Maya' },
  ),
};

/** A transfer counts as made, or held, only with its line in the partner's log. */
function logOf({ code, message, data }: RestReply<Found>): MayaLog {
  const log = data?.smartpaymayaLog;
  if (log) return log;
  throw code && code !== 200 && message ? { code, message } : unreadableAnswer;
}

/** There is no receipt: the flow ends in the menu, with the partner's word over it. */
export function endTransfer({ remarks, trackingNumber = '' }: MayaLog) {
  const message = remarks || `Tracking No. ${trackingNumber}`;
  openReceipt({ screen: 'SendMoney', params: { notice: { message } } });
}

/** Without its number, a held transfer can't be released later. */
export const heldText = ({ trackingNumber = '' }: MayaLog) =>
  `Keep the tracking number ${trackingNumber}. To release the transfer later, search it under "Check Transaction Status >".`;

export const tellHeld = (log: MayaLog) => showAlert('Information', heldText(log));

/** Registers what a form holds, whose fields stand in the order that the partner wants. */
function registration(name: string) {
  return {
    fields: (client: object, { session, regcode }: Signer) => ({
      actionId: `v2-smartmoney-paymaya/${name}`,
      session,
      regcode,
      dev_id: deviceId(),
      ...client,
    }),
    via: smartMoney(name),
    keep: accepted<RestReply>,
    done: tellAdded,
    unclear: registrationUnclear,
  };
}

/** Beneficiaries are told by the same words. */
export function tellAdded() {
  showAlert('Information', 'Sender Successfully Added!');
}

export const ownerOf = ({ firstName, lastName, middleName, birthDate }: SmartmoneySender): IdOwner => ({
  fname: firstName,
  lname: lastName,
  mname: middleName,
  birthdate: birthDate,
});
