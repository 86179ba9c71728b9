import {
  CommonActions,
  StackActions,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';

import type { Plain, Route } from './routes';

type Container = NavigationContainerRef<ParamListBase>;
type State = NavigationState | PartialState<NavigationState>;
interface Target {
  name: string;
  params?: object;
}

let container: Container | undefined;

/** Changes screens from anywhere: request rows, reducers' neighbours and screens alike. */
export const NavigationService = {
  setTopLevelNavigator(navigator: Container | null) {
    container = navigator ?? undefined;
  },

  /**
   * Opens a route. One that is open already is returned to, in whichever mounted stack it lies; without new
   * parameters it is as it was left, its title included.
   */
  navigate(...route: Route) {
    const state = container?.getRootState();
    if (!container || !state) return;
    const wanted = wantedFrom(state, route);
    const target = isWithinReach(state, wanted.name) ? wanted : (targetIn(state, wanted) ?? wanted);
    container.dispatch(
      CommonActions.navigate(target.name, target.params, { pop: true, merge: !target.params }),
    );
  },

  /**
   * Opens the route on which a flow starts again. Where it doesn't lie beneath, it takes the whole flow's place, so that
   * Back never leads into what was left.
   */
  startAgain(...route: Route) {
    const state = container?.getRootState();
    if (!container || !state) return;
    const { name, params } = wantedFrom(state, route);
    const stack = innermost(state);
    // A late receipt goes back to its own flow, as it is by now, and lets any other lie.
    const beneath = lateOf(state.routes.at(-1)) && state.routes.at(-2)?.state;
    if (beneath && beneath.routes.at(-1)?.name === name) return NavigationService.uncover();
    const isBeneath = stack.routes.some((open) => open.name === name);
    if (!stack.routeNames?.includes(name) || isBeneath) return NavigationService.navigate(...route);
    reset(stack, [{ name, params }]);
  },

  /**
   * Opens the page that ends a flow, whose steps go, and what was entered there with them: it begins anew on its first one.
   * With `late`, it ended when the member was at something else, which stays as it is: the page says what it tells of.
   */
  finish(steps: readonly string[], route?: Route, late?: string) {
    if (!NavigationService.hasView()) return;
    const state = container?.getRootState();
    if (!container || !state) return;
    const wanted = route && wantedFrom(state, route);
    // Whoever has gone back meanwhile is on an earlier one.
    const stack = steps.map((step) => stackWith(state, step)).find(Boolean);
    const isHere = wanted && late === undefined && stack?.routeNames?.includes(wanted.name);
    if (stack) {
      const places = stack.routes.flatMap(({ key = '' }, place) => (steps.includes(key) ? place : []));
      const [first = 0] = places;
      const { name, params } = stack.routes[first]!;
      // What lies over another flow ends over it, and doesn't begin anew.
      const over = lateOf(state.routes.find((root) => root.state === stack));
      reset(stack, [
        ...stack.routes.slice(0, first),
        ...(isHere && (over || name === wanted.name) ? [] : [{ name, params }]),
        // Whatever was opened over them tells of the same, too. Without a receipt, a member still looks at it.
        ...(route ? [] : stack.routes.slice(places.at(-1)! + 1)),
        ...(isHere ? [over ? { ...wanted, params: { ...wanted.params, late: over } } : wanted] : []),
      ]);
    }
    if (!route || isHere) return;
    if (late !== undefined) openLate(route, late);
    else NavigationService.navigate(...route);
  },

  /** Opens a route over whatever the member is at: Back leads there again, and all is as it was. */
  openOver(...route: Route) {
    const [name, params] = route;
    // A visitor's second sign-in would end the first.
    if (container?.getRootState()?.routeNames.includes('LoginScreen')) NavigationService.navigate(...route);
    else pushStack(name, params);
  },

  /** Closes a late page, with whatever was begun from there: beneath, all is as it was. */
  uncover() {
    container?.dispatch({ ...StackActions.pop(), target: container.getRootState()?.key });
  },

  /** A phone may end the app's view behind another app, and begin it anew: until then, nothing can open. */
  hasView: () => container?.isReady() ?? true,

  /** Some routes are there for members alone, others for visitors. */
  canOpen: ([name]: Route) => container?.getRootState()?.routeNames.includes(name) ?? true,

  /** Whether a screen, by the key of its route, is part of the way back: one that still slides away isn't. */
  isOpen(screen: string) {
    const state = container?.getRootState();
    return Boolean(state && stackWith(state, screen));
  },

  getState: () => container?.getRootState(),

  canGoBack: () => container?.canGoBack() ?? false,

  /** Tells whether there was anything to go back to. */
  goBack() {
    const canGoBack = NavigationService.canGoBack();
    if (canGoBack) container?.goBack();
    return canGoBack;
  },

  /** Brings a signed-out visitor back to the welcome page, from whichever step. */
  startOver() {
    const isSignedOut = container?.getRootState()?.routeNames.includes('LoginScreen');
    if (isSignedOut) container?.resetRoot({ routes: [{ name: 'LoginScreen' }] });
  },

  setParams(params: object) {
    container?.dispatch(CommonActions.setParams(params));
  },

  getCurrentRouteName(): string | undefined {
    return container?.getCurrentRoute()?.name;
  },

  getActiveRouteName(state?: State): string | undefined {
    const route = state && focusedRoute(state);
    return route?.state ? NavigationService.getActiveRouteName(route.state) : route?.name;
  },
};

/** The stack in front opens its screens by their own names. In another one, too, an open screen is returned to. */
function wantedFrom(state: State, [name, params]: Route): Target {
  if (!params || !('screen' in params)) return { name, params };
  if (focusedRoute(state)?.name === name) return { name: params.screen, params: params.params };
  return { name, params: { ...params, pop: true, merge: !params.params } };
}

const focusedRoute = (state: State) => state.routes[state.index ?? state.routes.length - 1];

function innermost(state: State): State {
  const inner = focusedRoute(state)?.state;
  return inner ? innermost(inner) : state;
}

/** What the page tells of with which a stack was opened over another. */
export const lateOf = (root?: { params?: { params?: Plain } }) => root?.params?.params?.late;

/** The open stack that holds a screen, by the key of its route. */
function stackWith(state: State, screen: string): State | undefined {
  if (state.routes.some(({ key }) => key === screen)) return state;
  return state.routes.map((route) => route.state && stackWith(route.state, screen)).find(Boolean);
}

/** Screens with a key stay as they are, all others open anew. */
function reset({ key: target }: State, screens: readonly (Target & { key?: string })[]) {
  const routes = screens.map(({ key, name, params }) => ({ key, name, params }));
  container?.dispatch({ ...CommonActions.reset({ index: routes.length - 1, routes }), target });
}

/** Opens a receipt that says what it tells of, since the member is at something else by now. */
function openLate([name, opened]: Route, late: string) {
  if (!opened || !('screen' in opened)) return;
  pushStack(name, { screen: opened.screen, params: { ...opened.params, late } });
}

/** Each opening has a stack of its own: none knows the other's pages, nor what is entered there. */
function pushStack(name: string, params?: object) {
  // A stack heeds the same object only once.
  const push = StackActions.push(name, { ...params });
  container?.dispatch({ ...push, target: container.getRootState()?.key });
}

/** The framework itself finds routes of the focused stack and of those around it. */
function isWithinReach(state: State, name: string): boolean {
  const inner = focusedRoute(state)?.state;
  return Boolean(state.routeNames?.includes(name) || (inner && isWithinReach(inner, name)));
}

function targetIn(state: State, wanted: Target): Target | undefined {
  if (state.routeNames?.includes(wanted.name)) return wanted;
  for (const route of state.routes) {
    const inner = route.state && targetIn(route.state, wanted);
    if (!inner) continue;
    const nested = { screen: inner.name, params: inner.params, pop: true, merge: !inner.params };
    return { name: route.name, params: nested };
  }
  return undefined;
}
