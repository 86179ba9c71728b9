import type { payouts } from '../../../access';
import { RemittanceIcon } from '../../../components/icons';
import { SheetScreen } from '../../../components/SheetScreen';
import { Remittance as catalogued } from '../../../flows/services/catalogue';
import { ServiceGrid, type Service } from '../../../flows/services/ServiceGrid';
import { to } from '../routes';

/** The menu of the payouts that the member may make. */
export default function Remittance() {
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid services={services} icon={RemittanceIcon} refused="leftOut" />
    </SheetScreen>
  );
}

const services: readonly Service<keyof typeof payouts>[] = [
  ...catalogued,
  // The catalogue doesn't offer this one.
  { name: 'Western Union', category: 'Remittance', route: to('WesternUnionPayout') },
];
