import { countries } from '../../src/countries';
import { type MemberCall, checkFlag } from '../calls';
import { type Client, idTypes, idsOf, isIdOf, registerId } from '../clients';
import { signed, signedWithPair, signedWithPassword } from '../gateway';
import { toPesos } from '../money';
import { Refusal } from '../Refusal';
import { type Partner, type Remittance, checkWaiting, findRemittance, payOut } from '../remittances';
import type { Service } from '../Service';
import { checkCodePassed } from './transactionCodes';

const personFields = ['fname', 'lname', 'mname', 'birthdate'] as const;
export const idFields = [...personFields, 'idtype', 'idnumber', 'expiry', 'transtype'] as const;

/** Remittances that members pay out in cash, and the IDs of those who collect them. */
export const payouts: Service = {
  actions: {
    'qrx_vudev_payout/remittance_vudev_padala_payout_checkref': signedWithPassword(
      ['reference_no'],
      (call) => {
        const remittance = lookUp(call, 'Velmora Padala', call.fields.reference_no);
        const { reference, sender, beneficiary, amount, charge = 0 } = remittance;
        return {
          TN: reference,
          sender: fullName(sender),
          bene_name: fullName(beneficiary),
          bene_fname: beneficiary.firstName,
          bene_mname: beneficiary.middleName,
          bene_lname: beneficiary.lastName,
          sender_id: Number(sender.id),
          bene_id: Number(beneficiary.id),
          principal_amount: toPesos(amount),
          payout_charge: toPesos(charge),
          Amount: toPesos(amount + charge),
        };
      },
    ),
    'qrx_vudev_payout/remittance_vudev_padala_payout_confirm_latest': signedWithPassword(
      ['ip', 'reference_no', 'idone', 'idtwo', 'sender_id', 'bene_id'],
      (call) => {
        const { sender_id, bene_id, reference_no } = call.fields;
        const { sender, beneficiary } = findRemittance(call.world, 'Velmora Padala', reference_no);
        if (sender_id !== String(sender.id) || bene_id !== String(beneficiary.id)) {
          throw new Refusal('Client not found');
        }
        return { M: 'Transaction Successful!', TN: confirm(call, 'Velmora Padala', reference_no) };
      },
    ),
    'qrx_vudev_payout_own_payout/remittance_iremit_payout_checkref2': signedWithPassword(
      ['reference_no'],
      (call) => {
        const { reference, sender, beneficiary, amount } = lookUp(call, 'IRemit', call.fields.reference_no);
        return {
          ReferenceID: Number(reference),
          Address: beneficiary.address,
          Sender: fullName(sender),
          Beneficiary: `${beneficiary.lastName}, ${beneficiary.firstName}`,
          Amount: toPesos(amount),
        };
      },
    ),
    'qrx_vudev_payout/remittance_iremit_payout_confirm_latest': signedWithPassword(
      ['ip', 'reference_no', 'idone', 'idtwo'],
      (call) => ({ M: `Paid as ${confirm(call, 'IRemit', call.fields.reference_no)}` }),
    ),

    'qrx_cebuana_service_qelvo_own_payout/get_domestic_remittance_details_new_latest': signed(
      ({ member, session, fields }) => [member.regcode, session.token, fields.ctrl_no],
      ['ctrl_no', 'mode_mp', 'type'],
      (call) => {
        const { sender, beneficiary, amount } = lookUp(call, 'Cebuana', call.fields.ctrl_no);
        return {
          T_DATA: {
            F: 'READY FOR PAYOUT',
            Sender: cebuanaClient('C', sender),
            Beneficiary: cebuanaClient('B', beneficiary),
            Rates: { CUR_CODE: 'PHP', PA: toPesos(amount) },
          },
        };
      },
    ),
    'qrx_cebuana_service_qelvo/payout_domestic_new_latest_loan': signedWithPassword(
      ['ctrl_no', 'idone', 'idtwo'],
      (call) => ({ M: `Paid as ${confirm(call, 'Cebuana', call.fields.ctrl_no)}` }),
    ),
    'qrx_cebuana_service_qelvo/check_user_agreement': signedWithPair([], () => ({ M: 'AGREED' })),
    'qrx_vudev_payout/check_payout_activation': signedWithPair([], () => ({ M: 'ACTIVATED' })),
    'qrx_cebuana_service/gettrno': signed(
      ({ member, session, fields }) => [member.regcode, session.token, fields.trackno],
      ['trackno', 'ip_address'],
      ({ world, fields }) => ({ M: findRemittance(world, 'Cebuana', fields.trackno).reference }),
    ),

    'qrx_vudev_payout/fetch_remitpayout_id_types': signedWithPair([], () => ({
      T_DATA: idTypes,
    })),
    'qrx_vudev_payout/fetch_available_remitpayout_ids': signedWithPair(personFields, ({ world, fields }) => ({
      T_DATA: idsOf(world, personOf(fields)).map(({ id, type, number, expiry }) => ({
        ...type,
        id,
        number,
        is_expired: new Date(expiry) < new Date() ? 'EXPIRED' : 'VALID',
        expiry,
      })),
    })),
    'qrx_vudev_payout/create_remitpayout_id3': signedWithPair(idFields, submitId),

    'qrx_vudev_service_nes/get_western_union_countries': signedWithPair([], () => ({
      T_DATA: countries.map(({ name, cca2 }) => ({ cname: name.common, iso_code: cca2 })),
    })),
  },
};

/** Registers an ID. Bank credits do it at an address of their own. */
export function submitId({ world, fields, body }: MemberCall<(typeof idFields)[number]>) {
  if (!body.sftp_filename && !body.sftp_dir) throw new Refusal('Please upload a picture of the ID');
  const type = idTypes.find(({ id }) => String(id) === fields.idtype);
  if (!type) throw new Refusal('Unknown type of ID');
  const expiry = fields.expiry.slice(0, 10);
  const { id } = registerId(world, { owner: personOf(fields), type, number: fields.idnumber, expiry });
  return { M: `The ${type.description} was submitted for verification.`, T_DATA: { id } };
}

const personOf = ({ fname, lname, mname, birthdate }: Record<(typeof personFields)[number], string>) => ({
  firstName: fname,
  middleName: mname,
  lastName: lname,
  birthDate: birthdate,
});

const flags: Record<Partner, string> = {
  'Velmora Padala': 'vudev_padala_payout',
  IRemit: 'iremit_payout',
  Cebuana: 'cebuana_domestic_payout',
};

function lookUp({ world, member, session }: MemberCall, partner: Partner, reference: string): Remittance {
  checkFlag(member, flags[partner]);
  const remittance = findRemittance(world, partner, reference);
  checkWaiting(remittance);
  session.hasPassedCode = false;
  return remittance;
}

function confirm(
  { world, member, session, fields }: MemberCall<'idone'>,
  partner: Partner,
  reference: string,
) {
  checkFlag(member, flags[partner]);
  if (partner !== 'Cebuana') checkCodePassed(session, true);
  const remittance = findRemittance(world, partner, reference);
  if (!isIdOf(world, fields.idone, remittance.beneficiary)) throw new Refusal('Unknown ID');
  return payOut(world, member, remittance).trackingNumber;
}

const fullName = ({ firstName, lastName }: Client) => `${firstName} ${lastName}`;

/** Cebuana's fields begin with the letter of whom they are about. */
export function cebuanaClient(letter: 'C' | 'B', { id, firstName, middleName, lastName, birthDate }: Client) {
  const fields = { ID: id, FN: firstName, MN: middleName, LN: lastName, BD: `${birthDate}T00:00:00` };
  return Object.fromEntries(Object.entries(fields).map(([name, value]) => [`${letter}_${name}`, value]));
}
