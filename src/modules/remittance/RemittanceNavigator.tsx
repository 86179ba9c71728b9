import type { ComponentType } from 'react';

import { featureStack, type FeatureRoute } from '../../components/stack/featureStack';
import { oneOf } from '../../components/stack/lazyScreen';
import type { RemittanceRoutes } from './routes';

export { remittance } from './reducer';

const title = 'Remittance';

const westernUnion = () => import('./payouts/westernUnion');

export const RemittanceNavigator = featureStack<RemittanceRoutes>({
  Remittance: { title, screen: () => import('./components/Remittance') },

  VelmoraPayPadalaPayout: step(() => import('./payouts/padala'), 'LookUp'),
  VelmoraPayPadalaSummary: step(() => import('./payouts/padala'), 'Summary'),
  VelmoraPayPadalaUploadID: step(() => import('./payouts/padala'), 'IdForm'),
  VelmoraPayPadalaSuccess: step(() => import('./payouts/padala'), 'Receipt'),

  IRemit: step(() => import('./payouts/iRemit'), 'LookUp'),
  IRemitSubmit: step(() => import('./payouts/iRemit'), 'Summary'),
  IRemitUploadID: step(() => import('./payouts/iRemit'), 'IdForm'),
  IRemitSuccess: step(() => import('./payouts/iRemit'), 'Receipt'),

  Cebuana: { title, screen: () => import('./components/cebuana/Cebuana') },
  CebuanaReference: { title, screen: () => import('./components/cebuana/CebuanaReference') },
  CebuanaUploadId: { title, screen: () => import('./components/cebuana/CebuanaUploadId') },
  CebuanaSuccessPayout: {
    headerShown: false,
    screen: () => import('./components/cebuana/CebuanaSuccessPayout'),
  },
  CebuanaPod: { title, screen: () => import('./components/cebuana/CebuanaPod') },

  TarvoCashOut: { title, screen: () => import('./components/tarvo/TarvoCashOut') },
  TarvoId: { title, screen: () => import('./components/tarvo/TarvoId') },
  TarvoAddId: { title, screen: () => import('./components/tarvo/TarvoAddId') },
  TarvoAccountDetails: { title, screen: () => import('./components/tarvo/TarvoAccountDetails') },
  TarvoFinalSummary: { title, screen: () => import('./components/tarvo/TarvoFinalSummary') },
  TarvoCashOutSuccess: {
    headerShown: false,
    screen: () => import('./components/tarvo/TarvoCashOutSuccess'),
  },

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

type PayoutScreens = Record<'LookUp' | 'Summary' | 'IdForm' | 'Receipt', ComponentType>;

/** A screen of a partner whose record makes them all. */
function step(load: () => Promise<PayoutScreens>, name: keyof PayoutScreens): FeatureRoute {
  return { title, headerShown: name !== 'Receipt', screen: oneOf(load, name) };
}
