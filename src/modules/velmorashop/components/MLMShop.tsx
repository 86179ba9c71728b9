import { useEffect, useEffectEvent } from 'react';

import { VelmoraShopIcon } from '../../../components/icons';
import { ServiceGrid } from '../../../components/ServiceGrid';
import { SheetScreen } from '../../../components/SheetScreen';
import { useStore } from '../../../store/store';
import { useActions } from '../requests';

const services = [{ name: 'Shop' }, { name: 'Transaction Reports' }, { name: 'Inventory Reports' }];

export default function MLMShop() {
  const { REGCODE = '', SYSTEM_KEY_TOKEN } = useStore(({ login }) => login.session);
  const { FetchProductList, resetError } = useActions();

  // The products are on their way before the member opens the shop.
  const open = useEffectEvent(() => {
    resetError();
    FetchProductList({ regcode: REGCODE, session: SYSTEM_KEY_TOKEN?.token ?? '' });
  });
  useEffect(() => open(), []);

  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid
        services={services}
        icon={VelmoraShopIcon}
        routes={{ Shop: ['Shop', { title: 'Shop' }] }}
        columns={3}
      />
    </SheetScreen>
  );
}
