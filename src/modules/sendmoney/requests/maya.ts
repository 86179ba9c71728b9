import { pipe, transform, tuple } from 'valibot';

import {
  carried,
  fee,
  maybe,
  orNothing,
  record,
  rows,
  shownNumber,
  text,
  whole,
  type Answered,
  type Carried,
  type Entries,
} from '../../../api/answers';
import { asked } from '../../../api/asked';
import { hasFailed, isMereYes } from '../../../api/heard';
import { fullName } from '../../../api/fullName';
import { unclearAnswer, type RequestError } from '../../../api/RequestError';
import { signedWithPair, signedWithPassword, signer } from '../../../api/signature';
import { meaning, namedAction, post } from '../../../api/transports';
import { registrationUnclear } from '../../../flows/clients/clientRequests';
import { idRegistration, type IdOwner } from '../../../flows/clients/idRequests';
import { pesos } from '../../../money';
import { holdAlert } from '../../../platform/alert';
import { deviceId } from '../../../platform/device';
import { linesOf, type DeedWords } from '../../../store/deedName';
import { deeds } from '../../../store/deeds';
import type { Receipt } from '../../../store/receiptWords';
import { inReports, request } from '../../../store/request';
import { saying, type Unclear } from '../../../store/sayings';
import { beneficiary, sender, type MayaOrder, type MayaQuote, type SmartmoneySender } from '../records/maya';
import { startAgain, to } from '../routes';
import { inProgress, loading, ownSlot } from '../types';
import { releaseName, whyNotReleased } from './clientOrder';

/** What the partner says. The network hands it on whole, `data` within `data`, or takes it out first. */
const handedOn = <Fields extends Entries>(fields: Fields) =>
  pipe(
    whole({ data: carried }),
    transform((said) => ({ ...said, ...Object(said.data) })),
    record(fields),
  );

const log = {
  /** "OTP" while the transfer is held until the member gives a code; "APPROVED", "DECLINED" or "FAILED" when it is over */
  status: text,
  trackingNumber: carried,
  /** for the member */
  remarks: maybe(text),
};
/** What the partner says of a transfer. */
export type MayaLog = Answered<typeof log>;
/** Nothing else tells what became of it. */
const logged = { data: handedOn({ smartpaymayaLog: record(log) }) };

const found = {
  data: orNothing(
    handedOn({
      smartpaymayaCustomerSenders: maybe(record({ rows: rows(sender) })),
      smartpaymayaCustomerBeneficiaries: maybe(record({ rows: rows(beneficiary) })),
      smartpaymayaLog: orNothing(record(log)),
      message: maybe(text),
    }),
  ),
};
export type MayaSearchReply = Answered<typeof found>;

/** Finds people by name, or one transfer by its number. */
type Search = { option: '0' | '1'; name: string } | { trackno: string };

const smartMoney = <Answer extends Entries>(name: string, answer: Answer) =>
  post(`/v2-smartmoney-paymaya/${name}`, answer);

/** The send to Maya through the partner's smart-money service. */
export const maya = {
  velmoraToMayaSearchClient: request({
    ...ownSlot(inProgress('VELMORA_TO_MAYA_SEARCH_CLIENT'), 'VelmoraToMayaSearchClientResponse'),
    fields: (search: Search) =>
      'trackno' in search
        ? { regcode: signer().regcode, dev_id: deviceId(), option: '2', trackno: search.trackno }
        : { dev_id: deviceId(), option: search.option, name: search.name, regcode: signer().regcode },
    via: smartMoney('searchSmartpaymaya', found),
    keep: (reply, _sent, search) => {
      const { message, data } = reply;
      if ('trackno' in search && !data?.smartpaymayaLog) throw notFound(data?.message, message);
      return reply;
    },
    tellsOf({ data }) {
      const log = data?.smartpaymayaLog;
      const is = log && (isHeld(log) ? 'waits' : isOff(log) ? 'off' : isSent(log) && 'done');
      const message = is === 'waits' ? saying(heldTransfer) : log && mayaWords(log);
      return is ? [{ deed: mayaRelease(log.trackingNumber), is, message }] : [];
    },
  }),

  velmoraToMayaAddClient: request({
    ...ownSlot(inProgress('VELMORA_TO_MAYA_ADD_CLIENT'), 'VelmoraToMayaAddClientResponse'),
    ...registration('createSmartmoneySender', 'New Maya sender'),
  }),

  velmoraToMayaAddBeneficiary: request({
    ...ownSlot(inProgress('WQ_CREATE_BENEFICIARY'), 'velmoraToMayaAddBeneficiaryResponse'),
    ...registration('createSmartmoneyBeneficiary', 'New Maya beneficiary'),
  }),

  velmoraToMayaFetchRates: request({
    ...ownSlot(inProgress('VELMORA_TO_MAYA_FETCH_RATES'), 'VelmoraToMayaFetchRatesResponse'),
    fields: (order: MayaOrder) => ({
      dev_id: deviceId(),
      regcode: signer().regcode,
      amount: order.amount,
      ...signedWithPair(),
    }),
    via: smartMoney('smartpayamayaRates', { data: tuple([record({ service_charge: fee })]) }),
    keep: ({ data: [rate] }, _sent, order): MayaQuote => ({ ...order, charge: rate.service_charge }),
  }),

  velmoraToMayaSubmit: request({
    ...ownSlot(inProgress('VELMORA_TO_MAYA_SUBMIT_TRANSACTION'), 'VelmoraToMayaConfirmResponse'),
    fields: (quote: MayaQuote, transactionPassword: string) => {
      const { sender, beneficiary, idTypeSelected, smartmoneynumber, amount, charge: _, ...others } = quote;
      return {
        dev_id: deviceId(),
        regcode: signer().regcode,
        session: signer().session,
        id: sender.customerId,
        beneficiaryId: beneficiary.beneficiaryId,
        senderId: idTypeSelected.id,
        type: idTypeSelected.description,
        idNumber: idTypeSelected.number,
        idExpiry: idTypeSelected.expiry,
        accountNumber: smartmoneynumber,
        totalAmount: amount,
        // Whatever else is asked needs a name here.
        ...(others satisfies Record<string, never>),
        transactionPassword,
        ...signedWithPassword(transactionPassword),
      };
    },
    via: smartMoney('submitSmartpaymaya', logged),
    keep: ({ data: { smartpaymayaLog: log } }) => (isHeld(log) ? log : sent(log)),
    deed: (quote) => ({
      ...wordsOf(quote),
      key: [quote.sender.customerId, quote.smartmoneynumber],
    }),
    unclear: {
      message:
        'We could not confirm whether this transfer was sent. ' +
        'If it was, Reports show it, maybe only after some minutes: don’t send it again. ' +
        'If a code came for it, it waits: release it under "Check Transaction Status".',
      look: inReports,
    },
    done: (log, [quote]) => tellTransfer(log, quote),
    waits: { under: (log) => isHeld(log) && log.trackingNumber, words: heldTransfer },
    unseen: endOf,
  }),

  /** Releases a held transfer with the member's code. */
  velmoraToMayaOTPSubmit: request({
    ...ownSlot(inProgress('VELMORA_TO_MAYA_OTP_SUBMIT'), 'VelmoraToMayaOTPSubmitResponse'),
    fields: (trackno: Carried, verificationCode: string, _quote?: MayaQuote) => ({
      session: signer().session,
      regcode: signer().regcode,
      verificationCode,
      trackno,
    }),
    via: meaning(smartMoney('smartpayamayaUnhold', logged), whyNotReleased),
    keep: ({ data: { smartpaymayaLog: log } }) => {
      if (isOff(log)) throw { message: mayaWords(log), kind: 'declined' } satisfies RequestError;
      return sent(log);
    },
    deed: (trackno, _code, quote?) => mayaRelease(trackno, quote),
    unclear: unclearRelease,
    done: (log, [, , quote]) => tellTransfer(log, quote),
    unseen: endOf,
  }),

  velmoraToMayaResendVerification: request({
    ...ownSlot(loading('MAYA_RESEND_OTP'), 'MayaResendVerificationResponse'),
    fields: (trackno: Carried) => ({
      ...asked('qrx_paymaya_service_rev2/vudev_to_paymaya_otp_resend'),
      trackno,
      ...signedWithPair(),
    }),
    via: namedAction({}),
  }),

  VelmraToMayaSubmitId: idRegistration(
    ownSlot(inProgress('VELMORA_TO_MAYA_SUBMIT_ID'), 'VelmoraToMayaSubmitIdResponse'),
    { transtype: 'Velmora to Maya' },
  ),
};

/** "Success" only means that the partner has looked. */
function notFound(...said: (string | undefined)[]): RequestError {
  const reason = said.find((words) => words && !isMereYes(words));
  return { message: reason ?? 'No transaction was found under this number.' };
}

export const isHeld = ({ status }: MayaLog) => status === 'OTP';

/** It was never sent, and won't be. */
const isOff = ({ status }: MayaLog) => hasFailed(status) || /^\s*(cancel|expire|void)/i.test(status);

const isSent = ({ status }: MayaLog) => /^\s*(approved|success|complete)/i.test(status);

/** What is still held, or was declined, wasn't sent. Of any other word, nobody knows what it means. */
function sent(log: MayaLog) {
  if (isSent(log)) return log;
  throw isHeld(log) || isOff(log) ? { message: mayaWords(log) } : unclearAnswer(numbered(log));
}

/** What became of a transfer, in the partner's words. */
export const mayaWords = (log: MayaLog) => log.remarks ?? numbered(log);

/** The same with the number by which it can be looked up. */
function numbered({ remarks, status, trackingNumber }: MayaLog) {
  const number = shownNumber(trackingNumber);
  const said = remarks ?? `${status}.`;
  return !number || said.includes(number) ? said : `${said} Tracking No. ${number}`;
}

/** There is no receipt: the flow ends in the menu, with the partner's word over it. */
export const endTransfer = (log: MayaLog) => startAgain('SendMoney', { notice: { message: mayaWords(log) } });

/** For members who are at something else by then. */
function tellTransfer(log: MayaLog, quote?: MayaQuote) {
  if (isHeld(log)) return deeds.leaveCodePage(mayaRelease(log.trackingNumber));
  const message = mayaWords(log);
  holdAlert('Information', quote ? `${linesOf(wordsOf(quote))}\n\n${message}` : message);
}

function wordsOf({ sender, smartmoneynumber, amount }: MayaQuote): DeedWords {
  const whom = `${fullName(sender.firstName, sender.lastName)} to ${smartmoneynumber}`;
  return { service: 'VelmoraPay to Maya', whom, sum: pesos(amount) };
}

function endOf(log: MayaLog): Receipt {
  return { message: mayaWords(log), transaction: shownNumber(log.trackingNumber) };
}

export const mayaRelease = (trackno: Carried, quote?: MayaQuote) =>
  releaseName('Maya Release', 'Tracking Number', trackno, quote && wordsOf(quote));

function heldTransfer(number: string): Unclear {
  return {
    message: `This waits for its code. Keep the tracking number ${number}. To release the transfer later, search it under "Check Transaction Status".`,
    look: inStatus(number),
  };
}

function unclearRelease(number: string): Unclear {
  return {
    message:
      'We could not confirm whether this transfer was released. ' +
      `Please keep its Tracking Number ${number}, and search it under "Check Transaction Status" before you try again.`,
    look: inStatus(number),
  };
}

function inStatus(trackno: string): Unclear['look'] {
  return { label: 'Check Status', route: to('CheckStatus', { trackno }) };
}

interface Named {
  firstName: string;
  lastName: string;
  [field: string]: unknown;
}

/** Registers what a form holds, whose fields stand in the order that the partner wants. */
function registration(name: string, service: string) {
  return {
    fields: (client: Named) => ({
      actionId: `v2-smartmoney-paymaya/${name}`,
      session: signer().session,
      regcode: signer().regcode,
      dev_id: deviceId(),
      ...client,
    }),
    via: smartMoney(name, {}),
    deed: ({ firstName, lastName }: Named) => ({ service, whom: `${firstName} ${lastName}` }),
    done: tellAdded,
    isAside: true,
    unclear: registrationUnclear,
  };
}

/** Beneficiaries are told by the same words. */
function tellAdded() {
  holdAlert('Information', 'Sender Successfully Added!');
}

export const ownerOf = ({ firstName, lastName, middleName, birthDate }: SmartmoneySender): IdOwner => ({
  fname: firstName,
  lname: lastName,
  mname: middleName,
  birthdate: birthDate,
});
