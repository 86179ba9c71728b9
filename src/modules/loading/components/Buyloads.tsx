import { BuyLoadIcon } from '../../../components/icons';
import { SheetScreen } from '../../../components/SheetScreen';
import { ServiceSections } from '../../../flows/services/ServiceSections';
import type { Route } from '../../../navigation/routes';
import { Buyload as services } from '../../home/catalogue';

/** The menu of the airtime that the member may sell. */
export default function Buyloads() {
  return (
    <SheetScreen>
      <ServiceSections services={services} icon={BuyLoadIcon} routes={routes} refused="leftOut" />
    </SheetScreen>
  );
}

const routes = {
  'Regular Load': ['Regular'],
  Special: ['Special'],
  Prepaid: ['Prepaid'],
  Etisalat: ['Etisalat'],
  UAE: ['UAE'],
  QATAR: ['QATAR'],
  SGD: ['SGD'],
  HKD: ['HKD'],
  'International/UAE': ['Ding'],
} satisfies Record<string, Route>;
