import { AppConfig } from '../../../AppConfig';
import { SheetScreen } from '../../../components/SheetScreen';
import { CashIn as services } from '../../../flows/services/catalogue';
import { CashInIcon } from '../../../flows/services/icons';
import { ServiceSections } from '../../../flows/services/ServiceSections';
import { to } from '../routes';

/** The menu of the ways to fill the wallet. */
export default function CashIn() {
  return (
    <SheetScreen>
      <ServiceSections
        services={services}
        icon={CashInIcon}
        // Without the merchant's key, no payment can be signed.
        routes={{ Dragonpay: AppConfig.dragonpay.passKey ? to('Dragonpay') : undefined }}
        refused="leftOut"
      />
    </SheetScreen>
  );
}
