import { ImgResource } from '../../../components/ImgResource';
import { ServiceGrid, type Service } from '../../../flows/services/ServiceGrid';
import { sentenceCase } from '../../../sentenceCase';
import type { SavedBiller } from '../bill';
import { logoOf } from '../logo';
import { to } from '../routes';

/** Billers that are paid again without typing, and the way to another one. */
export function SavedBillers({ billers }: { billers: readonly SavedBiller[] }) {
  return <ServiceGrid services={[...billers.map(tileOf), addBiller]} />;
}

const tileOf = (biller: SavedBiller): Service => ({
  name: sentenceCase(biller.billerDesc ?? ''),
  ...logoOf(biller),
  route: to('InputDetails', { title: 'Bills Payment', biller, entries: biller.entries }),
});

const addBiller: Service = {
  name: 'Add Biller',
  picture: ImgResource.get('addbill'),
  hasBadge: true,
  route: to('BillerList', { title: 'Bills Payment • Add Biller', isForSave: true }),
};
