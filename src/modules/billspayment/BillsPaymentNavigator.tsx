import { featureStack } from '../../navigation/featureStack';

export { bills } from './reducer';

const screen = () => import('../../components/ComingSoon');

export const BillsPaymentNavigator = featureStack({
  Bills: { title: 'Bills Payment', screen },
  InputDetails: { title: 'Bills Payment', screen },
});
