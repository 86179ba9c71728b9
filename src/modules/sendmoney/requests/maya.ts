import type { RestReply } from '../../../api/RestRequest';
import { signedWithPair, type Signer } from '../../../api/signature';
import { post } from '../../../api/transports';
import { NavigationService } from '../../../navigation/NavigationService';
import { showAlert } from '../../../platform/alert';
import { deviceId } from '../../../platform/device';
import { reportError } from '../../../store/reportError';
import { request, whole } from '../../../store/request';
import { inProgress, loading, RESET_ERROR } from '../types';
import { withDocument } from '../../../flows/payment/withDocument';
import { serverAction, showError, type BuiltRequest } from '../../../flows/payment/serverAction';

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
    then: added,
    afterFailure: showError,
  }),

  velmoraToMayaAddBeneficiary: request({
    types: inProgress('WQ_CREATE_BENEFICIARY'),
    slot: 'velmoraToMayaAddBeneficiaryResponse',
    resets: [RESET_ERROR],
    fields: asGiven,
    via: smartMoney('createSmartmoneyBeneficiary'),
    keep: whole,
    then: added,
    afterFailure: ({ message = '' }) => showAlert('error', message),
  }),

  velmoraToMayaFetchRates: request({
    types: inProgress('VELMORA_TO_MAYA_FETCH_RATES'),
    slot: 'VelmoraToMayaFetchRatesResponse',
    resets: [RESET_ERROR],
    fields: (
      body: object,
      _sender: object,
      _beneficiary: object,
      _idTypeSelected: object,
      _amount: string,
      _smartmoneynumber: string,
    ) => body,
    via: smartMoney('smartpayamayaRates'),
    keep: whole,
    then: (_reply, _body, sender, beneficiary, idTypeSelected, amount, smartmoneynumber) =>
      NavigationService.navigate('MayaFinalSummary', {
        sender,
        beneficiary,
        idTypeSelected,
        amount,
        smartmoneynumber,
      }),
  }),

  velmoraToMayaSubmit: request({
    types: inProgress('VELMORA_TO_MAYA_SUBMIT_TRANSACTION'),
    slot: 'VelmoraToMayaConfirmResponse',
    resets: [RESET_ERROR],
    movesMoney: true,
    afterFailure: reportError,
    fields: asGiven,
    via: smartMoney('submitSmartpaymaya'),
    keep: whole,
  }),

  /** Releases a held transfer with the member's code. */
  velmoraToMayaOTPSubmit: request({
    types: inProgress('VELMORA_TO_MAYA_OTP_SUBMIT'),
    slot: 'VelmoraToMayaOTPSubmitResponse',
    resets: [RESET_ERROR],
    movesMoney: true,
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
    then: (_reply) => {
      showAlert('Information', 'Your Identification Card is successfully submitted for verification');
      NavigationService.navigate('VelmoraPayToMaya', { title: 'Send Money' });
    },
  }),

  // No screen starts these two, but their types and slot are part of the store.
  sendvelmoraToMaya: serverAction({
    types: inProgress('VELMORA_TO_MAYA'),
    slot: 'VelmoraToMayaResponse',
    resets: [RESET_ERROR],
    fields: (built: BuiltRequest, ..._steps: Steps) => built,
    then: (_reply, _built, amount1, sender, beneficiary, idInfo) =>
      NavigationService.navigate('MayaFinalSummary', { amount1, sender, beneficiary, idInfo }),
    afterFailure: showError,
  }),

  velmoraToMayaConfirm: serverAction({
    types: inProgress('VELMORA_TO_MAYA_CONFIRM'),
    movesMoney: true,
    fields: (built: BuiltRequest, ..._steps: Steps) => built,
    then: (_reply, _built, amount, sender, beneficiary, idInfo) =>
      NavigationService.navigate('VudevPadalaSuccess', { amount, sender, beneficiary, idInfo }),
    afterFailure: showError,
  }),
};

type Steps = [amount: string, sender: object, beneficiary: object, idInfo: object];

function asGiven(body: object) {
  return body;
}

function added() {
  showAlert('Information', 'Sender Successfully Added!');
  NavigationService.goBack();
}
