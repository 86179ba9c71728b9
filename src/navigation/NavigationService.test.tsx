import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';

import { NavigationService } from './NavigationService';

const Root = createStackNavigator();
const Inner = createStackNavigator();
const Empty = () => null;
const Home = () => (
  <Inner.Navigator>
    <Inner.Screen name="Tiles" component={Empty} />
    <Inner.Screen name="Wallets" component={Empty} />
  </Inner.Navigator>
);
const Send = () => (
  <Inner.Navigator>
    <Inner.Screen name="Entry" component={Empty} />
    <Inner.Screen name="Summary" component={Empty} />
    <Inner.Screen name="Receipt" component={Empty} />
  </Inner.Navigator>
);

const container = createNavigationContainerRef();

function App() {
  return (
    <NavigationContainer ref={container} onReady={() => NavigationService.setTopLevelNavigator(container)}>
      <Root.Navigator>
        <Root.Screen name="Home" component={Home} />
        <Root.Screen name="Send" component={Send} />
      </Root.Navigator>
    </NavigationContainer>
  );
}

const go = (name: string, params?: object) => act(async () => NavigationService.navigate(name, params));
const openRoutes = () => container.getRootState()?.routes.map(({ name }) => name);

beforeEach(async () => {
  render(<App />);
  await act(async () => {});
});

it('returns to an open route from inside another stack, without a second copy', async () => {
  await go('Send');
  await go('Entry', { title: 'To a member' });
  await go('Summary');
  await go('Receipt');
  await go('Entry');
  expect(container.getCurrentRoute()).toMatchObject({ name: 'Entry', params: { title: 'To a member' } });
  await go('Home');
  expect(openRoutes()).toEqual(['Home']);
});

it('finds a route inside another mounted stack', async () => {
  await go('Send');
  await go('Wallets', { of: 'member' });
  expect(openRoutes()).toEqual(['Home']);
  expect(container.getCurrentRoute()).toMatchObject({ name: 'Wallets', params: { of: 'member' } });
});
