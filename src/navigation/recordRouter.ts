import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

import type { Plain } from './routes';

type State = StackNavigationState<ParamListBase>;

/**
 * Lets a screen that opens for another record be another screen: nothing that was typed, asked or answered for the
 * last one stays. Without a record, an open screen is returned to as it was left.
 */
export function recordRouter<Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const next = original.getStateForAction(state, action, options);
      if (action.type !== 'NAVIGATE' || next?.stale !== false) return next;
      const opened = next.routes.at(-1);
      const last = state.routes.find(({ key }) => key === opened?.key);
      if (!last) return next;
      return { ...next, routes: [...next.routes.slice(0, -1), reopened(last, opened?.params)] };
    },
  };
}

function reopened(last: State['routes'][number], params?: object) {
  const wanted = recordIn(params);
  if (wanted === noRecord) return { ...last, params: { ...last.params, ...params } };
  if (wanted === recordIn(last.params)) return { ...last, params };
  // Under another key it is drawn anew.
  return { name: last.name, params, key: `${last.key}'` };
}

/** What a screen shows, apart from its header, and from the step that a wizard is at. */
const recordIn = (params: Plain = {}) =>
  JSON.stringify({ ...params, title: undefined, backgroundColor: undefined, step: undefined });
const noRecord = recordIn();
