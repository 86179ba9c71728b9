import { VelmoraShopIcon } from '../../../components/icons';
import { SheetScreen } from '../../../components/SheetScreen';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { useActions } from '../requests';
import { to } from '../routes';

const services = [{ name: 'Shop' }, { name: 'Transaction Reports' }, { name: 'Inventory Reports' }] as const;

export default function MLMShop() {
  const { FetchProductList, resetError } = useActions();

  // The products are on their way before the member opens the shop.
  useOnOpen(() => {
    resetError();
    FetchProductList();
  });

  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid
        services={services}
        icon={VelmoraShopIcon}
        routes={{
          Shop: to('Shop', { title: 'Shop' }),
          'Transaction Reports': undefined,
          'Inventory Reports': undefined,
        }}
        columns={3}
      />
    </SheetScreen>
  );
}
