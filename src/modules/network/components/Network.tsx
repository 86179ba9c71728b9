import { SheetScreen } from '../../../components/SheetScreen';
import { Network as catalogued } from '../../../flows/services/catalogue';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { to } from '../routes';

/** The menu of the network services that the member may use. */
export default function Network() {
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid services={services} routes={routes} refused="leftOut" />
    </SheetScreen>
  );
}

const services = [
  ...catalogued,
  // The catalogue doesn't offer these.
  { name: 'Network Income', icon: 'networkincome' },
  { name: 'My Direct Referrals', icon: 'directreferrals' },
  { name: 'My Indirect Referrals', icon: 'indirectreferrals' },
] as const;

const routes = {
  'My Points': to('MyPoints', { title: 'My Points' }),
  'MLM Income': to('MLMIncome', { title: 'MLM Income' }),
  Genealogy: to('Genealogy'),
  'Quota Report': to('QuotaReport'),
  'Network Income': to('NetworkIncome', { title: 'Network Income' }),
  'My Direct Referrals': to('NetworkReferrals', { type: 0 }),
  'My Indirect Referrals': to('NetworkReferrals', { type: 1 }),
};
