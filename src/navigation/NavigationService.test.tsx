import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';

import { NavigationService } from './NavigationService';
import type { Route } from './routes';
import { within } from './within';

const Root = createStackNavigator();
const Inner = createStackNavigator();
const Empty = () => null;
const Home = () => (
  <Inner.Navigator>
    <Inner.Screen name="Home" component={Empty} />
    <Inner.Screen name="Profile" component={Empty} />
  </Inner.Navigator>
);
const Send = () => (
  <Inner.Navigator>
    <Inner.Screen name="SendToGCash" component={Empty} />
    <Inner.Screen name="SendToGCashConfirmation" component={Empty} />
    <Inner.Screen name="SendToGCashSuccess" component={Empty} />
  </Inner.Navigator>
);

const container = createNavigationContainerRef();

function App() {
  return (
    <NavigationContainer ref={container} onReady={() => NavigationService.setTopLevelNavigator(container)}>
      <Root.Navigator>
        <Root.Screen name="TabsWithDrawer" component={Home} />
        <Root.Screen name="SendMoneyNavigator" component={Send} />
      </Root.Navigator>
    </NavigationContainer>
  );
}

const go = (...route: Route) => act(async () => NavigationService.navigate(...route));
const { to } = within('SendMoneyNavigator');
const openRoutes = () => container.getRootState()?.routes.map(({ name }) => name);

beforeEach(async () => {
  render(<App />);
  await act(async () => {});
});

it('returns to an open route from inside another stack, without a second copy', async () => {
  await go('SendMoneyNavigator');
  await go(...to('SendToGCash', { title: 'To a member' }));
  await go(...to('SendToGCashConfirmation'));
  await go(...to('SendToGCashSuccess'));
  await go(...to('SendToGCash'));
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'SendToGCash',
    params: { title: 'To a member' },
  });
  await go('TabsWithDrawer');
  expect(openRoutes()).toEqual(['TabsWithDrawer']);
});

it('returns to an open screen of the stack that it names', async () => {
  await go('SendMoneyNavigator');
  await go(...to('SendToGCashConfirmation'));
  await go('SendMoneyNavigator', { screen: 'SendToGCash' });
  expect(container.getRootState()?.routes.at(-1)?.state?.routes).toHaveLength(1);
});

it('finds a route inside another mounted stack', async () => {
  await go('SendMoneyNavigator');
  await go('Profile', { title: 'of the member' });
  expect(openRoutes()).toEqual(['TabsWithDrawer']);
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'Profile',
    params: { title: 'of the member' },
  });
});
