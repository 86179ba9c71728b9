import { SheetScreen } from '../../../components/SheetScreen';
import { RemittanceMenu } from '../../../flows/services/catalogue';
import { RemittanceIcon } from '../../../flows/services/icons';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';

/** The menu of the payouts that the member may make. */
export default function Remittance() {
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid services={RemittanceMenu} icon={RemittanceIcon} refused="leftOut" />
    </SheetScreen>
  );
}
