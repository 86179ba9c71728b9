import type { ComponentType } from 'react';

import { featureStack, type FeatureRoute } from '../../components/stack/featureStack';
import type { RemittanceRoutes } from './routes';

export { remittance } from './reducer';

const title = 'Remittance';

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

  WesternUnionPayout: { title, screen: westernUnion('SenderSearch') },
  WesternUnionPayoutSenderForm: { title, screen: westernUnion('SenderForm') },
  WesternUnionPayoutSenderSummary: { title, screen: westernUnion('SenderSummary') },
  WesternUnionPayoutBeneficiaryDetails: { title, screen: westernUnion('BeneficiarySearch') },
  WesternUnionPayoutBeneficiaryForm: { title, screen: westernUnion('BeneficiaryForm') },
  WesternUnionPayoutBeneficiarySummary: { title, screen: westernUnion('BeneficiarySummary') },
  WesternUnionPayoutTransactionDetails: { title, screen: westernUnion('Details') },
  WesternUnionPayoutSenderID: { title, screen: westernUnion('Identification') },
  WesternUnionPayoutFinalSummary: { title, screen: westernUnion('Confirmation') },
  WesternUnionPayoutTransactionSummary: { title, screen: westernUnion('DetailsSummary') },
  WesternUnionPayoutSuccess: { headerShown: false, screen: westernUnion('Receipt') },
});

type PayoutScreens = Record<'LookUp' | 'Summary' | 'IdForm' | 'Receipt', ComponentType>;

/** A screen of a partner whose record makes them all. */
function step(load: () => Promise<PayoutScreens>, name: keyof PayoutScreens): FeatureRoute {
  return { title, headerShown: name !== 'Receipt', screen: async () => ({ default: (await load())[name] }) };
}

function westernUnion(name: keyof typeof import('./payouts/westernUnion')) {
  return async () => ({ default: (await import('./payouts/westernUnion'))[name] });
}
