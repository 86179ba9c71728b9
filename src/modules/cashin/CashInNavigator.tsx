import { featureStack } from '../../components/stack/featureStack';
import { oneOf } from '../../components/stack/lazyScreen';
import type { CashInRoutes } from './routes';

export { cashin } from './reducer';

const title = 'Cash In';
const bank = 'Cash In • Bank Transfer';
const outlet = 'Cash In • Outlet';
const details = 'Transaction Details';

const lists = () => import('./components/viabank/channelLists');
const deposits = () => import('./components/viabank/depositStatus');
const cards = () => import('./components/viacards/cardForms');

export const CashInNavigator = featureStack<CashInRoutes>({
  CashIn: { title, screen: () => import('./components/CashIn') },

  BankTransfer: { title, screen: oneOf(lists, 'BankTransfer') },
  Wallets: { title, screen: oneOf(lists, 'Wallets') },
  Cards: { title, screen: oneOf(lists, 'Cards') },
  CashinViaBank: { title: bank, screen: () => import('./components/viabank/BankInfo') },
  BankVerify: { title: 'Verify Transaction', screen: () => import('./components/viabank/BankVerify') },
  BankTransPending: { title: details, screen: oneOf(deposits, 'BankTransPending') },
  BankTransRejected: { title: details, screen: oneOf(deposits, 'BankTransRejected') },
  BankTransCancel: { title: details, screen: oneOf(deposits, 'BankTransCancel') },
  BankTransSuccess: { headerShown: false, screen: () => import('./components/viabank/BankTransSuccess') },

  Dragonpay: { title: 'Cash in', screen: () => import('./components/dragonpay/Dragonpay') },

  ViaOutlet: { title: outlet, screen: () => import('./components/viaoutlet/Outlet') },
  OutletSummary: { title: outlet, screen: () => import('./components/viaoutlet/OutletSummary') },
  OutletPending: { title: outlet, screen: () => import('./components/viaoutlet/OutletPending') },
  OutletSuccess: { headerShown: false, screen: () => import('./components/viaoutlet/OutletSuccess') },

  CashinCards: { title: 'Cash in', screen: oneOf(cards, 'CashinCards') },
  CashinCustomerInfo: { title: 'Cash in', screen: oneOf(cards, 'CashinCustomerInfo') },
});
