import { SheetScreen } from '../../../components/SheetScreen';
import { Domestic as services } from '../../../flows/services/catalogue';
import { DomesticIcon } from '../../../flows/services/icons';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';

/** The menu of what an agent does with domestic flights. */
export default function Domestic() {
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid services={services} icon={DomesticIcon} refused="leftOut" />
    </SheetScreen>
  );
}
