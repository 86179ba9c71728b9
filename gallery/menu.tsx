import { useState } from 'react';

import { Buyload, entriesOf, SendMoney } from '../src/flows/services/catalogue';
import { BuyLoadIcon, ServiceIcon, VelmoraShopIcon } from '../src/flows/services/icons';
import { ServiceGrid } from '../src/flows/services/ServiceGrid';
import { SheetScreen } from '../src/components/SheetScreen';
import { Specimen } from './Specimen';

export function MenuPage() {
  const [chosen, setChosen] = useState('Shop');
  return (
    <SheetScreen heading="Services Offered" contentStyle={{ gap: 20 }}>
      <Specimen title="refused services left out">
        <ServiceGrid services={SendMoney} refused="leftOut" />
      </Specimen>
      <Specimen title="refused services answer with a notice">
        <ServiceGrid services={Buyload} icon={BuyLoadIcon} refused="notice" />
      </Specimen>
      <Specimen title="with badges">
        <ServiceGrid
          services={entriesOf('Hotel', 'Domestic', 'International', 'AirBNB', 'Package Tours', 'Members')}
          icon={ServiceIcon}
          hasBadges
        />
      </Specimen>
      <Specimen title="three columns, chosen instead of opened, and one counted">
        <ServiceGrid
          services={shop}
          icon={VelmoraShopIcon}
          columns={3}
          chosen={chosen}
          onChoose={setChosen}
        />
      </Specimen>
    </SheetScreen>
  );
}

const shop = [
  { name: 'Shop' },
  { name: 'Transaction Reports', mark: 'receipt-long' },
  { name: 'Inventory Reports', mark: 'inventory-2', count: 12 },
] as const;
