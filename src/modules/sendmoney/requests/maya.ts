import type { RestReply } from '../../../api/RestRequest';
import { signedWithPair, type Signer } from '../../../api/signature';
import { post } from '../../../api/transports';
import { deviceId } from '../../../platform/device';
import { request, whole } from '../../../store/request';
import { openReceipt } from '../openReceipt';
import { inProgress, loading, RESET_ERROR } from '../types';
import { withDocument } from '../../../flows/payment/withDocument';
import { asBuilt, serverAction } from '../../../flows/payment/serverAction';

const smartMoney = (name: string) => post<RestReply>(`/v2-smartmoney-paymaya/${name}`);

/** The send to Maya through the partner's smart-money service. */
export const maya = {
  /** Finds senders, beneficiaries or one transfer, as the body's `option` says. */
  velmoraToMayaSearchClient: request({
    types: inProgress('VELMORA_TO_MAYA_SEARCH_CLIENT'),
    slot: 'VelmoraToMayaSearchClientResponse',
    resets: [RESET_ERROR],
    fields: asGiven,
    via: smartMoney('searchSmartpaymaya'),
    keep: whole,
  }),

  velmoraToMayaAddClient: request({
    types: inProgress('VELMORA_TO_MAYA_ADD_CLIENT'),
    slot: 'VelmoraToMayaAddClientResponse',
    resets: [RESET_ERROR],
    fields: asGiven,
    via: smartMoney('createSmartmoneySender'),
    keep: whole,
  }),

  velmoraToMayaAddBeneficiary: request({
    types: inProgress('WQ_CREATE_BENEFICIARY'),
    slot: 'velmoraToMayaAddBeneficiaryResponse',
    resets: [RESET_ERROR],
    fields: asGiven,
    via: smartMoney('createSmartmoneyBeneficiary'),
    keep: whole,
  }),

  velmoraToMayaFetchRates: request({
    types: inProgress('VELMORA_TO_MAYA_FETCH_RATES'),
    slot: 'VelmoraToMayaFetchRatesResponse',
    resets: [RESET_ERROR],
    fields: asGiven,
    via: smartMoney('smartpayamayaRates'),
    keep: whole,
  }),

  velmoraToMayaSubmit: request({
    types: inProgress('VELMORA_TO_MAYA_SUBMIT_TRANSACTION'),
    slot: 'VelmoraToMayaConfirmResponse',
    resets: [RESET_ERROR],
    done: () => openReceipt({ screen: 'VelmoraPayToMaya' }),
    fields: asGiven,
    via: smartMoney('submitSmartpaymaya'),
    keep: whole,
  }),

  /** Releases a held transfer with the member's code. */
  velmoraToMayaOTPSubmit: request({
    types: inProgress('VELMORA_TO_MAYA_OTP_SUBMIT'),
    slot: 'VelmoraToMayaOTPSubmitResponse',
    resets: [RESET_ERROR],
    done: () => openReceipt({ screen: 'VelmoraPayToMaya' }),
    fields: asGiven,
    via: smartMoney('smartpayamayaUnhold'),
    keep: whole,
  }),

  velmoraToMayaResendVerification: serverAction({
    types: loading('MAYA_RESEND_OTP'),
    slot: 'MayaResendVerificationResponse',
    resets: [RESET_ERROR],
    fields: ({ session, regcode, trackno }: Signer & { trackno: string }) => ({
      actionId: 'qrx_paymaya_service_rev2/vudev_to_paymaya_otp_resend',
      dev_id: deviceId(),
      regcode,
      trackno,
      ...signedWithPair({ regcode, session }),
    }),
  }),

  VelmraToMayaSubmitId: serverAction({
    types: inProgress('VELMORA_TO_MAYA_SUBMIT_ID'),
    slot: 'VelmoraToMayaSubmitIdResponse',
    resets: [RESET_ERROR],
    fields: withDocument,
  }),

  // No screen starts these two, but their types and slot are part of the store.
  sendvelmoraToMaya: serverAction({
    types: inProgress('VELMORA_TO_MAYA'),
    slot: 'VelmoraToMayaResponse',
    resets: [RESET_ERROR],
    fields: asBuilt,
  }),

  velmoraToMayaConfirm: serverAction({
    types: inProgress('VELMORA_TO_MAYA_CONFIRM'),
    done: () => openReceipt({ screen: 'VudevPadalaSuccess' }),
    fields: asBuilt,
  }),
};

function asGiven(body: object) {
  return body;
}
