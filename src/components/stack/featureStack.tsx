import { NavigationRouteContext } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useContext, type ComponentType } from 'react';
import { Platform } from 'react-native';

import { FlowContext } from '../../forms/Draft';
import { recordRouter } from '../../navigation/recordRouter';
import { useOnOpen } from '../../navigation/useOnOpen';
import { patiently } from '../../patiently';
import { oneOf, type LoadScreen } from './lazyScreen';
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
    useOnOpen(() => void fetchAhead(Object.values<FeatureRoute>(routes)).catch(() => {}));
    const transition = useTransition(DefaultScreenOptions);
    return (
      <FlowContext value={useContext(NavigationRouteContext)?.key ?? ''}>
        <Stack.Navigator UNSTABLE_router={recordRouter} screenOptions={transition}>
          {screens}
        </Stack.Navigator>
      </FlowContext>
    );
  };
}

/**
 * A browser fetches each screen by itself. Who has paid must not need the line once more for the receipt. The first that is
 * missing twice ends it: after a newer release, all are gone.
 */
async function fetchAhead(routes: readonly FeatureRoute[]) {
  if (Platform.OS !== 'web') return;
  for (const { screen } of routes) {
    await patiently(screen, 30_000, 2);
    // A tap that waits is answered first.
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
}

/**
 * The routes of the screens that a record makes. Their names begin alike, and end as `ends` says of each. A `bare` one
 * draws its own top.
 */
export function routesOf<Start extends string, Screen extends string, End extends string>(
  start: Start,
  title: string,
  load: () => Promise<Record<Screen, ComponentType>>,
  ends: Record<Screen, End | { bare: End }>,
): Record<`${Start}${End}`, FeatureRoute>;
export function routesOf(
  start: string,
  title: string,
  load: () => Promise<Record<string, ComponentType>>,
  ends: Record<string, string | { bare: string }>,
) {
  const routes = Object.entries(ends).map(([name, end]) => {
    const screen = oneOf(load, name);
    return typeof end === 'string'
      ? [start + end, { title, screen }]
      : [start + end.bare, { headerShown: false, screen }];
  });
  return Object.fromEntries(routes);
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
