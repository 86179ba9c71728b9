import { featureStack, routesOf } from '../../components/stack/featureStack';
import { oneOf } from '../../components/stack/lazyScreen';
import type { RemittanceRoutes } from './routes';

export { remittance } from './reducer';

const title = 'Remittance';

const payout = { LookUp: '', Summary: 'Summary', IdForm: 'UploadID', Receipt: { bare: 'Success' } } as const;

const cebuana = () => import('./payouts/cebuana');
const tarvo = () => import('./payouts/tarvo');
const westernUnion = () => import('./payouts/westernUnion');

export const RemittanceNavigator = featureStack<RemittanceRoutes>({
  Remittance: { title, screen: () => import('./components/Remittance') },

  ...routesOf('VelmoraPayPadala', title, () => import('./payouts/padala'), { ...payout, LookUp: 'Payout' }),
  ...routesOf('IRemit', title, () => import('./payouts/iRemit'), { ...payout, Summary: 'Submit' }),

  Cebuana: { title, screen: oneOf(cebuana, 'Menu') },
  CebuanaReference: { title, screen: oneOf(cebuana, 'LookUp') },
  CebuanaUploadId: { title, screen: oneOf(cebuana, 'Summary') },
  CebuanaSuccessPayout: { headerShown: false, screen: oneOf(cebuana, 'Receipt') },
  CebuanaPod: { title, screen: oneOf(cebuana, 'Disbursement') },

  TarvoCashOut: { title, screen: oneOf(tarvo, 'LookUp') },
  TarvoId: { title, screen: oneOf(tarvo, 'AccountSearch') },
  TarvoAddId: { title, screen: oneOf(tarvo, 'AccountForm') },
  TarvoAccountDetails: { title, screen: oneOf(tarvo, 'Account') },
  TarvoFinalSummary: { title, screen: oneOf(tarvo, 'Confirmation') },
  TarvoCashOutSuccess: { headerShown: false, screen: oneOf(tarvo, 'Receipt') },

  WesternUnionPayout: { title, screen: oneOf(westernUnion, 'SenderSearch') },
  WesternUnionPayoutSenderForm: { title, screen: oneOf(westernUnion, 'SenderForm') },
  WesternUnionPayoutSenderSummary: { title, screen: oneOf(westernUnion, 'SenderSummary') },
  WesternUnionPayoutBeneficiaryDetails: { title, screen: oneOf(westernUnion, 'BeneficiarySearch') },
  WesternUnionPayoutBeneficiaryForm: { title, screen: oneOf(westernUnion, 'BeneficiaryForm') },
  WesternUnionPayoutBeneficiarySummary: { title, screen: oneOf(westernUnion, 'BeneficiarySummary') },
  WesternUnionPayoutTransactionDetails: { title, screen: oneOf(westernUnion, 'Details') },
  WesternUnionPayoutSenderID: { title, screen: oneOf(westernUnion, 'Identification') },
  WesternUnionPayoutFinalSummary: { title, screen: oneOf(westernUnion, 'Confirmation') },
  WesternUnionPayoutTransactionSummary: { title, screen: oneOf(westernUnion, 'DetailsSummary') },
  WesternUnionPayoutSuccess: { headerShown: false, screen: oneOf(westernUnion, 'Receipt') },
});
