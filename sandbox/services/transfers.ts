import type { EWallet } from '../../src/modules/sendmoney/records/transfers';
import { checkFlag, checkTransactionPassword } from '../calls';
import { signedWithPair, signedWithPassword, unsigned } from '../gateway';
import { toCentavos, toPesos } from '../money';
import { Refusal } from '../Refusal';
import { forMember } from '../rest';
import type { Service } from '../Service';
import { type Member, perWorld } from '../World';
import { checkCodePassed } from './transactionCodes';

interface Quote {
  sender: Member;
  receiver: Member;
  amount: number;
}

const walletCharge = 500;
const quotes = perWorld(() => new Map<string, Quote>());

interface Terms {
  flag: string;
  charge: number;
  least: number;
  most: number;
}

const eWallets = new Map<string, Terms>(
  Object.entries({
    GCASH: { flag: 'gcash_send', charge: 1500, least: 10_000, most: 4_000_000 },
    PAYMAYA: { flag: 'paymaya_send', charge: 1500, least: 10_000, most: 5_000_000 },
  } satisfies Record<EWallet, Terms>),
);

export const transfers: Service = {
  routes: {
    'POST /v2-service/VudevToVudev-create': forMember(
      ['session', 'regcode', 'receiverRegcode', 'amount', 'transPass'],
      ({ world, member, session, fields }) => {
        checkFlag(member, 'vudev_to_vudev');
        checkTransactionPassword(member, fields.transPass);
        const receiver = world.member(fields.receiverRegcode.trim().toUpperCase());
        if (receiver === member) throw new Refusal('You cannot send money to yourself');
        const amount = toCentavos(fields.amount);
        world.checkBalance(member, amount, walletCharge);
        session.hasPassedCode = false;
        const trackingNo = world.nextTrackingNumber();
        quotes(world).set(trackingNo, { sender: member, receiver, amount });
        return {
          trackingNo,
          regcode: receiver.regcode,
          username: `${receiver.firstName} ${receiver.lastName}`,
          charge: toPesos(walletCharge),
          total: toPesos(amount + walletCharge),
        };
      },
    ),
    'POST /v2-service/VudevToVudev-execute': forMember(
      ['transPass', 'session', 'regcode', 'trackingno', 'receiverRegcode', 'amount'],
      ({ world, member, session, fields }) => {
        checkTransactionPassword(member, fields.transPass);
        checkCodePassed(session, true);
        // A repeated request moves the money again, so that nothing here hides an app that repeats itself.
        const quote = quotes(world).get(fields.trackingno);
        if (quote?.sender !== member) throw new Refusal('Transaction not found');
        const { receiver, amount } = quote;
        const isSameAmount = toCentavos(fields.amount.replace(/^PHP |,/g, '')) === amount;
        const isSameReceiver = fields.receiverRegcode === receiver.regcode;
        if (!isSameAmount || !isSameReceiver) throw new Refusal('Transaction not found');
        const transfer = { trackingNumber: fields.trackingno, transType: 'vudev to vudev', amount };
        const { balanceAfter } = world.pay(member, { ...transfer, charge: walletCharge });
        world.credit(receiver, transfer);
        return { message: 'Success', balanceAfterSender: toPesos(balanceAfter) };
      },
    ),
  },
  actions: {
    'qrx_vudev_ecpay/eccash_get_charges': signedWithPair(
      ['ip_address', 'service', 'first_field', 'second_field', 'amount'],
      ({ member, fields }) => ({ R: { charge: toPesos(eWalletFor(member, fields).charge) } }),
    ),
    'qrx_vudev_ecpay/transact_eccash': signedWithPassword(
      ['ip_address', 'service', 'first_field', 'second_field', 'amount', 'total'],
      ({ world, member, session, fields }) => {
        checkCodePassed(session);
        const { charge } = eWalletFor(member, fields);
        const amount = toCentavos(fields.amount);
        if (toCentavos(fields.total) !== amount + charge) throw new Refusal('Invalid total amount');
        return { TN: world.pay(member, { transType: fields.service, amount, charge }).trackingNumber };
      },
    ),
    'qrx_vudev_service/vudev_to_loadfund': signedWithPassword(
      ['session', 'amount'],
      ({ world, member, session, fields }) => {
        checkFlag(member, 'vudev_convert_to_loadfund');
        checkCodePassed(session);
        const amount = toCentavos(fields.amount);
        const { trackingNumber } = world.pay(member, { transType: 'CONVERT TO LOAD FUND', amount });
        member.wallets[1].balance += amount;
        return { TN: trackingNumber };
      },
    ),
    'qrx_vudev_service/get_foreign_exchange_rate': unsigned(['regcode'], () => ({ T_DATA: rates() })),
  },
};

function eWalletFor(member: Member, { service, amount }: { service: string; amount: string }) {
  const eWallet = eWallets.get(service);
  if (!eWallet) throw new Refusal('Unknown service');
  checkFlag(member, eWallet.flag);
  const centavos = toCentavos(amount);
  if (centavos < eWallet.least || centavos > eWallet.most) {
    const show = (limit: number) => `PHP ${toPesos(limit).toLocaleString('en-US')}`;
    throw new Refusal(`Amount should be between ${show(eWallet.least)} and ${show(eWallet.most)}`);
  }
  return eWallet;
}

const usualRates = {
  'SINGAPORE DOLLAR': 43.6,
  'UAE DIRHAM': 15.7,
  'QATARI RIYAL': 15.8,
  'HONGKONG DOLLAR': 7.4,
  'MALAYSIAN RINGGIT': 13.1,
};

/** The rates move a little with every look. */
function rates() {
  const datetime = new Date().toLocaleString('sv-SE', { timeZone: 'Asia/Manila' });
  return Object.entries(usualRates).map(([currency, rate]) => ({
    currency,
    rate: (rate * (0.995 + Math.random() / 100)).toFixed(2),
    datetime,
  }));
}
