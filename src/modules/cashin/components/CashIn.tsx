import { AppConfig } from '../../../AppConfig';
import { CashInIcon } from '../../../components/icons';
import { SheetScreen } from '../../../components/SheetScreen';
import { CashIn as services } from '../../../flows/services/catalogue';
import { ServiceSections } from '../../../flows/services/ServiceSections';
import { to } from '../routes';

/** The menu of the ways to fill the wallet. */
export default function CashIn() {
  return (
    <SheetScreen>
      <ServiceSections services={services} icon={CashInIcon} routes={routes} refused="leftOut" />
    </SheetScreen>
  );
}

const routes = {
  // Without the merchant's key, no payment can be signed.
  Dragonpay: AppConfig.dragonpay.passKey ? to('Dragonpay') : undefined,
};
