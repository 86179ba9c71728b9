import { createStackNavigator } from '@react-navigation/stack';

import { lazyScreen, type LoadScreen } from './lazyScreen';
import { DefaultScreenOptions, Options, useTransition } from './screenOptions';

export interface FeatureRoute {
  screen: LoadScreen;
  /** The header's title, unless the one who opens the route gives another. */
  title?: string;
  /** The screen draws its own top. */
  headerShown?: boolean;
}

/** Makes a feature's screen stack from its routes; the first is the one that it opens on. */
export function featureStack(routes: Record<string, FeatureRoute>) {
  const Stack = createStackNavigator();
  const screens = Object.entries(routes).map(([name, { screen, title, headerShown = true }]) => (
    <Stack.Screen
      key={name}
      name={name}
      component={lazyScreen(screen)}
      initialParams={title === undefined ? undefined : { title }}
      options={headerShown ? Options : { headerShown: false }}
    />
  ));
  return function FeatureStack() {
    return <Stack.Navigator screenOptions={useTransition(DefaultScreenOptions)}>{screens}</Stack.Navigator>;
  };
}
