import { bindActionCreators, type Dispatch, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';

import type { Answer } from './request';

type Creators = Record<string, (...args: never) => UnknownAction | ((dispatch: Dispatch) => Answer<unknown>)>;

/** What a screen sees of a creator: calling it dispatches what it makes, and a request can be asked whether it runs. */
type Bound<Table extends Creators> = {
  [Name in keyof Table]: ((
    ...args: Parameters<Table[Name]>
  ) => ReturnType<Table[Name]> extends (dispatch: Dispatch) => infer Ended ? Ended : void) &
    Pick<Table[Name], keyof Table[Name] & 'types'>;
};

/** Makes a feature's `useActions`: its creators bound to the store, the same object at every call. */
export function makeUseActions<Table extends Creators>(creators: Table): () => Bound<Table> {
  const bound = new WeakMap<Dispatch, Bound<Table>>();
  return function useActions() {
    const dispatch = useDispatch();
    const known = bound.get(dispatch);
    if (known) return known;
    const actions = bindActionCreators<Table, Bound<Table>>(creators, dispatch);
    for (const name in creators) Object.assign(actions[name], creators[name]);
    bound.set(dispatch, actions);
    return actions;
  };
}
