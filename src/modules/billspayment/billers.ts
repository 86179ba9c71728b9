import { carried, fee, id, maybe, text, words, type Answered } from '../../api/answers';
import { sentenceCase } from '../../sentenceCase';

/** One company whose bills can be paid. */
export type Biller = Answered<typeof biller>;
export const biller = {
  billerCode: id,
  /** the short name, which also names the logo's file */
  billerName: words,
  /** the name that members see */
  billerDesc: maybe(text),
  billerCategory: maybe(text),
  /** wider than the category */
  billerGroup: maybe(text),
  billerProvider: carried,
  provider: carried,
  /** One that can't be read would make a wrong total: its biller is left out. */
  transFee: fee,
};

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

/** as its form, its summary and its receipt name it */
export const billerTitle = ({ billerDesc, billerName }: Biller) => sentenceCase(billerDesc ?? billerName);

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
