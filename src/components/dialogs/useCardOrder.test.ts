/*
 * Mounts the hook twice and closes the cards in both orders: whichever card remains must end up
 * lowest and uncovered.
 */
import { renderHook } from '@testing-library/react-native';

import { useCardOrder } from './useCardOrder';

it('darkens the page once and shows the uppermost card, whichever closes first', () => {
  const alone = { isLowest: true, isCovered: false };
  const lower = renderHook(useCardOrder);
  let upper = renderHook(useCardOrder);
  expect(lower.result.current).toEqual({ isLowest: true, isCovered: true });
  expect(upper.result.current).toEqual({ isLowest: false, isCovered: false });
  upper.unmount();
  expect(lower.result.current).toEqual(alone);
  // A second card comes on top again, so that this time the lower one can close first.
  upper = renderHook(useCardOrder);
  lower.unmount();
  expect(upper.result.current).toEqual(alone);
});
