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
  { name: 'Network Income', icon: 'networkincome', route: to('NetworkIncome') },
  { name: 'My Direct Referrals', icon: 'directreferrals', route: to('NetworkReferrals', { type: 0 }) },
  { name: 'My Indirect Referrals', icon: 'indirectreferrals', route: to('NetworkReferrals', { type: 1 }) },
] as const;

const routes = {
  'My Points': to('MyPoints', { title: 'My Points' }),
  'MLM Income': to('MLMIncome', { title: 'MLM Income' }),
};
