import { SendMoneyIcon } from '../../../../components/icons';
import { SheetScreen } from '../../../../components/SheetScreen';
import { ServiceGrid } from '../../../../flows/services/ServiceGrid';
import { to } from '../../routes';

/** Leads to the send through Cebuana, and to what can be done about one afterwards. */
export default function CebuanaMenu() {
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid services={services} icon={SendMoneyIcon} routes={routes} />
    </SheetScreen>
  );
}

const services = [
  { name: 'Cebuana Send' },
  { name: 'Check Reference' },
  { name: 'Amendment' },
  { name: 'Cancellation' },
  { name: 'Cebuana Refund' },
] as const;

const routes = {
  'Cebuana Send': to('CebuanaClientList'),
  'Check Reference': to('CebuanaCheckReference'),
  Amendment: undefined,
  Cancellation: to('CebuanaCancellation'),
  'Cebuana Refund': to('CebuanaRefund'),
};
