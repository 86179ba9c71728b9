import { SendMoneyIcon } from '../../../components/icons';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { SheetScreen } from '../../../components/SheetScreen';
import { SendMoney as catalogued } from '../../home/catalogue';
import type { Route } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import type { SendMoneyRoutes } from '../routes';
import { MenuNotice } from './MenuNotice';

/** The menu of the sending services that the member may use. */
export default function SendMoney() {
  const { notice } = useParams<SendMoneyRoutes['SendMoney']>();
  return (
    <>
      <SheetScreen heading="Services Offered">
        <ServiceGrid services={services} icon={SendMoneyIcon} routes={routes} refused="leftOut" />
      </SheetScreen>
      <MenuNotice notice={notice} />
    </>
  );
}

// The catalogue doesn't offer the last two.
const services = [...catalogued, { name: 'Cebuana' }, { name: 'Forex Velmora Transfer' }] as const;

const routes = {
  'Convert to Load Fund': ['ConvertToLoadWallet', { title: 'Convert to Load Fund' }],
  'Credit to Bank': ['CreditToBank', { title: 'Send Money' }],
  'Send to VelmoraPay': ['SendToVelmoraPay', { title: 'Send to VelmoraPay' }],
  'VelmoraPay to Maya': ['VelmoraPayToMaya', { title: 'Send Money' }],
  GCash: ['SendToGCash', { title: 'GCash' }],
  PayMaya: ['SendToPayMaya', { title: 'PayMaya' }],
  'VelmoraPay Padala': ['VevedozidodSenderDetails', { title: 'Send Money' }],
  'Western Union': ['WesternUnion'],
  'Forex Rates': ['ForexRates'],
  'SGD Fund': ['SgdFund'],
  'Qatar Fund': ['QatarFund'],
  'HKD Fund': ['HkdFund'],
  'MYR Fund': ['MyrFund'],
  'Tarvo Cash-In': ['TarvoCashIn'],
  'Vudev Conversion': ['VudevConversion'],
  Cebuana: ['VudevToCebuana'],
  'Forex Velmora Transfer': ['ForexVudev'],
} satisfies Record<string, Route>;
