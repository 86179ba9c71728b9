import { id, trackingNumber } from '../../api/answers';
import { signedWithPair, signedWithPassword, signer } from '../../api/signature';
import { namedAction } from '../../api/transports';
import { uploadPicture } from '../../api/upload';
import { AppConfig } from '../../AppConfig';
import { codeRequests, deviceCheck } from '../../flows/payment/codeRequests';
import { offerPaymentPage } from '../../flows/payment/openPaymentPage';
import { pesos } from '../../money';
import { deviceId, ipAddress } from '../../platform/device';
import { inReports, request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import { digestOf, paymentPage, type Payment } from './dragonpay';
import { to } from './routes';
import * as types from './types';

/** What a member says of a deposit. */
export interface DepositProof {
  /** the bank's name */
  institution: string;
  amount: string;
  refno: string;
  /** such as 2026/01/31 15:30:00 */
  datetime: string;
  transpass: string;
  /** the local address of the slip's picture */
  slip: string;
}

export const requests = {
  TransactionValidation: deviceCheck(types.type, [types.RESET_ERROR]),
  ...codeRequests({
    type: types.type,
    withIp: true,
    resets: { send: types.RESET_SEND, resend: types.RESET_RESEND, validate: types.RESET_VALIDATE },
  }),

  fundrequest: request({
    types: types.FUND_REQUEST,
    slot: 'fundrequest',
    startsFresh: true,
    errorResets: [types.RESET_ERROR],
    fields: async ({ slip, ...proof }: DepositProof) => {
      const { filename } = await uploadPicture('/src/upload/fundrequest', slip, ['filename']);
      return {
        session: signer().session,
        regcode: signer().regcode,
        mobileno: signer().mobile,
        fundtype: 'VUDEV',
        deposittype: 'Bank',
        institution: proof.institution,
        amount: proof.amount,
        refno: proof.refno,
        branchname: proof.institution,
        datetime: proof.datetime,
        transpass: proof.transpass,
        image_URL: AppConfig.depositSlipFolder,
        dev_id: deviceId(),
        sftp_dir: `/v1-sftp/fundrequest/${filename}`,
        actionId: 'qrx_funding_service/fund_request',
        ...signedWithPassword(proof.transpass),
      };
    },
    via: namedAction({ TN: trackingNumber }),
    keep: ({ data }) => data,
    // Each slip is filed once, even if its amount is corrected. It may be checked for hours.
    deed: ({ institution, refno }) => ({ service: institution, whom: `Reference Number ${refno}` }),
    isFollowed: true,
    done: ({ TN }, [{ institution, amount }]) =>
      to('BankTransPending', { bankName: institution, amount, transnumber: TN }),
    unclear: {
      message:
        'We could not confirm whether your deposit was filed. ' +
        'Reports show it once its slip has been checked: please look there before you file it again.',
      look: inReports,
    },
  }),

  GetTrackingNumber: request({
    types: types.loading('GET_TRACKING_NUMBER'),
    slot: 'GetTrackingNumberResponse',
    resets: [types.RESET_ERROR_TRACKING],
    fields: async () => ({
      dev_id: deviceId(),
      actionId: 'qrx_funding_service/generate_tracking_online_reload_DP',
      regcode: signer().regcode,
      ...signedWithPair(),
      ...(await addresses()),
    }),
    via: namedAction({ TN: id }),
  }),

  FundRequestDP: request({
    types: types.loading('FUND_REQUEST_DP'),
    slot: 'FundRequestDPResponse',
    resets: [types.RESET_ERROR],
    fields: async (payment: Payment, transpass: string) => ({
      dev_id: deviceId(),
      actionId: 'qrx_funding_service/fundrequestdp',
      regcode: signer().regcode,
      ccy: 'PHP',
      digest: digestOf(payment, AppConfig.dragonpay),
      txnid: payment.txnid,
      email: payment.email,
      amount: payment.amount,
      transpass,
      ...signedWithPair(),
      ...(await addresses()),
    }),
    via: namedAction({}),
    keep: (reply, _, payment) => ({ ...reply, payment }),
    deed: ({ amount }) => ({ service: 'Dragonpay', sum: pesos(amount) }),
    done: ({ payment }) => offerPaymentPage(...toPay(payment)),
    next: { message: 'A payment page was made for it. If you have paid there, don’t pay again.' },
    // Whoever comes back from the page finds the form as it was.
    isAside: true,
    unclear: {
      message:
        'We could not open the payment page, since no answer came. Nothing was paid: please submit it again.',
    },
  }),
};

/** The title and the address of its page. */
export const toPay = (payment: Payment) =>
  [`Dragonpay ${pesos(payment.amount)}`, paymentPage(payment, AppConfig.dragonpay)] as const;

async function addresses() {
  const ip = await ipAddress();
  return { ip, ip_address: ip };
}

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: types.RESET_ERROR }),
  resetErrorTracking: () => ({ type: types.RESET_ERROR_TRACKING }),
  resetSend: () => ({ type: types.RESET_SEND }),
  resetResend: () => ({ type: types.RESET_RESEND }),
  resetValidate: () => ({ type: types.RESET_VALIDATE }),
});
