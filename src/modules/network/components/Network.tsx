import { ImgResource } from '../../../components/ImgResource';
import { NetworkIcon } from '../../../components/icons';
import { SheetScreen } from '../../../components/SheetScreen';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import type { Route } from '../../../navigation/routes';
import { Network as catalogued } from '../../home/catalogue';

/** The menu of the network services that the member may use. */
export default function Network() {
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid services={services} icon={NetworkIcon} routes={routes} refused="leftOut" />
    </SheetScreen>
  );
}

const services = [
  ...catalogued.map(({ name, icon }) => ({ name, picture: ImgResource.get(icon) })),
  // The catalogue doesn't offer these.
  { name: 'Network Income' },
  { name: 'My Direct Referrals' },
  { name: 'My Indirect Referrals' },
] as const;

const routes = {
  'My Points': ['MyPoints', { title: 'My Points' }],
  'MLM Income': ['MLMIncome', { title: 'MLM Income' }],
  Genealogy: ['Genealogy'],
  'Quota Report': ['QuotaReport'],
  'Network Income': ['NetworkIncome', { title: 'Network Income' }],
  'My Direct Referrals': ['NetworkReferrals', { type: 0 }],
  'My Indirect Referrals': ['NetworkReferrals', { type: 1 }],
} satisfies Record<string, Route>;
