import { type MemberCall, checkFlag } from '../calls';
import { type Client, ana, ben } from '../clients';
import { sendCode, takeCode } from '../codes';
import { signed, signedWithPair, signedWithPassword, unsigned } from '../gateway';
import { toCentavos, toPesos } from '../money';
import { Refusal } from '../Refusal';
import { type Remittance, addRemittance, checkWaiting } from '../remittances';
import type { Service } from '../Service';
import { type Member, type World, perWorld } from '../World';
import { cebuanaClient } from './payouts';

const service = 'qrx_cebuana_service';
const afterwards = 'qrx_cebuana_service_qelvo';
const flag = 'vudev_cebuana_send';

const peso = { CUR_ID: 6, CUR_DESC: 'PHILIPPINE PESO' };
const currencies = [{ CUR_ID: 1, CUR_DESC: 'US DOLLAR' }, peso];

const charge = 5000;
/** From this amount on, a send waits for the code that its member gets by e-mail. */
const heldFrom = 1_000_000;

interface Sender {
  client: Client;
  number: string;
  beneficiaries: Client[];
}

interface Send {
  member: Member;
  trackingNumber: string;
  remittance: Remittance;
  isHeld: boolean;
}

/** Cebuana has clients of its own. */
const partner = perWorld(() => ({
  senders: [{ client: ana, number: 'CN1001', beneficiaries: [ben] }] as Sender[],
  lastId: 1002,
  sends: [] as Send[],
}));

const clientFields = ['mobile', 'fname', 'mname', 'lname', 'birthdate'] as const;

/** The sends for pick-up at Cebuana, and what becomes of them afterwards. */
export const cebuana: Service = {
  actions: {
    [`${service}/search_sender`]: unsigned(
      ['fname', 'lname', 'client_no', 'regcode'],
      ({ world, fields }) => {
        const isMeant = ({ client, number }: Sender) =>
          fields.client_no
            ? isSame(number, fields.client_no)
            : isSame(client.firstName, fields.fname) && isSame(client.lastName, fields.lname);
        const found = partner(world).senders.filter(isMeant);
        return {
          C_DATA: found.map(({ client, number }) => ({ ...cebuanaClient('C', client), C_NO: number })),
        };
      },
    ),
    [`${service}/search_beneficiary`]: unsigned(['regcode', 'sender_id'], ({ world, fields }) => ({
      B_DATA: findSender(world, fields.sender_id).beneficiaries.map((client) => cebuanaClient('B', client)),
    })),
    [`${service}/register_sender`]: signedWithPassword(clientFields, ({ world, fields }) => {
      const client = newClient(world, fields);
      partner(world).senders.push({ client, number: `CN${client.id}`, beneficiaries: [] });
      return {};
    }),
    [`${service}/register_beneficiary`]: signedWithPassword(
      ['sender_id', ...clientFields],
      ({ world, fields }) => {
        findSender(world, fields.sender_id).beneficiaries.push(newClient(world, fields));
        return {};
      },
    ),

    [`${service}/fetch_available_currency`]: unsigned(['regcode'], () => ({ C_DATA: currencies })),
    [`${service}/get_domestic_rates`]: unsigned(['regcode', 'amount', 'currency_id'], ({ fields }) => {
      const amount = checkAmount(fields);
      return { SF: toPesos(charge).toFixed(2), TA: toPesos(amount + charge) };
    }),
    [`${service}/send_domestic_remittance`]: signedWithPassword(
      [
        ...['amount', 'currency_id', 'sender_fname', 'sender_mname', 'sender_lname'],
        ...['beneficiary_id', 'beneficiary_fname', 'beneficiary_mname', 'beneficiary_lname'],
      ] as const,
      ({ world, member, fields }) => {
        checkFlag(member, flag);
        const amount = checkAmount(fields);
        world.checkBalance(member, amount, charge);
        const trackingNumber = world.nextTrackingNumber();
        const reference = trackingNumber.replace('VP', 'CEB');
        const remittance = { partner: 'Cebuana', reference, amount, ...findParties(world, fields) } as const;
        const send = { member, trackingNumber, remittance, isHeld: true };
        partner(world).sends.push(send);
        if (amount < heldFrom) return release(world, send);
        sendReleaseCode(world, send);
        return { S: 2, M: 'A code was sent to your e-mail address.', TN: trackingNumber };
      },
    ),

    [`${service}/unhold_cebuana_send_service`]: signedWithPair(['vcode', 'trackno'], releaseByCode),
    [`${service}/resend_cebuana_OTP`]: signedWithPair(['trackno'], resendCode),
    [`${afterwards}/unhold_cebuana_send_service`]: signedWithPair(['trackno', 'vcode', 'ip'], releaseByCode),
    [`${afterwards}/resend_cebuana_OTP`]: signedWithPair(['trackno', 'ip'], resendCode),

    [`${afterwards}/get_domestic_remittance_details_new_latest`]: signed(
      ({ member, session, fields }) => [member.regcode, session.token, fields.ctrl_no],
      ['ctrl_no'],
      (call) => {
        const { sender, beneficiary, amount } = findSent(call);
        return {
          T_DATA: {
            Sender: cebuanaClient('C', sender),
            Beneficiary: cebuanaClient('B', beneficiary),
            Rates: { CUR_ID: peso.CUR_ID, CUR_CODE: 'PHP', PA: toPesos(amount), SF: toPesos(charge) },
          },
        };
      },
    ),
    [`${afterwards}/fetch_ammendment_fee`]: signedWithPair(['cur_id', 'amount'], () => ({})),
    [`${afterwards}/cancel_remittance_transaction`]: signedWithPassword(['ctrl_no'], giveBack('cancelled')),
    [`${afterwards}/refund_remittance_transaction`]: signedWithPassword(['ctrl_no'], giveBack('refunded')),
  },
};

const isSame = (one: string, other: string) => one.toUpperCase() === other.trim().toUpperCase();

function findSender(world: World, id: string): Sender {
  const sender = partner(world).senders.find(({ client }) => String(client.id) === id);
  if (!sender) throw new Refusal('Sender not found');
  return sender;
}

function newClient(world: World, fields: Record<(typeof clientFields)[number], string>): Client {
  const { fname, mname, lname, mobile, birthdate } = fields;
  if (!/^\d{4}-\d\d-\d\d$/.test(birthdate)) throw new Refusal('Invalid birth date');
  return {
    id: ++partner(world).lastId,
    firstName: fname,
    middleName: mname,
    lastName: lname,
    birthDate: birthdate,
    mobile: `0${mobile}`,
    gender: '',
    email: '',
    address: '',
    country: 'PHILIPPINES',
  };
}

function checkAmount(fields: Record<'amount' | 'currency_id', string>) {
  if (fields.currency_id !== String(peso.CUR_ID)) throw new Refusal('Only pesos can be sent today.');
  const amount = toCentavos(fields.amount);
  if (amount <= 0) throw new Refusal('Invalid amount');
  return amount;
}

/** A send names its sender without an ID. */
function findParties(
  world: World,
  fields: Record<'sender_fname' | 'sender_lname' | 'beneficiary_id', string>,
): Pick<Remittance, 'sender' | 'beneficiary'> {
  for (const { client, beneficiaries } of partner(world).senders) {
    const beneficiary = beneficiaries.find(({ id }) => String(id) === fields.beneficiary_id);
    const isSender = client.firstName === fields.sender_fname && client.lastName === fields.sender_lname;
    if (isSender && beneficiary) return { sender: client, beneficiary };
  }
  throw new Refusal('Client not found');
}

function release(world: World, send: Send) {
  const { member, trackingNumber, remittance } = send;
  world.pay(member, { trackingNumber, transType: 'CEBUANA SEND', amount: remittance.amount, charge });
  send.isHeld = false;
  addRemittance(world, remittance);
  return { M: 'Transaction Successful!', TN: trackingNumber, RF: remittance.reference };
}

function findHeld({ world, member, fields }: MemberCall<'trackno'>): Send {
  checkFlag(member, flag);
  const isMeant = (send: Send) => send.member === member && isSame(send.trackingNumber, fields.trackno);
  const send = partner(world).sends.find(isMeant);
  if (!send?.isHeld) throw new Refusal('No transaction waits under this number.');
  return send;
}

function releaseByCode(call: MemberCall<'trackno' | 'vcode'>) {
  const { world, member, fields } = call;
  const send = findHeld(call);
  takeCode(world, `transfer ${send.trackingNumber}`, member, fields.vcode);
  return release(world, send);
}

function resendCode(call: MemberCall<'trackno'>) {
  sendReleaseCode(call.world, findHeld(call));
  return { M: 'Code sent' };
}

const sendReleaseCode = (world: World, { member, trackingNumber }: Send) =>
  sendCode(world, `transfer ${trackingNumber}`, member, member.email);

function findSent({ world, member, fields }: MemberCall<'ctrl_no'>): Remittance {
  checkFlag(member, flag);
  const isMeant = ({ member: owner, remittance, isHeld }: Send) =>
    owner === member && !isHeld && isSame(remittance.reference, fields.ctrl_no);
  const send = partner(world).sends.find(isMeant);
  if (!send) throw new Refusal('Reference number not found');
  return send.remittance;
}

function giveBack(ended: 'cancelled' | 'refunded') {
  return (call: MemberCall<'ctrl_no'>) => {
    const { world, member } = call;
    const remittance = findSent(call);
    checkWaiting(remittance);
    remittance.ended = ended;
    const amount = remittance.amount + charge;
    world.countMove(member, world.credit(member, { transType: `CEBUANA ${ended}`.toUpperCase(), amount }));
    // Cebuana has still to hear of it.
    return { S: 2, M: `The remittance ${remittance.reference} was ${ended}.` };
  };
}
