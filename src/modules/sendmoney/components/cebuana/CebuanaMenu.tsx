import { SheetScreen } from '../../../../components/SheetScreen';
import { SendMoneyIcon } from '../../../../flows/services/icons';
import { ServiceGrid } from '../../../../flows/services/ServiceGrid';
import { to } from '../../routes';

/** Leads to the send through Cebuana, and to what can be done about one afterwards. */
export default function CebuanaMenu() {
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid services={services} icon={SendMoneyIcon} />
    </SheetScreen>
  );
}

const services = [
  { name: 'Cebuana Send', mark: 'send', route: to('CebuanaClientList') },
  { name: 'Check Reference', mark: 'search', route: to('CebuanaCheckReference') },
  { name: 'Amendment', mark: 'edit' },
  { name: 'Cancellation', mark: 'close', route: to('CebuanaCancellation') },
  { name: 'Cebuana Refund', mark: 'undo', route: to('CebuanaRefund') },
] as const;
