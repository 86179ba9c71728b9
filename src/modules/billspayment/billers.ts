import type { Amount } from '../../money';
import { sentenceCase } from '../../sentenceCase';

/** One company whose bills can be paid. */
export interface Biller {
  billerCode: string;
  /** the short name, which also names the logo's file */
  billerName: string;
  /** the name that members see */
  billerDesc?: string;
  billerCategory?: string;
  /** wider than the category */
  billerGroup?: string;
  billerProvider?: string;
  provider?: string;
  transFee?: Amount;
}

/** The billers of one category. */
export interface BillerGroup {
  /** the title; more than one key may have the same */
  category: string;
  /** the category as the server names it */
  key: string;
  billers: Biller[];
  count: number;
}

/** Groups the catalogue by category. New categories come first, until they are given a place here. */
export function groupBillers(billers: readonly Biller[]): BillerGroup[] {
  const keys = new Set(billers.map(categoryKey));
  const groups = Array.from(keys, (key) => {
    const rows = billers.filter((biller) => categoryKey(biller) === key);
    return { category: titleOf(key), key, billers: rows, count: rows.length };
  });
  return groups.sort((one, other) => order.indexOf(one.category) - order.indexOf(other.category));
}

export const categoryOf = (biller: Biller) => titleOf(categoryKey(biller));

const categoryKey = ({ billerCategory }: Biller) => billerCategory || 'others';
const titleOf = (key: string) => sentenceCase(key.replaceAll('_', ' '));

const order = [
  'Electric',
  'Water',
  'Telecom',
  'Airline',
  'Banks',
  'Credit cards',
  'Payment gateway',
  'Top up',
  'Real estate',
  'Financial services',
  'Cable tv internet',
  'Insurance',
  'Charity',
  'Memorial',
  'Government',
  'Schools',
  'Transportation',
  'Others',
];
