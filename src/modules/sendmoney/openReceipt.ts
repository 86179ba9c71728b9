import { NavigationService } from '../../navigation/NavigationService';
import type { Route } from '../../navigation/routes';

type Opened = Extract<Route, readonly ['SendMoneyNavigator', unknown?]>[1];

/** Through the stack, since the member may have left the flow, even the feature, while the money moved. */
export function openReceipt(receipt: Opened) {
  NavigationService.navigate('SendMoneyNavigator', receipt);
}
