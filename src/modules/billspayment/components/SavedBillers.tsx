import { ImgResource } from '../../../components/ImgResource';
import { ServiceGrid, type Service } from '../../../flows/services/ServiceGrid';
import { sentenceCase } from '../../../sentenceCase';
import type { SavedBiller } from '../bill';
import { logoOf } from '../logo';
import { to } from '../routes';

/** Billers that are paid again without typing, and the way to another one. */
export function SavedBillers({ billers, most }: { billers: readonly SavedBiller[]; most?: number }) {
  const tiles = billers.slice(0, most).map((biller) => {
    const isAlone = billers.every((other) => other === biller || other.billerCode !== biller.billerCode);
    return tileOf(biller, isAlone ? '' : `…${numberOf(biller).slice(-4)} `);
  });
  return <ServiceGrid services={[...tiles, addBiller]} />;
}

/** What tells two customers of one company apart: the longest number that was entered. */
const numberOf = ({ entries: { amount: _, ...entries } }: SavedBiller) =>
  Object.values(entries)
    .map((entry) => String(entry).replace(/\D/g, ''))
    .reduce((longest, number) => (number.length > longest.length ? number : longest), '');

const tileOf = (biller: SavedBiller, start: string): Service => ({
  name: start + sentenceCase(biller.billerDesc ?? ''),
  ...logoOf(biller),
  route: to('InputDetails', { title: 'Bills Payment', biller, entries: biller.entries }),
});

const addBiller: Service = {
  name: 'Add Biller',
  picture: ImgResource.get('addbill'),
  hasBadge: true,
  route: to('BillerList', { title: 'Bills Payment • Add Biller', isForSave: true }),
};
