import { configureStore } from '@reduxjs/toolkit';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { create } from 'react-test-renderer';

import { RestApi } from '../api/RestApi';
import { ServerActionApi } from '../api/ServerActionApi';
import * as cebuana from '../modules/sendmoney/clientSends/cebuana';
import * as maya from '../modules/sendmoney/clientSends/maya';
import { NavigationService } from '../navigation/NavigationService';
import { storage } from '../platform/storage';
import { deeds } from '../store/deeds';
import { LOGOUT } from '../store/reducers';
import { sessionMiddleware } from '../store/session';
import { shownEnds } from '../store/shownEnds';
import { useUnreadDeeds } from './useUnreadDeeds';

// A start of the app, in a tab or on a phone: each has this file, and all that it loads, for itself.

export { answerAlert, shownAlert } from '../platform/alert';
export const { look, leaveApp } = shownEnds;

/** What is around it. */
interface World {
  /** A phone shows the app once. */
  isPhone: boolean;
  /** what was written there */
  kept: Map<string, string>;
  isBehind: () => boolean;
  request: (fields: Fields) => Promise<unknown>;
}

export type Fields = Record<string, string>;

let mockWorld: World;
let mockIsOpen = true;
const mockLeaving: (() => void)[] = [];
let mockPage = { key: '', name: '', params: {} };

export async function start(world: World, member: string) {
  const { isPhone, kept, request } = world;
  mockWorld = world;
  Object.assign(storage, {
    isShared: !isPhone,
    read: async (name: string) => kept.get(name),
    write: async (name: string, text: string) => mockIsOpen && kept.set(name, text),
  });
  Object.assign(RestApi, {
    callGet: async () => ({ wallets: [] }),
    callPost: (_path: string, fields: Fields) => request(fields),
  });
  Object.assign(ServerActionApi, {
    apicallback: async (fields: Fields) => ({ code: 200, data: await request(fields) }),
  });
  await deeds.load();
  signIn(member);
  show();
}

/** Nobody here hears or tells anything any more. Gives what was written. */
export function close() {
  mockIsOpen = false;
  for (const leave of mockLeaving) leave();
  return mockWorld.kept;
}

let code = '';
const store = configureStore({
  reducer: () => ({ login: { isLoggedIn: code !== '', session: { REGCODE: code } } }),
  middleware: (defaults) => defaults().concat(sessionMiddleware),
});

export function signIn(member: string) {
  code = member;
  store.dispatch({ type: 'SIGN_IN' });
}

export function signOut() {
  code = '';
  store.dispatch({ type: LOGOUT });
  show();
}

const screens: Record<string, ComponentType> = {
  MayaFinalSummary: maya.Confirmation,
  CheckStatus: maya.CheckStatus,
  SendMoney: () => Object(mockPage.params).notice?.message,
  CebuanaTotalSummary: cebuana.Confirmation,
  CebuanaEmailVerification: cebuana.Verification,
  CebuanaCheckReference: cebuana.CheckReference,
  CebuanaSuccess: cebuana.Receipt,
};

const drawn = create(<></>);
let opened = 0;
let leavePage = () => {};

/** Opens a page in place of the last, or leaves it. */
export function show(name = '', params = {}) {
  mockPage = { key: String(++opened), name, params };
  const Screen = screens[name];
  drawn.update(
    <Provider store={store}>
      <Notices />
      {Screen && <Screen key={opened} />}
    </Provider>,
  );
  leavePage();
  leavePage = shownEnds.openPage();
}

function Notices() {
  useUnreadDeeds();
  return null;
}

/** What the page says. */
export const words = () => String(drawn.toJSON());

/** The last piece there that can do something. */
export const find = (action: string) => drawn.root.findAll(({ props }) => props[action]).at(-1)?.props;

const open = (name: string, inner?: { screen: string; params?: object }) =>
  show(inner?.screen ?? name, inner?.params);
Object.assign(NavigationService, {
  navigate: open,
  startAgain: open,
  finish: (_steps: unknown, route?: Parameters<typeof open>) => route && open(...route),
});

jest.mock('@react-navigation/native', () => ({
  // What React reads of a context that nobody gives.
  NavigationContext: {},
  NavigationRouteContext: {},
  useIsFocused: () => true,
  useRoute: () => mockPage,
}));
jest.mock('../platform/useForeground', () => ({ useForeground() {} }));
jest.mock('../platform/leavingForeground', () => ({ onLeavingForeground() {} }));
jest.mock('../platform/isBehind', () => ({ isBehind: () => mockWorld.isBehind() }));
jest.mock('../platform/otherTabs', () => {
  const web = jest.requireActual('../platform/otherTabs.web');
  return {
    ...web,
    joinTabs(...joining: unknown[]) {
      if (mockWorld.isPhone) return { tell() {}, leave() {} };
      const { tell, leave } = web.joinTabs(...joining);
      mockLeaving.push(leave);
      return { tell: (news: unknown) => mockIsOpen && tell(news), leave };
    },
  };
});
