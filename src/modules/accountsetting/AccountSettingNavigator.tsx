import { featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';

export const AccountSettingNavigator = featureStack({
  AccountSetting: { title: 'Account Settings', screen: () => import('../../components/ComingSoon') },
});

export const accountsetting = on<object>({}, {});
