import { type MemberCall, checkFlag, checkTransactionPassword, md5 } from '../calls';
import { type Client, type Person, ana, ben, idsOf } from '../clients';
import { sendCode, takeCode } from '../codes';
import { signed, signedWithPair } from '../gateway';
import { toCentavos, toPesos } from '../money';
import { Refusal } from '../Refusal';
import { forMember, ok } from '../rest';
import type { Service } from '../Service';
import { type Member, type World, perWorld } from '../World';

interface Sender extends Person {
  customerId: number;
  mobileNumber: string;
  occupation: string;
}

interface Transfer {
  trackingNumber: string;
  member: Member;
  amount: number;
  isHeld: boolean;
}

const charge = 1550;
/** From this amount on, a transfer waits for the member's code. */
const heldFrom = 500_000;

/** What the smart-money partner knows. */
const partner = perWorld(() => ({
  senders: [senderOf(ana)],
  beneficiaries: [{ beneficiaryId: 90_001, firstName: ben.firstName, lastName: ben.lastName }],
  transfers: new Map<string, Transfer>(),
}));

const senderOf = ({ firstName, middleName, lastName, birthDate, mobile }: Client): Sender => ({
  customerId: 80_001,
  ...{ firstName, middleName, lastName, birthDate },
  mobileNumber: mobile.replace(/^0/, ''),
  occupation: 'TEACHER',
});

const senderFields = [
  ...['firstName', 'middleName', 'lastName', 'mobileNumber', 'nationality', 'sourceOfIncome'],
  ...['birthDate', 'placeOfBirth', 'occupation'],
  ...['phouseNumber', 'pstreet', 'pbarangay', 'pcity', 'pprovince', 'pzipcode', 'pcountry'],
  ...['ahouseNumber', 'astreet', 'abarangay', 'acity', 'aprovince', 'azipcode', 'acountry'],
] as const;

const beneficiaryFields = [
  ...['firstName', 'middleName', 'lastName', 'mobileNumber'],
  ...['bHouseNumber', 'bStreet', 'bBarangay', 'bCity', 'bProvince', 'bZipcode', 'bCountry'],
] as const;

/** E-cash sent to Maya accounts, through a partner who may hold a transfer. */
export const maya: Service = {
  routes: {
    'POST /v2-smartmoney-paymaya/searchSmartpaymaya': forMember(
      ['dev_id', 'option', 'regcode'],
      ({ world, member, fields, body }) => {
        if (fields.option === '2') return logged(find(world, member, String(body.trackno)));
        const { senders, beneficiaries } = partner(world);
        const name = String(body.name).trim().toUpperCase();
        const isMeant = ({ firstName, lastName }: { firstName: string; lastName: string }) =>
          `${firstName} ${lastName}`.toUpperCase().includes(name);
        return handedOn(
          fields.option === '0'
            ? { smartpaymayaCustomerSenders: { rows: senders.filter(isMeant) } }
            : { smartpaymayaCustomerBeneficiaries: { rows: beneficiaries.filter(isMeant) } },
        );
      },
    ),
    'POST /v2-smartmoney-paymaya/createSmartmoneySender': forMember(
      ['actionId', 'session', 'regcode', 'dev_id', ...senderFields],
      ({ world, fields }) => {
        const { senders } = partner(world);
        const { firstName, middleName, lastName, mobileNumber, occupation, birthDate } = fields;
        const customerId = 80_001 + senders.length;
        senders.push({
          customerId,
          firstName,
          middleName,
          lastName,
          mobileNumber,
          occupation,
          birthDate,
        });
        return ok({ customerId });
      },
    ),
    'POST /v2-smartmoney-paymaya/createSmartmoneyBeneficiary': forMember(
      ['actionId', 'session', 'regcode', 'dev_id', ...beneficiaryFields],
      ({ world, fields: { firstName, lastName } }) => {
        const { beneficiaries } = partner(world);
        const beneficiaryId = 90_001 + beneficiaries.length;
        beneficiaries.push({ beneficiaryId, firstName, lastName });
        return ok({ beneficiaryId });
      },
    ),

    'POST /v2-smartmoney-paymaya/smartpayamayaRates': signedWithPair(['dev_id', 'amount'], ({ fields }) => {
      toCentavos(fields.amount);
      return ok([{ service_charge: toPesos(charge).toFixed(2) }]);
    }),
    'POST /v2-smartmoney-paymaya/submitSmartpaymaya': signed(
      ({ member, session, fields }) => [member.regcode, session.token, md5(fields.transactionPassword)],
      [
        ...['dev_id', 'session', 'id', 'beneficiaryId', 'senderId', 'type', 'idNumber', 'idExpiry'],
        ...['accountNumber', 'totalAmount', 'transactionPassword'],
      ] as const,
      (call) => {
        const { world, member, fields } = call;
        checkFlag(member, 'smartmoney_send');
        checkTransactionPassword(member, fields.transactionPassword);
        checkClients(call);
        const amount = toCentavos(fields.totalAmount);
        world.checkBalance(member, amount, charge);
        const transfer = { trackingNumber: world.nextTrackingNumber(), member, amount, isHeld: true };
        partner(world).transfers.set(transfer.trackingNumber, transfer);
        if (amount < heldFrom) release(world, transfer);
        else sendHeldCode(world, transfer);
        return logged(transfer);
      },
    ),
    'POST /v2-smartmoney-paymaya/smartpayamayaUnhold': forMember(
      ['session', 'regcode', 'verificationCode', 'trackno'],
      ({ world, member, fields }) => {
        const transfer = findHeld(world, member, fields.trackno);
        takeCode(world, `transfer ${fields.trackno}`, member, fields.verificationCode);
        release(world, transfer);
        return logged(transfer);
      },
    ),
  },
  actions: {
    'qrx_paymaya_service_rev2/vudev_to_paymaya_otp_resend': signedWithPair(
      ['trackno'],
      ({ world, member, fields }) => {
        sendHeldCode(world, findHeld(world, member, fields.trackno));
        return { M: 'Code sent' };
      },
    ),
  },
};

/** Only registered people take part, and the sender's document must be the sender's own. The partner counts people. */
function checkClients({ world, body }: MemberCall<'senderId'>) {
  const { senders, beneficiaries } = partner(world);
  const sender = senders.find(({ customerId }) => customerId === body.id);
  const isOwn = sender && idsOf(world, sender).some(({ id }) => id === body.senderId);
  if (!isOwn) throw new Refusal('Invalid identification of the sender');
  if (!beneficiaries.some(({ beneficiaryId }) => beneficiaryId === body.beneficiaryId)) {
    throw new Refusal('Beneficiary not found');
  }
}

function find(world: World, member: Member, trackingNumber: string): Transfer {
  const transfer = partner(world).transfers.get(trackingNumber.trim().toUpperCase());
  if (transfer?.member !== member) throw new Refusal('Transaction not found');
  return transfer;
}

function findHeld(...whose: Parameters<typeof find>): Transfer {
  const transfer = find(...whose);
  if (!transfer.isHeld) throw new Refusal('No transfer waits under this number.');
  return transfer;
}

function release(world: World, transfer: Transfer) {
  const { member, amount, trackingNumber } = transfer;
  world.pay(member, { transType: 'SMARTMONEY PAYMAYA', amount, charge, trackingNumber });
  transfer.isHeld = false;
}

function sendHeldCode(world: World, { member, trackingNumber }: Transfer) {
  sendCode(world, `transfer ${trackingNumber}`, member, member.mobile);
}

/** The partner's answer, whole within the network's own. */
const handedOn = (data: object) => ok({ data });

/** Every answer about a transfer is its line in the partner's log. */
function logged({ trackingNumber, amount, isHeld }: Transfer) {
  const remarks = isHeld
    ? 'This transfer waits for your verification code.'
    : `PHP ${toPesos(amount).toFixed(2)} was sent to Maya. Tracking number: ${trackingNumber}.`;
  return handedOn({ smartpaymayaLog: { status: isHeld ? 'OTP' : 'APPROVED', trackingNumber, remarks } });
}
