import { BuyLoadIcon } from '../../../components/icons';
import { SheetScreen } from '../../../components/SheetScreen';
import { Buyload as services } from '../../../flows/services/catalogue';
import { ServiceSections } from '../../../flows/services/ServiceSections';
import { to } from '../routes';

/** The menu of the airtime that the member may sell. */
export default function Buyloads() {
  return (
    <SheetScreen>
      <ServiceSections services={services} icon={BuyLoadIcon} routes={routes} refused="leftOut" />
    </SheetScreen>
  );
}

const routes = {
  'Regular Load': to('Regular'),
  Special: to('Special'),
  Prepaid: to('Prepaid'),
  Etisalat: to('Etisalat'),
  UAE: to('UAE'),
  QATAR: to('QATAR'),
  SGD: to('SGD'),
  HKD: to('HKD'),
  'International/UAE': to('Ding'),
};
