import { featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';

export const SendMoneyNavigator = featureStack({
  SendMoney: { title: 'Send Money', screen: () => import('../../components/ComingSoon') },
});

export const sendmoney = on<object>({}, {});
