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
  { name: 'Cebuana', icon: 'cebuana' },
  { name: 'Forex Velmora Transfer', icon: 'send' },
] as const;

const routes = {
  'Convert to Load Fund': to('ConvertToLoadWallet', { title: 'Convert to Load Fund' }),
  'Credit to Bank': to('CreditToBank', { title: 'Send Money' }),
  'Send to VelmoraPay': to('SendToVelmoraPay', { title: 'Send to VelmoraPay' }),
  'VelmoraPay to Maya': to('VelmoraPayToMaya', { title: 'Send Money' }),
  GCash: to('SendToGCash', { title: 'GCash' }),
  PayMaya: to('SendToPayMaya', { title: 'PayMaya' }),
  'VelmoraPay Padala': to('VevedozidodSenderDetails', { title: 'Send Money' }),
  'Western Union': to('WesternUnion'),
  'Forex Rates': to('ForexRates'),
  'SGD Fund': to('SgdFund'),
  'Qatar Fund': to('QatarFund'),
  'HKD Fund': to('HkdFund'),
  'MYR Fund': to('MyrFund'),
  'Tarvo Cash-In': to('TarvoCashIn'),
  'Vudev Conversion': to('VudevConversion'),
  Cebuana: to('VudevToCebuana'),
  'Forex Velmora Transfer': to('ForexVudev'),
};
