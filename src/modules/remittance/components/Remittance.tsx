import { RemittanceIcon } from '../../../components/icons';
import { SheetScreen } from '../../../components/SheetScreen';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import type { Route } from '../../../navigation/routes';
import { Remittance as services } from '../../home/catalogue';

/** The menu of the payouts that the member may make. */
export default function Remittance() {
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid services={services} icon={RemittanceIcon} routes={routes} refused="leftOut" />
    </SheetScreen>
  );
}

const routes: Record<string, Route> = {
  'Velmora Padala': ['VelmoraPayPadalaPayout', { title: 'Remittance' }],
  'Tarvo Cash-Out': ['TarvoCashOut', { title: 'Remittance' }],
  Cebuana: ['Cebuana'],
  IRemit: ['IRemit', { title: 'Remittance' }],
};
