import { signedWithPassword, unsigned } from '../gateway';
import { toCentavos } from '../money';
import { Refusal } from '../Refusal';
import type { Service } from '../Service';
import { type TarvoTransaction, isQuoted } from '../tarvoTransaction';
import { perWorld } from '../World';
import { checkCodePassed } from './transactionCodes';

interface CashIn {
  isPaid: boolean;
  result: TarvoTransaction;
}

const cashIns = perWorld(
  () =>
    new Map([
      ['TARVO1001', cashIn('TARVO1001', false)],
      ['TARVO1002', cashIn('TARVO1002', true)],
    ]),
);

/** Cash-ins of the Tarvo ride service, which anybody's member pays by their reference. */
export const tarvoCashIn: Service = {
  actions: {
    'qrx_tarvo/check_ref_cashin': unsigned(['referenceID', 'regcode'], ({ world, fields }) => {
      const found = cashIns(world).get(fields.referenceID.toUpperCase());
      if (!found) return { DATA: { code: 404, error: 'Reference number not found.' } };
      if (found.isPaid) return { DATA: { code: 409, error: 'This reference number is already paid.' } };
      return { DATA: { code: 200, result: found.result } };
    }),
    'qrx_tarvo/process_tarvo_cashin': signedWithPassword(
      ['referenceID', 'accname', 'mobile', 'amount', 'charge', 'channelfee', 'trackno', 'ip_address'],
      ({ world, member, session, fields }) => {
        checkCodePassed(session);
        const found = cashIns(world).get(fields.referenceID);
        if (!found || !isQuoted(found.result, fields)) throw new Refusal('Transaction not found');
        // A repeated request pays again, so that nothing here hides an app that repeats itself.
        found.isPaid = true;
        const amount = toCentavos(String(found.result.total));
        return { T: world.pay(member, { transType: 'TARVO CASH IN', amount }).trackingNumber };
      },
    ),
  },
};

function cashIn(objectId: string, isPaid: boolean): CashIn {
  return {
    isPaid,
    result: {
      objectId,
      user: { firstName: 'RICO', lastName: 'BAUTISTA', mobileNumber: '09215550120' },
      roleType: 'DRIVER',
      amount: 1500,
      transactionFee: 15,
      channelFee: 10,
      // Tarvo bears the channel's fee, so only the server can tell the total.
      total: 1515,
      transactionNumber: `TVO${objectId.slice(-4)}88`,
    },
  };
}
