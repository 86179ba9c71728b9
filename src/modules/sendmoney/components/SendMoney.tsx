import { SheetScreen } from '../../../components/SheetScreen';
import { SendMoney as catalogued } from '../../../flows/services/catalogue';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { useParams } from '../../../navigation/useParams';
import { type SendMoneyRoutes, to } from '../routes';
import { MenuNotice } from './MenuNotice';

/** The menu of the sending services that the member may use. */
export default function SendMoney() {
  const { notice } = useParams<SendMoneyRoutes['SendMoney']>();
  return (
    <>
      <SheetScreen heading="Services Offered">
        <ServiceGrid services={services} routes={routes} refused="leftOut" />
      </SheetScreen>
      <MenuNotice notice={notice} />
    </>
  );
}

// The catalogue doesn't offer the last two.
const services = [
  ...catalogued,
  { name: 'Cebuana', icon: 'cebuana', route: to('VudevToCebuana') },
  { name: 'Forex Velmora Transfer', icon: 'send', route: to('ForexVudev') },
] as const;

const routes = {
  'Send to VelmoraPay': to('SendToVelmoraPay', { title: 'Send to VelmoraPay' }),
  'VelmoraPay Padala': to('VevedozidodSenderDetails', { title: 'Send Money' }),
};
