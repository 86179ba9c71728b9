import { readdirSync } from 'node:fs';

import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import type { AlertButton } from '../platform/alert';
import type * as OtherTabs from '../platform/otherTabs';
import { always, emptied, LOGOUT, never, on, replaced } from '../store/reducers';

// What draws keeps the clock that it finds.
jest.useFakeTimers();
const { create } = jest.requireActual<typeof import('react-test-renderer')>('react-test-renderer');

export type Fields = Record<string, string>;

export interface Page {
  name: string;
  params?: object;
}

/** What is around a start of the app. */
interface World {
  /** A phone keeps what is written, and shows the app once. */
  isPhone: boolean;
  /** the one in front */
  tab?: Tab;
  /** loads the pages by their routes' names */
  pages: () => Record<string, ComponentType>;
  request: (tab: Tab, path: string, fields: Fields) => Promise<unknown>;
}

/** A start of the app, in a tab or on a phone: its modules know nothing of the others'. */
export class Tab {
  member = '';
  isOpen = true;
  comeBack = () => {};
  readonly leaving: (() => void)[] = [];
  stack: (Page & { key: string })[] = [];
  private readonly app;
  private readonly store;
  private readonly drawn;

  constructor(
    readonly world: World,
    readonly kept = new Map<string, string>(),
  ) {
    this.app = startOf(this);
    const session = on({}, { SIGN_IN: replaced, [LOGOUT]: emptied });
    const isLoggedIn = on(false, { SIGN_IN: always, [LOGOUT]: never });
    const home = () => ({ fund: { isLoad: false, data: [], error: {} } });
    this.store = configureStore({
      reducer: combineReducers({ login: combineReducers({ session, isLoggedIn }), home }),
      middleware: (defaults) => defaults({ immutableCheck: false }).concat(this.app.sessionMiddleware),
    });
    this.drawn = create(<></>);
  }

  async start() {
    await this.app.deeds.load();
    this.show();
  }

  close() {
    for (const [close, tab] of closing) if (tab === this) close();
    this.isOpen = false;
    for (const leave of this.leaving) leave();
    this.drawn.unmount();
  }

  signIn(member: string) {
    this.member = member;
    this.store.dispatch({ type: 'SIGN_IN', data: { REGCODE: member } });
  }

  signOut() {
    this.member = '';
    this.store.dispatch({ type: LOGOUT });
    this.show();
  }

  /** Opens a page in place of all others, or over those that stay. */
  show(page?: Page, beneath: Tab['stack'] = []) {
    this.stack = page ? [...beneath, { ...page, key: String(++opened) }] : beneath;
    const { stack, app } = this;
    if (!this.isOpen) return;
    this.drawn.update(
      <Provider store={this.store}>
        <app.Notices />
        {stack.map((route) => (
          <Shown key={route.key} Screen={app.pages[route.name]} route={route} stack={stack} />
        ))}
      </Provider>,
    );
  }

  /** What the page in front hands to the kit. */
  private get pieces() {
    const page = this.stack.length > 0 ? this.drawn.root.findAllByType(Shown).at(-1) : undefined;
    return page?.findAll(({ type }) => typeof type === 'string') ?? [];
  }

  /** The last piece there that can do something. */
  find = (action: string) => this.pieces.findLast(({ props }) => props[action])?.props;

  get words() {
    const { notice } = Object(this.stack.at(-1)?.params);
    return wordsIn([...this.pieces, notice?.message]);
  }

  get alert() {
    return this.app.alerts.shownAlert();
  }

  answer = (button?: AlertButton) => this.app.alerts.answerAlert(button);
}

let opened = 0;
let opening: Tab;

function startOf(tab: Tab) {
  opening = tab;
  const load = () => {
    const { useUnreadDeeds } = jest.requireActual<typeof import('./useUnreadDeeds')>('./useUnreadDeeds');
    return {
      ...jest.requireActual<typeof import('../store/session')>('../store/session'),
      ...jest.requireActual<typeof import('../store/deeds')>('../store/deeds'),
      alerts: jest.requireActual<typeof import('../platform/alert')>('../platform/alert'),
      pages: tab.world.pages(),
      Notices() {
        useUnreadDeeds();
        return null;
      },
    };
  };
  const loaded: ReturnType<typeof load>[] = [];
  jest.isolateModules(() => loaded.push(load()));
  return loaded[0]!;
}

interface ShownProps {
  Screen?: ComponentType;
  route: Page;
  stack: readonly Page[];
}

function Shown({ Screen, route, stack }: ShownProps) {
  const isFocused = () => route === stack.at(-1);
  const navigation = { isFocused, addListener: () => () => {}, getState: () => ({ routes: stack }) };
  return (
    <NavigationContext value={navigation as never}>
      <NavigationRouteContext value={route as never}>{Screen && <Screen />}</NavigationRouteContext>
    </NavigationContext>
  );
}

/** The words that pieces of the kit, and what is within them, would show. */
function wordsIn(shown: unknown): string {
  if (typeof shown === 'string') return shown;
  if (Array.isArray(shown)) return shown.map(wordsIn).filter(Boolean).join(' ');
  const { title, message, codeError, headline, number, children } = Object(Object(shown).props);
  return shown ? wordsIn([title, message, codeError, headline, number, children]) : '';
}

type Route = [name: string, inner?: { screen?: string; params?: object }];
const pageOf = ([name, { screen, params } = {}]: Route): Page => ({ name: screen ?? name, params });

/** What lies below the app, for each of its starts. */
const below: Record<string, (tab: Tab) => object> = {
  '../platform/storage': (tab) => ({
    storage: {
      isShared: !tab.world.isPhone,
      read: async (name: string) => tab.kept.get(name),
      write: async (name: string, text: string) => tab.isOpen && tab.kept.set(name, text),
    },
  }),
  '../platform/network': () => ({ isOffline: async () => false }),
  '../platform/device': () => ({ deviceId: () => '', ipAddress: async () => '' }),
  '../platform/pageStays': () => jest.requireActual('../platform/pageStays.web'),
  '../platform/isBehind': (tab) => ({ isBehind: () => tab.world.tab !== tab }),
  '../platform/useForeground': (tab) => ({ useForeground: (back: () => void) => (tab.comeBack = back) }),
  '../platform/otherTabs'(tab) {
    if (tab.world.isPhone) return jest.requireActual('../platform/otherTabs');
    const { joinTabs } = jest.requireActual<typeof OtherTabs>('../platform/otherTabs.web');
    return {
      isWordLeft: async () => {},
      joinTabs(...joining: Parameters<typeof joinTabs>) {
        opening = tab;
        const { tell, leave } = joinTabs(...joining);
        tab.leaving.push(leave);
        return { tell: () => tab.isOpen && tell(), leave };
      },
    };
  },
  '../api/RestApi': (tab) => ({
    CurrentApi: { setToken() {} },
    RestApi: {
      callGet: async () => ({ wallets: [] }),
      callPost: (path: string, fields: Fields) => tab.world.request(tab, path, fields),
    },
  }),
  '../api/ServerActionApi': (tab) => ({
    ServerActionApi: {
      async apicallback({ actionId = '', ...fields }: Fields) {
        return { code: 200, data: await tab.world.request(tab, actionId, fields) };
      },
    },
  }),
  '../navigation/NavigationService'(tab) {
    const open = (...route: Route) => tab.show(pageOf(route));
    return {
      NavigationService: {
        navigate: open,
        startAgain: open,
        openOver: (...route: Route) => tab.show(pageOf(route), tab.stack),
        finish(steps: string[], route?: Route) {
          const rest = tab.stack.filter(({ key }) => !steps.includes(key));
          tab.show(route && pageOf(route), rest);
        },
        canOpen: () => true,
        isOpen: (screen: string) => tab.stack.some(({ key }) => key === screen),
      },
    };
  },
};
for (const [name, make] of Object.entries(below)) jest.doMock(name, () => make(opening));

/** Nothing is drawn: a piece of the kit is what it is given. */
const kit = new Proxy({}, { get: (_, name) => name === '__esModule' || name });
for (const folder of ['components', 'flows']) {
  const files = readdirSync(`src/${folder}`, { recursive: true, encoding: 'utf8' });
  for (const file of files) if (/(?<!test)\.tsx$/.test(file)) jest.doMock(`../${folder}/${file}`, () => kit);
}

// Packages know nothing of a start: all share them, or each would take ten times as long. A plugin that isn't shared would be
// laid over the last one by each.
const shared = [
  ...['react', 'react/jsx-runtime', 'react/jsx-dev-runtime', 'react/compiler-runtime', 'react-redux'],
  ...['react-native', '@react-navigation/native', '@reduxjs/toolkit', 'expo', 'expo-asset', 'expo-constants'],
  ...['dayjs', 'dayjs/plugin/utc', 'dayjs/plugin/customParseFormat', 'js-md5', 'valibot'],
].map((name) => [name, jest.requireActual(name)] as const);
for (const [name, loaded] of shared) jest.doMock(name, () => loaded);

/** What the browser does as it closes a page. */
const closing = new Map<() => void, Tab>();
const channels = new Set<Channel>();

class Channel {
  onmessage?: (message: { data: unknown }) => void;
  private readonly tab = opening;

  constructor(private readonly name: string) {
    channels.add(this);
  }

  postMessage(said: unknown) {
    const data = JSON.parse(JSON.stringify(said));
    const others = [...channels].filter((other) => other !== this && other.name === this.name);
    for (const other of others) setTimeout(() => other.tab.isOpen && other.onmessage?.({ data }), 1);
  }

  close() {
    channels.delete(this);
  }
}

Object.assign(globalThis, {
  IS_REACT_ACT_ENVIRONMENT: false,
  BroadcastChannel: Channel,
  /** What all tabs have: its own names are those of its texts. */
  localStorage: Object.create({
    getItem(this: Fields, name: string) {
      return this[name] ?? null;
    },
    setItem(this: Fields, name: string, text: string) {
      this[name] = text;
    },
    removeItem(this: Fields, name: string) {
      delete this[name];
    },
  }),
  addEventListener: (_: string, close: () => void) => closing.set(close, opening),
  removeEventListener: (_: string, close: () => void) => closing.delete(close),
});
