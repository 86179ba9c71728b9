import { path } from '../../api/path';
import { AppConfig } from '../../AppConfig';
import { PayBillsIcon } from '../../components/icons';
import type { Mark } from '../../components/TileMark';
import { categoryOf, type Biller } from './billers';

/** A biller's logo, and its category's picture for where there is none. */
export function logoOf(biller: Biller) {
  const file = path`/src/files/bills/${biller.billerName.trim()}.png`;
  return { picture: { uri: AppConfig.urlv2 + file }, standIn: categoryPicture(categoryOf(biller)) };
}

export const categoryPicture = (category: string) => PayBillsIcon(category.toLowerCase());

/** Tells categories with one picture apart. */
export const categoryMarks: Record<string, Mark> = {
  Banks: 'account-balance',
  'Payment gateway': 'public',
  'Financial services': 'trending-up',
};
