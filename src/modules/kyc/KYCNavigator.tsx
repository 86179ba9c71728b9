import { featureStack } from '../../navigation/featureStack';
import { lazyScreen } from '../../navigation/lazyScreen';
import { on } from '../../store/reducers';

export const KYCNavigator = featureStack({
  Main: { title: 'Profile', screen: () => import('../../components/ComingSoon') },
});

/** Asks a member to verify the account first. */
export const Validation = lazyScreen(() => import('../../components/ComingSoon'));

export const kyc = on<object>({}, {});
