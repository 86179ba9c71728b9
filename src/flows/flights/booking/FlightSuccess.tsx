import { SuccessPage } from '../../../components/SuccessPage';
import { lastEditOf, entriesOn } from '../../../forms/entered';
import { NavigationService } from '../../../navigation/NavigationService';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { useParams } from '../../../navigation/useParams';
import { useWayOn } from '../../../navigation/useWayOn';
import { useWalletActions } from '../../../store/wallets';
import type { Market } from '../Market';
import type { Booked } from '../routes';

/** Ends a booking. Its receipt is read from the list of tickets. */
export function FlightSuccess({ market }: { market: Market }) {
  const { response } = useParams<Booked>();
  // eslint-disable-next-line solvano/compiles -- a route is a list, and the page is drawn once
  const { late, leave } = useWayOn(...market.hub);
  const { fetchfund } = useWalletActions();
  function goOn() {
    leave();
    if (late && isAtNothing(market)) NavigationService.navigate(...market.hub);
  }
  // An old balance would look as if nothing was paid, and invite to pay again.
  useOnOpen(fetchfund);
  return (
    <SuccessPage
      logo="solvano"
      title="Hooray! Transaction completed!"
      picture="success_domestic"
      message={[late, response?.M].filter(Boolean).join('\n') || undefined}
      action="Tap here to continue"
      onPress={goOn}
    />
  );
}

/** Whether a late receipt lay over Home, or over what its booking has left: an empty search. */
function isAtNothing({ hub: [stack] }: Market) {
  const front = NavigationService.getState()?.routes.at(-1);
  const screens = front?.state?.routes.map(({ key = '' }) => key) ?? [];
  return front?.name === 'TabsWithDrawer' || (front?.name === stack && lastEditOf(entriesOn(screens)) === 0);
}
