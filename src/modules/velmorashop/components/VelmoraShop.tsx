import { SheetScreen } from '../../../components/SheetScreen';
import { VelmoraShop as services } from '../../../flows/services/catalogue';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { to } from '../routes';

export default function VelmoraShop() {
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid
        services={services}
        routes={{
          'Buy Codes': undefined,
          Account: undefined,
          'MLM Product Selling': to('MLMShop', { title: 'MLM Product Selling' }),
        }}
        refused="leftOut"
        columns={3}
      />
    </SheetScreen>
  );
}
