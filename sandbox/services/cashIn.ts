import { createHash } from 'node:crypto';

import { type Call, checkFlag, checkTransactionPassword } from '../calls';
import { signedWithPair, signedWithPassword } from '../gateway';
import { toCentavos } from '../money';
import { page } from '../page';
import { Refusal } from '../Refusal';
import { open } from '../rest';
import type { Service } from '../Service';
import { type Member, perWorld } from '../World';
import { checkCodePassed } from './transactionCodes';
import { checkUploaded } from './uploads';

interface Order {
  member: Member;
  /** of the payment that the member has announced and not made yet */
  digest?: string;
}

const slipCheckTime = 2000;
const orders = perWorld(() => new Map<string, Order>());

// Who a build without a merchant of its own claims to be.
const merchantid = 'SLVN';
const passKey = 'sandboxPassKey1';

const payment = ['merchantid', 'txnid', 'amount', 'ccy', 'description', 'email'] as const;
type Payment = Record<(typeof payment)[number], string>;

export const cashIn: Service = {
  actions: {
    'qrx_funding_service/fund_request': signedWithPassword(
      [
        'session',
        'mobileno',
        'fundtype',
        'deposittype',
        'institution',
        'amount',
        'refno',
        'branchname',
        'datetime',
        'image_URL',
        'sftp_dir',
      ],
      ({ world, member, session, fields }) => {
        checkFlag(member, 'fund_request');
        checkCodePassed(session);
        checkUploaded(world, fields.sftp_dir);
        const trackingNumber = world.nextTrackingNumber();
        const deposit = { trackingNumber, transType: 'FUND REQUEST', amount: toCentavos(fields.amount) };
        world.countMove(member, deposit);
        // Somebody looks at the slip first.
        setTimeout(() => world.credit(member, deposit), slipCheckTime).unref();
        return { S: 2, TN: trackingNumber };
      },
    ),
    'qrx_funding_service/generate_tracking_online_reload_DP': signedWithPair(
      ['ip', 'ip_address'],
      ({ world, member }) => {
        const trackingNumber = world.nextTrackingNumber();
        orders(world).set(trackingNumber, { member });
        return { TN: trackingNumber };
      },
    ),
    'qrx_funding_service/fundrequestdp': signedWithPair(
      ['ccy', 'digest', 'txnid', 'email', 'amount', 'transpass', 'ip', 'ip_address'],
      ({ world, member, fields }) => {
        checkTransactionPassword(member, fields.transpass);
        const order = orders(world).get(fields.txnid);
        if (order?.member !== member) throw new Refusal('Transaction not found');
        if (fields.digest !== digestOf({ ...fields, merchantid, description: 'PAYMENT' })) {
          throw new Refusal('INVALID DIGEST');
        }
        order.digest = fields.digest;
        return {};
      },
    ),
  },
  routes: {
    'GET /Pay.aspx': open([...payment, 'digest'], (call) => {
      announced(call);
      const { amount, ccy, txnid } = call.fields;
      const total = `${ccy} ${amount}`;
      return page('Dragonpay', `<p>${txnid}</p><form method="post"><button>Pay ${total}</button></form>`);
    }),
    'POST /Pay.aspx': open([...payment, 'digest'], (call) => {
      const order = announced(call);
      const { amount, txnid } = call.fields;
      delete order.digest;
      const topUp = { trackingNumber: txnid, transType: 'DRAGONPAY', amount: toCentavos(amount) };
      call.world.credit(order.member, topUp);
      return page('Payment received', '<p>Go back to Solvano to see your new balance.</p>');
    }),
  },
};

/** The order that the page was opened for, if nothing in its address was changed on the way. */
function announced({ world, fields }: Call<keyof Payment | 'digest'>): Order {
  const order = orders(world).get(fields.txnid);
  if (!order?.digest || order.digest !== fields.digest || fields.digest !== digestOf(fields)) {
    throw new Refusal('Invalid payment');
  }
  return order;
}

function digestOf(fields: Payment): string {
  const { txnid, amount, ccy, description, email } = fields;
  const text = [fields.merchantid, txnid, amount, ccy, description, email, passKey].join(':');
  return createHash('sha1').update(text).digest('hex');
}
