import { signedWithPair, signedWithPassword, type Signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { deviceId } from '../../../platform/device';
import { openReceipt } from '../openReceipt';
import { loading, RESET_ERROR, RESET_ERROR_BACK } from '../types';
import { asBuilt, serverAction, withAddress, type BuiltRequest } from '../../../flows/payment/serverAction';

interface ClientSearch {
  fname: string;
  lname: string;
  client_no: string;
  regcode: string;
}

interface NewClient extends Signer {
  mobile: string;
  fname: string;
  mname: string;
  lname: string;
  birthdate: string;
  transpass: string;
}

interface AmountStep {
  regcode: string;
  amount: string;
  currencyID: string;
  /** the currency's text */
  newCurrency: string;
}

interface Remittance extends Signer {
  amount: string;
  currency_id: string;
  sender_fname: string;
  sender_mname: string;
  sender_lname: string;
  beneficiary_id: string;
  beneficiary_fname: string;
  beneficiary_mname: string;
  beneficiary_lname: string;
  transpass: string;
}

export const cebuana = {
  SearchSenderCebuana: serverAction({
    types: loading('CEBUANA_SEARCH_SENDER'),
    slot: 'ClientCebuanaResponse',
    resets: [RESET_ERROR],
    fields: ({ fname, lname, client_no, regcode }: ClientSearch) => ({
      ...service('search_sender'),
      fname,
      lname,
      client_no,
      regcode,
    }),
  }),

  AddSenderCebuana: serverAction({
    types: loading('CEBUANA_ADD_SENDER'),
    slot: 'SenderCebuanaResponse',
    resets: [RESET_ERROR],
    fields: (client: NewClient) => ({ ...service('register_sender'), ...newClient(client) }),
  }),

  SearchBeneficiaryCebuana: serverAction({
    types: loading('CEBUANA_SEARCH_BENEFICIARY'),
    slot: 'SearchBeneficiaryCebuanaResponse',
    resets: [RESET_ERROR],
    fields: ({ regcode, sender_id }: { regcode: string; sender_id: string }) => ({
      ...service('search_beneficiary'),
      regcode,
      sender_id,
    }),
  }),

  AddBeneficiaryCebuana: serverAction({
    types: loading('CEBUANA_ADD_BENEFICIARY'),
    slot: 'AddBeneficiaryCebuanaResponse',
    resets: [RESET_ERROR],
    fields: ({ sender_id, ...client }: NewClient & { sender_id: string }) => ({
      sender_id,
      ...service('register_beneficiary'),
      ...newClient(client),
    }),
  }),

  FetchCebuanaCurrency: serverAction({
    types: loading('FETCH_CEBUANA_CURRENCY'),
    slot: 'CurrencyCebuanaResponse',
    fields: (regcode: string) => ({ ...service('fetch_available_currency'), regcode }),
  }),

  FetchCebuanaDomesticRates: serverAction({
    types: loading('FETCH_CEBUANA_RATES'),
    slot: 'CebuanaDomesticRatesResponse',
    resets: [RESET_ERROR],
    fields: ({ regcode, amount, currencyID }: AmountStep) => ({
      ...service('get_domestic_rates'),
      regcode,
      amount,
      currency_id: currencyID,
    }),
  }),

  SendCebuanaDomesticRemittance: serverAction({
    types: loading('SEND_CEBUANA_REMITTANCE'),
    slot: 'CebuanaSendRemittanceResponse',
    resets: [RESET_ERROR],
    done: () => openReceipt({ screen: 'CebuanaSuccess' }),
    fields: ({ session, regcode, transpass, ...remittance }: Remittance) => ({
      ...service('send_domestic_remittance'),
      regcode,
      amount: remittance.amount,
      currency_id: remittance.currency_id,
      sender_fname: remittance.sender_fname,
      sender_mname: remittance.sender_mname,
      sender_lname: remittance.sender_lname,
      beneficiary_id: remittance.beneficiary_id,
      beneficiary_fname: remittance.beneficiary_fname,
      beneficiary_mname: remittance.beneficiary_mname,
      beneficiary_lname: remittance.beneficiary_lname,
      transpass,
      ...signedWithPassword({ regcode, session }, transpass),
    }),
    via: namedAction<{ TN?: string }>(),
  }),

  /** Releases a held send with the sender's e-mail code, right after the send. */
  CebuanaSendVerification: serverAction({
    types: loading('CEBUANA_SEND_VERIFICATION'),
    slot: 'CebuanaSendVerificationResponse',
    resets: [RESET_ERROR],
    done: () => openReceipt({ screen: 'CebuanaSuccess' }),
    fields: ({ session, regcode, vcode, trackno }: Signer & { vcode: string; trackno: string }) => ({
      ...service('unhold_cebuana_send_service'),
      regcode,
      vcode,
      trackno,
      ...signedWithPair({ regcode, session }),
    }),
  }),

  CebuanaResendVerification: serverAction({
    types: loading('CEBUANA_RESEND_VERIFICATION'),
    slot: 'CebuanaResendVerificationResponse',
    resets: [RESET_ERROR],
    fields: ({ session, regcode, trackno }: Signer & { trackno: string }) => ({
      ...service('resend_cebuana_OTP'),
      regcode,
      trackno,
      ...signedWithPair({ regcode, session }),
    }),
  }),

  CebuanaAmendmentReference: serverAction({
    types: loading('CEBUANA_AMENDMENT_REFERENCE'),
    slot: 'CebuanaSearchAmendResponse',
    resets: [RESET_ERROR_BACK],
    fields: asBuilt,
  }),

  ProceedCebuanaAmmend: serverAction({
    types: loading('PROCEED_CEBUANA_AMMEND'),
    slot: 'ProceedCebuanaAmmendResponse',
    resets: [RESET_ERROR],
    fields: asBuilt,
  }),

  /** Mode 1 cancels a remittance, mode 2 refunds it. */
  CebuanaCancelTransaction: serverAction({
    types: loading('CEBUANA_CANCEL_TRANS'),
    slot: 'CebuanaCancelResponse',
    resets: [RESET_ERROR],
    done: () => openReceipt({ screen: 'VudevToCebuana' }),
    fields: (built: Omit<BuiltRequest, 'actionId'>, mode: 1 | 2) => ({
      ...built,
      actionId: `qrx_cebuana_service_qelvo/${mode === 1 ? 'cancel' : 'refund'}_remittance_transaction`,
    }),
  }),

  CheckReferenceResend: serverAction({
    types: loading('CHECK_REFERENCE_RESEND'),
    slot: 'CebuanaResendOtpResponse',
    resets: [RESET_ERROR],
    fieldsFirst: true,
    fields: withAddress<BuiltRequest>('ip'),
  }),

  /** Releases a held send later, by its reference number. */
  CheckReferenceVerify: serverAction({
    types: loading('CHECK_REFERENCE_VERIFY'),
    slot: 'CebuanaVerifyResponse',
    resets: [RESET_ERROR_BACK],
    done: () => openReceipt({ screen: 'VudevToCebuana' }),
    fieldsFirst: true,
    fields: withAddress<BuiltRequest>('ip'),
  }),
};

function service(name: string) {
  return { actionId: `qrx_cebuana_service/${name}`, dev_id: deviceId() };
}

function newClient({ session, regcode, mobile, fname, mname, lname, birthdate, transpass }: NewClient) {
  const signature = signedWithPassword({ regcode, session }, transpass);
  return { regcode, mobile, fname, mname, lname, birthdate, transpass, ...signature };
}
