import { keysOf } from './keysOf';

/**
 * The foreign currencies of members' wallets: the wallet's `place` in the server's list, the `words` by which it names the
 * currency in Reports, and whether "Vudev Conversion" gives it and "Forex Velmora Transfer" takes it.
 */
export const currencies = {
  SGD: { place: 2, words: /\b(SGD|SINGAPORE)\b/i, isGiven: true, isTaken: false },
  AED: { place: 3, words: /\b(AED|UAE|ETISALAT)\b/i, isGiven: true, isTaken: true },
  QAR: { place: 4, words: /\b(QAR|QATAR)\b/i, isGiven: true, isTaken: false },
  HKD: { place: 5, words: /\b(HKD|HONG KONG)\b/i, isGiven: true, isTaken: true },
  MYR: { place: 7, words: /\b(MYR|MALAYSIA)\b/i, isGiven: false, isTaken: true },
};

export type Currency = keyof typeof currencies;

export const currencyCodes = keysOf(currencies);
