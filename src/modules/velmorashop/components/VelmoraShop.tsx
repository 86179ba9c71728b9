import { ImgResource } from '../../../components/ImgResource';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { SheetScreen } from '../../../components/SheetScreen';
import { VelmoraShop as services } from '../../home/catalogue';

export default function VelmoraShop() {
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid
        services={services.map((service) => ({ ...service, picture: ImgResource.get(service.icon) }))}
        routes={{
          'Buy Codes': undefined,
          Account: undefined,
          'MLM Product Selling': ['MLMShop', { title: 'MLM Product Selling' }],
        }}
        refused="leftOut"
        columns={3}
      />
    </SheetScreen>
  );
}
