import { NavigationService } from '../../navigation/NavigationService';
import type { Route } from '../../navigation/routes';

type Opened = Extract<Route, readonly ['RemittanceNavigator', unknown?]>[1];

/** Through the stack, since the member may have left the flow, even the feature, during the payout. */
export function openReceipt(receipt: Opened) {
  NavigationService.navigate('RemittanceNavigator', receipt);
}
