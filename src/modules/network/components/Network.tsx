import { SheetScreen } from '../../../components/SheetScreen';
import { NetworkMenu } from '../../../flows/services/catalogue';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { to } from '../routes';

/** The menu of the network services that the member may use. */
export default function Network() {
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid
        services={NetworkMenu}
        routes={{
          'My Points': to('MyPoints', { title: 'My Points' }),
          'MLM Income': to('MLMIncome', { title: 'MLM Income' }),
          'My Direct Referrals': to('NetworkReferrals', { type: 0 }),
          'My Indirect Referrals': to('NetworkReferrals', { type: 1 }),
        }}
        refused="leftOut"
      />
    </SheetScreen>
  );
}
