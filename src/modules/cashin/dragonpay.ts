import { sha1 } from 'js-sha1';

import type { Id } from '../../api/answers';

/** Who asks for the payment. The pass key never travels: it proves the merchant inside the digest. */
export interface Merchant {
  /** the address of the payment page */
  url: string;
  merchant: string;
  passKey: string;
}

export interface Payment {
  txnid: Id;
  /** with two decimals */
  amount: string;
  email: string;
}

const currency = 'PHP';
const description = 'PAYMENT';

export function digestOf({ txnid, amount, email }: Payment, { merchant, passKey }: Merchant): string {
  return sha1([merchant, txnid, amount, currency, description, email, passKey].join(':'));
}

/** The page on which the member pays, which accepts what the digest covers and nothing else. */
export function paymentPage(payment: Payment, merchant: Merchant): string {
  const query = {
    merchantid: merchant.merchant,
    txnid: payment.txnid,
    amount: payment.amount,
    ccy: currency,
    description,
    email: payment.email,
    digest: digestOf(payment, merchant),
  };
  const parts = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `${merchant.url}?${parts.join('&')}`;
}
