import { comingSoon, featureStack } from '../../navigation/featureStack';
import { lazyScreen } from '../../navigation/lazyScreen';
import { on } from '../../store/reducers';
import type { KYCRoutes } from './routes';

export const KYCNavigator = featureStack<KYCRoutes>(comingSoon({ title: 'Profile' }, 'Main', 'Activation'));

/** Asks a member to verify the account first. */
export const Validation = lazyScreen(() => import('../../components/ComingSoon'));

export const kyc = on<object>({}, {});
