import { checkFlag } from '../calls';
import { type Client, ana, ben, idTypes } from '../clients';
import { signed, signedWithPassword, unsigned } from '../gateway';
import { toCentavos } from '../money';
import { Refusal } from '../Refusal';
import { creditPayout } from '../remittances';
import type { Service } from '../Service';
import { type TarvoTransaction, isQuoted } from '../tarvoTransaction';
import { perWorld } from '../World';
import { checkCodePassed } from './transactionCodes';

/** Whoever collects the cash has an account of the ride service, which a member may register. */
interface Account {
  fname: string;
  mname: string;
  lname: string;
  bdate: string;
  gender: string;
  address: string;
  country: string;
  email: string;
  /** without the "0" in front */
  mobileno: string;
  country_of_birth: string;
  nationality: string;
  relation_to_sender: string;
}

const accountsOf = perWorld((): Account[] => [anasAccount]);
const paid = perWorld(() => new Set(['DRIVER1003']));

const registrationFields = [
  ...['fname', 'mname', 'lname', 'bdate', 'gender', 'mobile', 'email', 'address', 'country'],
  ...['countryBirth', 'nationality', 'relationship', 'sourceFund', 'idType', 'sftp_filename'],
] as const;

const payoutFields = [
  ...['referenceID', 'accname', 'mobile', 'amount', 'charge', 'channelfee', 'trackno', 'ip_address'],
  ...['client_email', 'client_mobile', 'client_fname', 'client_mname', 'client_lname'],
] as const;

/** Cash that drivers of the Tarvo ride service collect at a member's counter. */
export const tarvoCashOut: Service = {
  actions: {
    'qrx_tarvo/check_ref_cashout': unsigned(['referenceID', 'regcode'], ({ world, fields }) => {
      const member = world.member(fields.regcode);
      checkFlag(member, 'tarvo_cashout');
      const result = cashOuts.find(({ objectId }) => objectId === fields.referenceID.toUpperCase());
      if (!result) return { DATA: { code: 404, error: 'Reference number not found.' } };
      if (paid(world).has(result.objectId)) {
        return { DATA: { code: 409, error: 'This reference number was paid out already.' } };
      }
      for (const session of world.sessions.values()) {
        if (session.member === member) session.hasPassedCode = false;
      }
      return { DATA: { result } };
    }),
    'qrx_tarvo/tarvo_id_details': signed(
      ({ member }) => [member.regcode],
      ['search'],
      ({ world, fields }) => ({
        DATA: accountsOf(world).flatMap((account, id) => {
          const { fname, lname, bdate, mobileno } = account;
          const number = `0${mobileno}`;
          const isFound = `${fname} ${lname} ${number}`.includes(fields.search.trim().toUpperCase());
          return isFound ? [{ id, firstname: fname, lastname: lname, birthdate: bdate, number }] : [];
        }),
      }),
    ),
    'qrx_tarvo/tarvo_account_details': unsigned(['idID', 'regcode'], ({ world, fields }) => {
      const account = accountsOf(world)[Number(fields.idID)];
      if (!account) throw new Refusal('Account not found');
      return { DATA: { ...account, mobileno: Number(account.mobileno) } };
    }),
    'qrx_tarvo/upload_id': unsigned(registrationFields, ({ world, fields }) => {
      if (!idTypes.some(({ id }) => String(id) === fields.idType)) throw new Refusal('Unknown type of ID');
      accountsOf(world).push({
        fname: fields.fname.toUpperCase(),
        mname: fields.mname.toUpperCase(),
        lname: fields.lname.toUpperCase(),
        bdate: fields.bdate.slice(0, 10),
        gender: fields.gender.slice(0, 1),
        address: fields.address,
        country: fields.country,
        email: fields.email,
        mobileno: fields.mobile,
        country_of_birth: fields.countryBirth,
        nationality: fields.nationality,
        relation_to_sender: fields.relationship,
      });
      return { M: 'The account was registered.' };
    }),
    'qrx_tarvo/process_tarvo_cashout': signedWithPassword(
      payoutFields,
      ({ world, member, session, fields }) => {
        checkFlag(member, 'tarvo_cashout');
        checkCodePassed(session, true);
        const cashOut = cashOuts.find(({ objectId }) => objectId === fields.referenceID);
        if (!cashOut || !isQuoted(cashOut, fields)) throw new Refusal('Transaction not found');
        const isClient = ({ fname, lname, mobileno }: Account) =>
          fname === fields.client_fname &&
          lname === fields.client_lname &&
          `0${mobileno}` === fields.client_mobile;
        if (!accountsOf(world).some(isClient)) throw new Refusal('Account not found');
        paid(world).add(cashOut.objectId);
        const total = toCentavos(String(cashOut.total));
        return { T: creditPayout(world, member, 'Tarvo cash out', total).trackingNumber };
      },
    ),
  },
};

const cashOuts = [cashOut('1001', ana, 1200), cashOut('1002', ben, 500), cashOut('1003', ana, 800)];

function cashOut(number: string, { firstName, lastName, mobile }: Client, amount: number): TarvoTransaction {
  return {
    objectId: `DRIVER${number}`,
    user: { firstName, lastName, mobileNumber: mobile },
    roleType: 'DRIVER',
    amount,
    transactionFee: 15,
    channelFee: 5,
    total: amount + 20,
    transactionNumber: `TCO${number}`,
  };
}

const anasAccount: Account = {
  fname: ana.firstName,
  mname: '',
  lname: ana.lastName,
  bdate: ana.birthDate,
  gender: 'F',
  address: ana.address,
  country: ana.country,
  email: ana.email,
  mobileno: ana.mobile.slice(1),
  country_of_birth: ana.country,
  nationality: 'FILIPINO',
  relation_to_sender: 'SELF',
};
