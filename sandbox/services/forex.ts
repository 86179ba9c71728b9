import { checkFlag, type MemberCall } from '../calls';
import { signedWithPair, signedWithPassword } from '../gateway';
import { toCentavos, toPesos } from '../money';
import { Refusal } from '../Refusal';
import type { Service } from '../Service';
import { type Member, walletOf } from '../World';
import { checkCodePassed } from './transactionCodes';

const fundFields = ['session', 'd_regcode', 'amount'] as const;

/** The wallets in foreign currencies: sent from, filled from e-cash, and paid into by clients with cash. */
export const forex: Service = {
  actions: {
    'qrx_funding_service/sgd_fundrequest': signedWithPassword([...fundFields, 'ip'], (call) => {
      checkCodePassed(call.session);
      return { ...fund(call, 'SGD', 'sgd_fund'), AED: balance(call.member, 'AED') };
    }),
    'qrx_funding_service/qatar_fundrequest': signedWithPassword(fundFields, (call) => {
      checkCodePassed(call.session);
      // This wallet's transfers are told without their numbers.
      return { ...fund(call, 'QAR', 'qatar_fund'), TN: 0 };
    }),
    'qrx_funding_service/hkd_fundrequest': signedWithPassword([...fundFields, 'ip'], (call) => {
      checkCodePassed(call.session);
      return fund(call, 'HKD', 'hkd_fund');
    }),
    'qrx_funding_service/myr_fundrequest': signedWithPassword([...fundFields, 'ip'], (call) =>
      fund(call, 'MYR', 'myr_fund'),
    ),

    'qrx_vudev_service/forexecash_currencyrates': signedWithPair(
      ['session', 'amount', 'currency'],
      ({ fields }) => ({
        R: rateOf(fields.currency),
        INFO: feeBands.map(([start_amount, end_amount, service_charge]) => ({
          start_amount,
          end_amount,
          service_charge,
        })),
      }),
    ),
    'qrx_vudev_service/forexecash_rates': signedWithPair(
      ['amount', 'currency', 'sourcetype'],
      ({ fields }) => ({
        sysfee: 5,
        charge: (feeOf(converted(fields)) / rateOf(fields.currency)).toFixed(2),
      }),
    ),
    'qrx_vudev_service/forextransfer_to_vudev_confirm_latest': signedWithPassword(
      ['clientregcode', 'sourcetype', 'amount', 'currency', 'ip'],
      ({ world, member, fields }) => {
        const transfer = { transType: 'FOREX TRANSFER', amount: converted(fields) };
        const receiver = receiverOf({ world, member }, fields.clientregcode);
        const { trackingNumber } = world.pay(member, transfer);
        world.credit(receiver, { ...transfer, trackingNumber });
        return { M: 'Your transfer was sent.', TN: trackingNumber };
      },
    ),

    'qrx_vudev_service/vudev_to_forextrade_new': signedWithPair(
      ['amount', 'currency'],
      ({ world, member, fields }) => {
        const { pesos, bought } = conversion(member, fields);
        world.checkBalance(member, pesos, 0);
        return {
          M: 'You have enough balance for this conversion.',
          C: fields.currency,
          R: rateOf(fields.currency),
          EC: toPesos(member.wallets[0].balance - pesos),
          FA: toPesos(walletOf(member, fields.currency).balance + bought),
        };
      },
    ),
    'qrx_vudev_service/vudev_to_forextrade_confirm_new': signedWithPassword(
      ['amount', 'currency', 'ip'],
      ({ world, member, fields }) => {
        const { pesos, bought } = conversion(member, fields);
        const { trackingNumber } = world.pay(member, { transType: 'VUDEV CONVERSION', amount: pesos });
        walletOf(member, fields.currency).balance += bought;
        return { M: `Your ${fields.currency} wallet was filled.`, TN: trackingNumber };
      },
    ),
  },
};

/** Sends from the member's wallet to the other member's of the same currency. */
function fund(call: MemberCall<'d_regcode' | 'amount'>, currency: string, flag: string) {
  const { world, member, fields } = call;
  checkFlag(member, flag);
  const receiver = receiverOf(call, fields.d_regcode);
  const order = { transType: `${currency} FUND`, amount: toCentavos(fields.amount), wallet: currency };
  const { trackingNumber } = world.pay(member, order);
  world.credit(receiver, { ...order, trackingNumber });
  const M = `You sent ${currency} ${toPesos(order.amount).toFixed(2)} to ${receiver.regcode}.`;
  return { M, TN: trackingNumber, [currency]: balance(member, currency) };
}

const balance = (member: Member, currency: string) => toPesos(walletOf(member, currency).balance);

function receiverOf({ world, member }: Pick<MemberCall, 'world' | 'member'>, regcode: string) {
  const receiver = world.member(regcode.trim().toUpperCase());
  if (receiver === member) throw new Refusal('You cannot send money to yourself');
  return receiver;
}

/** Pesos for one unit. They stand still, so that a quote can be checked against what was sent. */
const rates = new Map([
  ['SGD', 43.6],
  ['AED', 15.7],
  ['QAR', 15.8],
  ['HKD', 7.4],
  ['MYR', 13.1],
]);

function rateOf(currency: string) {
  const rate = rates.get(currency);
  if (!rate) throw new Refusal('Unknown currency');
  return rate;
}

/** Pesos: from, to, fee. */
const feeBands = [
  [1, 5_000, 50],
  [5_000.01, 20_000, 120],
  [20_000.01, 100_000, 250],
] as const;

function feeOf(centavos: number) {
  const band = feeBands.find(([, most]) => centavos <= most * 100);
  if (!band) throw new Refusal('The amount is too large');
  return band[2];
}

const converted = ({ amount, currency }: { amount: string; currency: string }) =>
  Math.round(toCentavos(amount) * rateOf(currency));

function conversion(member: Member, { amount, currency }: { amount: string; currency: string }) {
  checkFlag(member, 'vudev_conversion');
  const pesos = toCentavos(amount);
  return { pesos, bought: Math.round(pesos / rateOf(currency)) };
}
