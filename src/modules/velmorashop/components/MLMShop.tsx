import { SheetScreen } from '../../../components/SheetScreen';
import { VelmoraShopIcon } from '../../../flows/services/icons';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { useActions } from '../requests';
import { to } from '../routes';

export default function MLMShop() {
  const { FetchProductList, resetError } = useActions();

  // The products are on their way before the member opens the shop.
  useOnOpen(() => {
    resetError();
    FetchProductList();
  });

  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid services={services} icon={VelmoraShopIcon} columns={3} />
    </SheetScreen>
  );
}

const services = [
  { name: 'Shop', route: to('Shop', { title: 'Shop' }) },
  { name: 'Transaction Reports', mark: 'receipt-long' },
  { name: 'Inventory Reports', mark: 'inventory-2' },
] as const;
