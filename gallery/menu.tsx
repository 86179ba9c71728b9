import { useState } from 'react';

import { BuyLoadIcon, SendMoneyIcon, ServiceIcon, VelmoraShopIcon } from '../src/components/icons';
import { ServiceGrid } from '../src/flows/services/ServiceGrid';
import { SheetScreen } from '../src/components/SheetScreen';
import { Specimen } from './Specimen';

const named = <Name extends string>(...names: Name[]) => names.map((name) => ({ name }));

export function MenuPage() {
  const [chosen, setChosen] = useState('Shop');
  return (
    <SheetScreen heading="Services Offered" contentStyle={{ gap: 20 }}>
      <Specimen title="refused services left out">
        <ServiceGrid
          services={named(
            'Convert to Load Fund',
            'Credit to Bank',
            'Send to VelmoraPay',
            'GCash',
            'PayMaya',
            'VelmoraPay Padala',
            'Forex Rates',
            'Tarvo Cash-In',
          )}
          icon={SendMoneyIcon}
          refused="leftOut"
        />
      </Specimen>
      <Specimen title="refused services answer with a notice">
        <ServiceGrid
          services={named('Regular Load', 'Special', 'Prepaid', 'International/UAE')}
          icon={BuyLoadIcon}
          refused="notice"
        />
      </Specimen>
      <Specimen title="with badges">
        <ServiceGrid
          services={named('Hotel', 'Domestic', 'International', 'AirBNB', 'Package Tours', 'Members')}
          icon={ServiceIcon}
          hasBadges
        />
      </Specimen>
      <Specimen title="three columns, chosen instead of opened, and one counted">
        <ServiceGrid
          services={[...named('Shop', 'Transaction Reports'), { name: 'Inventory Reports', count: 12 }]}
          icon={VelmoraShopIcon}
          columns={3}
          chosen={chosen}
          onChoose={setChosen}
        />
      </Specimen>
    </SheetScreen>
  );
}
