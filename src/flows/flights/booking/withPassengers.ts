import { fullName } from '../../../api/fullName';
import { holdAlert } from '../../../platform/alert';
import type { ChosenFlights } from '../allInfo';
import type { Market } from '../Market';
import type { SearchIds } from '../records';

/** The search for which a market's passengers were entered, or last said to be the same. */
const searches = new WeakMap<Market['passengers'], SearchIds>();

/**
 * Goes on to the passengers. Those of an earlier search may still be the customer's, who only moves the day, or those of
 * the last one: the member is asked.
 */
export function withPassengers(
  { passengers, customer }: Market,
  { search }: ChosenFlights,
  goOn: () => void,
) {
  if (searches.get(passengers) === search) return goOn();
  searches.set(passengers, search);

  function keep() {
    // Entered anew, it stays when an earlier booking with it ends.
    for (const { set, values } of passengers.list) set(values);
    customer.set(customer.values);
    goOn();
  }
  function startAnew() {
    passengers.empty();
    customer.empty();
    goOn();
  }
  const names = passengers.list
    .map(({ values }) => fullName(values.firstname, values.lastname))
    .filter(Boolean);
  if (names.length === 0) return startAnew();
  holdAlert('Are these still the passengers?', names.join('\n'), [
    { text: 'Yes', onPress: keep },
    { text: 'Somebody else', onPress: startAnew },
  ]);
}
