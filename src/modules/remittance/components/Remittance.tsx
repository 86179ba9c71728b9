import { RemittanceIcon } from '../../../components/icons';
import { SheetScreen } from '../../../components/SheetScreen';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import type { Route } from '../../../navigation/routes';
import { Remittance as catalogued } from '../../home/catalogue';

/** The menu of the payouts that the member may make. */
export default function Remittance() {
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid services={services} icon={RemittanceIcon} routes={routes} refused="leftOut" />
    </SheetScreen>
  );
}

// The catalogue doesn't offer this one.
const services = [...catalogued, { name: 'Western Union', category: 'Remittance' }] as const;

const routes = {
  'Velmora Padala': ['VelmoraPayPadalaPayout', { title: 'Remittance' }],
  'Tarvo Cash-Out': ['TarvoCashOut', { title: 'Remittance' }],
  Cebuana: ['Cebuana'],
  IRemit: ['IRemit', { title: 'Remittance' }],
  'Western Union': ['WesternUnionPayout', { title: 'Remittance' }],
} satisfies Record<string, Route>;
