import type { InferOutput } from 'valibot';

import { amount, carried, fee, id, whole } from '../../../api/answers';
import type { Amount } from '../../../money';

/** Wallets outside the network, by the server's names for them. `number` is the field that has the phone's. */
export const eWallets = {
  GCASH: { name: 'GCash', route: 'SendToGCash', number: 'first_field' },
  PAYMAYA: { name: 'PayMaya', route: 'SendToPayMaya', number: 'second_field' },
} as const;
export type EWallet = keyof typeof eWallets;

/** All of it goes back with the transfer. */
export const walletCheck = whole({
  trackingNo: id,
  /** the receiver's code */
  regcode: id,
  /** the receiver's name */
  username: carried,
  charge: fee,
  total: amount,
});

/** What the server says of a planned transfer to a member's wallet. */
export interface WalletCheck extends InferOutput<typeof walletCheck> {
  amount: number;
}

/** A transfer to a wallet outside the network as it was typed, with what the server charges for it. */
export interface ChargesQuote {
  service: EWallet;
  first_field: string;
  second_field: string;
  amount: number;
  charge: Amount;
  total: number;
}

/** What the store and the receipts keep of transfers that were made. */
export interface SentCharged extends Omit<ChargesQuote, 'charge'> {
  /** the member who sent it */
  regcode: string;
  trackingno?: string;
}

/** What the phone remembers of it, for the next transfer. */
export type RecentAccount = Pick<SentCharged, 'regcode' | 'first_field' | 'second_field'>;

export interface SentToMember extends Pick<WalletCheck, 'charge' | 'total'> {
  /** the member who sent it */
  regcode: string;
  trackingno: string;
  receiverRegcode: string;
  username: string;
  amount: string;
  balanceAfterSender?: number | string;
}

export interface LoadWalletOrder {
  amount: string;
}

export interface SentToLoadWallet extends LoadWalletOrder {
  trackingno?: string;
}
