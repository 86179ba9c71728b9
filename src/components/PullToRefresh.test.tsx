import { fireEvent, render, screen } from '@testing-library/react-native';
import { RefreshControl, ScrollView } from 'react-native';

import { PullToRefresh } from './PullToRefresh';

it('moves the list of an iPhone only from a pull to its answer', () => {
  const list = (isRefreshing: boolean) => (
    <ScrollView refreshControl={<PullToRefresh isRefreshing={isRefreshing} onRefresh={load} />} />
  );
  const load = () => screen.rerender(list(true));
  const control = () => screen.UNSAFE_getByType(RefreshControl);
  render(list(true));
  expect(control().props.refreshing).toBe(false);
  screen.rerender(list(false));
  fireEvent(control(), 'refresh');
  expect(control().props.refreshing).toBe(true);
  screen.rerender(list(false));
  load();
  expect(control().props.refreshing).toBe(false);
});
