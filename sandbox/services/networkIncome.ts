import type { MemberCall } from '../calls';
import { daysAgo } from '../days';
import { signedWithPassword, unsigned } from '../gateway';
import { pesoText, toCentavos, toPesos } from '../money';
import { Refusal } from '../Refusal';
import type { Service } from '../Service';
import { type World, perWorld } from '../World';

/** What members earn from the network, and turn into money. */
export const networkIncome: Service = {
  actions: {
    'qrx_network_service/network_income': unsigned(['regcode'], ({ world, fields }) => {
      const { network: earned, gc } = incomeOf(world, fields.regcode);
      const [wallet] = world.member(fields.regcode).wallets;
      return {
        availablebalance: pesoText(earned),
        cPoints: pesoText(wallet.balance),
        availablegc: pesoText(gc),
      };
    }),
    'qrx_network_service/network_MLM_income': unsigned(['regcode'], ({ world, fields }) => {
      const { mlm } = incomeOf(world, fields.regcode);
      return { avalaible_MLM_fund: toPesos(mlm), current_MLM_fund: pesoText(mlm) };
    }),
    'qrx_network_service/network_income_convert': signedWithPassword(
      ['amount', 'payout_type', 'claimant'],
      convert,
    ),
    'qrx_network_service/payout_history': unsigned(['regcode'], ({ world, fields }) => ({
      payouthistory: incomeOf(world, fields.regcode).payouts.map(payoutRecord),
    })),
  },
};

/** Network income becomes e-cash, less its fees; for MLM income a cheque is written. */
function convert({ world, member, fields }: MemberCall<'amount' | 'payout_type'>) {
  const isCash = fields.payout_type === '1';
  if (!isCash && fields.payout_type !== '3') throw new Refusal('This income cannot be converted');
  const source = isCash ? 'network' : 'mlm';
  const amount = toCentavos(fields.amount);
  if (amount < 10_000) throw new Refusal('You have entered less than 100');
  const income = incomeOf(world, member.regcode);
  if (amount > income[source]) throw new Refusal('Insufficient balance');

  income[source] -= amount;
  const converted = isCash ? Math.round(amount * 0.9) - 2_500 : amount;
  const trackingNumber = world.nextTrackingNumber();
  const move = { trackingNumber, transType: 'NETWORK INCOME', amount: converted };
  if (isCash) world.credit(member, move);
  world.countMove(member, move);
  income.payouts.unshift({
    amount,
    converted,
    left: income[source],
    paidOut: isCash ? converted : 0,
    wallet: member.wallets[0].balance,
    date: daysAgo(0),
  });
  return { M: `You have successfully converted PHP ${pesoText(amount)}.` };
}

interface Payout {
  amount: number;
  converted: number;
  /** of the income */
  left: number;
  /** into the wallet, and what that held then */
  paidOut: number;
  wallet: number;
  date: string;
}

/** It travels under the names of the weekly income. */
function payoutRecord({ amount, converted, left, paidOut, wallet, date }: Payout) {
  const [day, time] = date.split(' ');
  return {
    remarks: pesoText(amount),
    waitingRight: pesoText(converted),
    waitingLeft: pesoText(left + amount),
    currentRight: pesoText(left),
    currentLeft: pesoText(wallet - paidOut),
    currentPairing: pesoText(wallet),
    currentDirect: day,
    currentIndirect: time,
    directIncome: pesoText(amount),
  };
}

interface Income {
  network: number;
  gc: number;
  mlm: number;
  /** newest first */
  payouts: Payout[];
}

const incomes = perWorld(() => new Map<string, Income>());

function incomeOf(world: World, regcode: string): Income {
  const wallet = world.member(regcode).wallets[0].balance;
  const past = { amount: 200_000, converted: 177_500, paidOut: 177_500, left: 845_050, wallet };
  const income = incomes(world).get(regcode) ?? {
    network: 845_050,
    gc: 120_000,
    mlm: 312_025,
    payouts: [{ ...past, date: daysAgo(12) }],
  };
  incomes(world).set(regcode, income);
  return income;
}
