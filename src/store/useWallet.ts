import { useStore } from './useStore';
import type { WalletEntry } from './wallets';

/**
 * One of the member's wallets as last told, by its place in the list or by its name. One that the list lacks is empty;
 * without a list, nobody knows what it holds.
 */
export function useWallet(wallet: number | string): WalletEntry {
  const wallets = useStore(({ home }) => home.fund.data);
  const isWanted = ({ name }: WalletEntry, place: number) =>
    wallet === (typeof wallet === 'number' ? place : name);
  return wallets.find(isWanted) ?? { name: String(wallet), balance: wallets.length > 0 ? 0 : '—' };
}
