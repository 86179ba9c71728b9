import { SheetScreen } from '../../../components/SheetScreen';
import { Buyload as services } from '../../../flows/services/catalogue';
import { BuyLoadIcon } from '../../../flows/services/icons';
import { ServiceSections } from '../../../flows/services/ServiceSections';

/** The menu of the airtime that the member may sell. */
export default function Buyloads() {
  return (
    <SheetScreen>
      <ServiceSections services={services} icon={BuyLoadIcon} refused="leftOut" />
    </SheetScreen>
  );
}
