import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { NavigationService } from '../../navigation/NavigationService';
import { within } from '../../navigation/within';
import { answerAlert, shownAlert } from '../../platform/alert';
import { ServiceGrid } from './ServiceGrid';

const store = configureStore({
  reducer: () => ({ login: { session: { USER_ACCESS_LEVEL: { gcash_send: 1, paymaya_send: 0 } } } }),
});

const services = [
  { name: 'GCash', flag: 'gcash_send' },
  { name: 'PayMaya', flag: 'paymaya_send' },
  { name: 'Tarvo Cash-In', flag: 'everyone' },
] as const;
const { to } = within('SendMoneyNavigator');
const routes = {
  GCash: to('SendToGCash'),
  PayMaya: to('SendToPayMaya'),
  'Tarvo Cash-In': undefined,
};

const show = (refused: 'leftOut' | 'notice') =>
  render(
    <Provider store={store}>
      <ServiceGrid services={services} routes={routes} refused={refused} />
    </Provider>,
  );

function said(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  const message = shownAlert()?.message;
  answerAlert();
  return message;
}

it('opens what the member may use, and says why anything else stays closed', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  show('notice');
  expect(said('GCash')).toBeUndefined();
  expect(said('PayMaya')).toBe('This service is not available to your account.');
  expect(said('Tarvo Cash-In')).toBe('This service will be available soon.');
  expect(navigate.mock.calls).toEqual([to('SendToGCash')]);
});

it('leaves refused services out of a menu', () => {
  show('leftOut');
  expect(screen.getAllByRole('button').map((tile) => tile.props.accessibilityLabel)).toEqual([
    'GCash',
    'Tarvo Cash-In',
  ]);
});
