import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';

import { recordRouter } from '../../navigation/recordRouter';
import type { LoadScreen } from './lazyScreen';
import { DefaultScreenOptions, Options, useTransition } from './screenOptions';
import { toldScreen } from './toldScreen';

export interface FeatureRoute {
  screen: LoadScreen;
  /** The header's title, unless the one who opens the route gives another. */
  title?: string;
  /** The screen draws its own top. */
  headerShown?: boolean;
  /** laid over the standard header */
  options?: StackNavigationOptions;
}

/** Makes a feature's screen stack from its routes; the first is the one that it opens on. */
export function featureStack<Routes>(routes: { [Name in keyof Routes]: FeatureRoute }) {
  const Stack = createStackNavigator();
  const screens = Object.entries<FeatureRoute>(routes).map(
    ([name, { screen, title, headerShown = true, options }]) => (
      <Stack.Screen
        key={name}
        name={name}
        component={toldScreen(screen)}
        initialParams={title === undefined ? undefined : { title }}
        options={headerShown ? (route) => ({ ...Options(route), ...options }) : { headerShown: false }}
      />
    ),
  );
  return function FeatureStack() {
    return (
      <Stack.Navigator UNSTABLE_router={recordRouter} screenOptions={useTransition(DefaultScreenOptions)}>
        {screens}
      </Stack.Navigator>
    );
  };
}

/** Routes of screens that are still to come. */
export function comingSoon<Name extends string>(
  route: Omit<FeatureRoute, 'screen'>,
  ...names: Name[]
): Record<Name, FeatureRoute>;
export function comingSoon(route: Omit<FeatureRoute, 'screen'>, ...names: string[]) {
  const screen = () => import('../ComingSoon');
  return Object.fromEntries(names.map((name) => [name, { ...route, screen }]));
}
