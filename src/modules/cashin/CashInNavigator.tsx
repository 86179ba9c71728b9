import { comingSoon, featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';
import type { CashInRoutes } from './routes';

export const CashInNavigator = featureStack<CashInRoutes>(
  comingSoon({ title: 'Cash In' }, 'CashIn', 'BankTransfer'),
);

export const cashin = on<object>({}, {});
