import { AppConfig } from '../../../api/AppConfig';
import { CashInIcon } from '../../../components/icons';
import { SheetScreen } from '../../../components/SheetScreen';
import { ServiceSections } from '../../../flows/services/ServiceSections';
import type { Route } from '../../../navigation/routes';
import { CashIn as services } from '../../home/catalogue';

/** The menu of the ways to fill the wallet. */
export default function CashIn() {
  return (
    <SheetScreen>
      <ServiceSections services={services} icon={CashInIcon} routes={routes} refused="leftOut" />
    </SheetScreen>
  );
}

const routes = {
  'Credit/Debit Card': ['CashinCards'],
  'Online Banking': ['BankTransfer'],
  // Without the merchant's key, no payment can be signed.
  Dragonpay: AppConfig.dragonpay.passKey ? ['Dragonpay'] : undefined,
} satisfies Record<string, Route | undefined>;
