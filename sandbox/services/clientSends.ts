import { type MemberCall, checkFlag } from '../calls';
import { idTypes, idsOf } from '../clients';
import { signedWithPair, signedWithPassword, unsigned } from '../gateway';
import { toCentavos, toPesos } from '../money';
import { Refusal } from '../Refusal';
import { addRemittance } from '../remittances';
import type { Service } from '../Service';
import { type Member, perWorld } from '../World';
import { idFields, submitId } from './payouts';
import { checkCodePassed } from './transactionCodes';
import { checkName, clientByCard } from './walkInClients';

const service = 'qrx_vudev_service';

const banks = [
  { BANK_ID: 11, BANK_DESCRIPTION: 'Sampaguita Bank', group: 'PESONET' },
  { BANK_ID: 12, BANK_DESCRIPTION: 'Mayon Bank', group: 'DIGIBANKER' },
];

const bankCharge = 2500;
const bankCommission = 525;
const padalaCharge = 4000;
const padalaCommission = 1000;

interface Credit {
  sender: Member;
  amount: number;
  bank: string;
  account: string;
}

const credits = perWorld(() => new Map<string, Credit>());

/** What a confirmation names again. */
const confirmed = [
  'ip_address',
  'transno',
  'bene_id',
  'sender_id',
  'bank_id',
  'bene_name',
  'amount',
  'accountno',
] as const;

/** What banks of one group want to know besides. */
const identity = [
  'senderfname',
  'sendermname',
  'senderlname',
  'senderBirthdate',
  'sender_address',
  'senderContactDetails',
  'sender_birthplace',
  'sender_nationality',
  'sender_work',
  'SourceofFund',
  'benefname',
  'benemname',
  'benelname',
  'beneBirthdate',
  'id1',
  'id2',
  'idtype1',
  'idtype2',
  'idCategory',
  'country',
] as const;

/** The sends for walk-in clients: to a bank account, and as the network's own padala. */
export const clientSends: Service = {
  actions: {
    [`${service}/get_active_bank`]: unsigned(['regcode'], () => ({ B_DATA: banks })),
    [`${service}/fetch_secbank_id_types`]: unsigned(['regcode'], () => ({ T_DATA: idTypes })),
    [`${service}/fetch_available_ids`]: signedWithPair(
      ['fname', 'lname', 'mname', 'birthdate'],
      ({ world, fields }) => {
        const person = { firstName: fields.fname, lastName: fields.lname, birthDate: fields.birthdate };
        const ids = idsOf(world, person).map(({ type, number }) => ({
          description: type.description,
          secbank_code: type.id,
          number,
          idtype: type.idtype,
        }));
        if (ids.length === 0) throw new Refusal('NO DATA');
        return { T_DATA: ids };
      },
    ),

    [`${service}/create_remitpayout_id3`]: signedWithPair(idFields, submitId),

    [`${service}/remittance_send_credit_bank`]: creditCheck('PESONET'),
    [`${service}/remittance_send_sec_bank`]: creditCheck('DIGIBANKER'),
    [`${service}/remittance_send_credit_bank_confirm_new`]: signedWithPassword(confirmed, credit),
    [`${service}/remittance_send_sec_bank_confirm`]: signedWithPassword(
      [...confirmed, ...identity],
      (call) => {
        const { world, fields } = call;
        const { firstName, lastName, birthDate } = clientByCard(world, fields.sender_id);
        const ids = idsOf(world, { firstName, lastName, birthDate });
        if (!ids.some(({ number, type }) => number === fields.id1 && String(type.id) === fields.idtype1)) {
          throw new Refusal('Invalid ID');
        }
        return credit(call);
      },
    ),

    [`${service}/remittance_send_vudev_padala`]: signedWithPassword(
      ['amount'],
      ({ world, member, session, fields }) => {
        checkFlag(member, 'vudev_padala_send');
        checkCodePassed(session);
        const amount = toCentavos(fields.amount);
        world.checkBalance(member, amount, padalaCharge);
        return { C: pesos(padalaCharge), CM: pesos(padalaCommission), T: toPesos(amount + padalaCharge) };
      },
    ),
    [`${service}/remittance_send_vudev_padala_confirm`]: signedWithPassword(
      ['ip_address', 'amount', 'sender_id', 'bene_id', 'sender_mobile', 'bene_name'],
      ({ world, member, session, fields }) => {
        checkFlag(member, 'vudev_padala_send');
        checkCodePassed(session);
        const sender = clientByCard(world, fields.sender_id);
        const beneficiary = clientByCard(world, fields.bene_id);
        checkName(beneficiary, fields.bene_name);
        const amount = toCentavos(fields.amount);
        const payment = { transType: 'VELMORA PADALA', amount, charge: padalaCharge };
        const reference = world.pay(member, payment).trackingNumber;
        addRemittance(world, { partner: 'Velmora Padala', reference, sender, beneficiary, amount });
        return { TN: reference };
      },
    ),
  },
};

function creditCheck(group: string) {
  return signedWithPassword(
    ['amount', 'bank_id', 'bank_type', 'accountno', 'ip', 'bene_name'],
    ({ world, member, fields }) => {
      checkFlag(member, 'credit_to_bank_send');
      const { bank_id: bank, accountno: account } = fields;
      if (banks.find(({ BANK_ID }) => String(BANK_ID) === bank)?.group !== group)
        throw new Refusal('Invalid bank');
      const amount = toCentavos(fields.amount);
      world.checkBalance(member, amount, bankCharge - bankCommission);
      const transno = world.nextTrackingNumber();
      credits(world).set(transno, { sender: member, amount, bank, account });
      return { C: pesos(bankCharge), I: pesos(bankCommission), TN: transno };
    },
  );
}

/** A repeated confirmation moves the money again, so that nothing here hides an app that repeats itself. */
function credit({ world, member, fields }: MemberCall<(typeof confirmed)[number]>) {
  const checked = credits(world).get(fields.transno);
  const isSame =
    checked?.sender === member &&
    checked.amount === toCentavos(fields.amount) &&
    checked.bank === fields.bank_id &&
    checked.account === fields.accountno;
  if (!isSame) throw new Refusal('Transaction not found');
  clientByCard(world, fields.sender_id);
  checkName(clientByCard(world, fields.bene_id), fields.bene_name);
  world.pay(member, {
    trackingNumber: fields.transno,
    transType: 'CREDIT TO BANK',
    amount: checked.amount,
    charge: bankCharge - bankCommission,
  });
  // The bank has still to take it.
  return { S: 2 };
}

/** The gateway writes fees as texts. */
const pesos = (centavos: number) => toPesos(centavos).toFixed(2);
