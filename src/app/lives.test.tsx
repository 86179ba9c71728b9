import { readdirSync } from 'node:fs';

import { array, asyncProperty, boolean, check, constantFrom, record, type Arbitrary } from 'fast-check';
import type { ReactNode } from 'react';

import { day, hour, second, Server, type Luck, type Transfer } from './lives.test.server';
import type * as Tab from './lives.test.tab';

/**
 * Plays members' lives with money that a partner holds until a code comes, and tells the shortest in which it moves twice
 * unasked, or somebody reads what isn't true. `LIVES=5000` plays others each time, `LIFE` one of them again.
 */
it('moves money once, and tells its member what became of it', async () => {
  const lives = process.env.LIVES;
  const life = asyncProperty(constantFrom('maya', 'cebuana'), boolean(), steps, (...drawn) =>
    new Life(...drawn).live(),
  );
  const { failed, errorInstance, ...found } = await check(life, {
    ...{ numRuns: Number(lives ?? 50), seed: lives ? undefined : 1 },
    ...JSON.parse(process.env.LIFE ?? '{}'),
  });
  const { seed, counterexamplePath: path } = found;
  if (failed) throw Error(`${errorInstance}\n\nAgain: LIFE='${JSON.stringify({ seed, path })}'`);
}, 3_600_000);

/** What a member does next, and what its requests meet. */
const step = record({
  does: constantFrom(
    ...(['enterCode', 'enterCode', 'enterCode', 'reload', 'changeTab', 'lookUp'] as const),
    ...(['send', 'leave', 'reopen', 'changePlaces', 'sleep'] as const),
  ),
  amount: constantFrom('6000', '6000', '7000'),
  line: constantFrom<Luck['line'][]>('good', 'slow', 'late', 'lost'),
  isRefused: constantFrom(false, false, false, true),
});
const steps = array(step, { maxLength: 10, size: 'max' });
type Step = (typeof steps extends Arbitrary<infer Drawn> ? Drawn : never)[number];

/** Whoever comes to the end reads all that there is, and tries the same again. */
const end = (['leave', 'reload', 'send', 'leave', 'changePlaces'] as const).map((does): Step => ({
  does,
  amount: '6000',
  line: 'good',
  isRefused: false,
}));

/** What is said of a transfer, and when that is true. The first whose words are found counts. */
const claims: { words: RegExp; holds: (transfer: Transfer, said: string) => unknown; isEnd?: boolean }[] = [
  {
    words: /could not confirm|still being done/i,
    // Without a number, it is about an order that had no answer: nobody can tell which transfer that became.
    holds: ({ isNamed, number }, said) => !isNamed || !said.includes(number),
  },
  { words: /how this ended|no transaction waits/i, holds: ({ state }) => state !== 'waits' },
  {
    words: /done this already|accepted|approved|successful/i,
    holds: ({ state }) => state === 'done',
    isEnd: true,
  },
  { words: /declined|refused|incorrect/i, holds: ({ state }) => state !== 'done', isEnd: true },
  { words: /waits for its code|on hold/i, holds: ({ state }) => state === 'waits' },
  { words: /sent a verification code/i, holds: () => true },
];

const clients = { sender: { customerId: 1, C_ID: 1, C_FN: 'Ana' }, beneficiary: { B_ID: 2, B_FN: 'Ben' } };
const order = {
  ...clients,
  idTypeSelected: {},
  currency: {},
  smartmoneynumber: '0917',
  charge: '5',
};

/** The pages of each service: where one sends, and where one looks for what waits. */
const services = {
  maya: { summary: 'MayaFinalSummary', search: 'CheckStatus' },
  cebuana: { summary: 'CebuanaTotalSummary', search: 'CebuanaCheckReference' },
};

/** A member with a phone or a browser. */
class Life {
  private readonly story: string[] = [];
  private readonly server = new Server();
  private readonly pages;
  private member = 'Ana';
  private now = end[0]!;
  /** the one in front */
  private tab!: typeof Tab;
  private tabs: (typeof Tab)[] = [];

  constructor(
    service: keyof typeof services,
    private readonly isPhone: boolean,
    private readonly steps: Step[],
  ) {
    this.pages = services[service];
  }

  async live() {
    try {
      await this.open();
      for (const next of [...this.steps, ...end, ...end, end[0]!]) {
        this.now = next;
        await this[next.does]();
      }
      const untold = this.server.transfers.find(({ isTold, at }) => !isTold && Date.now() - at < day);
      if (untold) throw Error(`Nobody has told what became of ${untold.number}.`);
    } catch (fault) {
      throw [...this.story, `=> ${fault}`].join('\n');
    } finally {
      for (const tab of this.tabs) tab.close();
      left.clear();
    }
  }

  async send() {
    await this.read();
    const { amount } = this.now;
    this.ask(this.now, `sends ${amount}`);
    this.tab.show(this.pages.summary, { quote: { ...order, amount }, order: { ...order, amount } });
    await this.pass(second);
    this.tab.find('onConfirm')?.onConfirm('password');
    await this.pass(2 * second);
  }

  async enterCode() {
    await this.read();
    if (!this.newest || !this.tab.find('onChangetext')) return this.lookUp();
    this.ask(this.now, 'enters the code');
    this.tab.find('onChangetext')?.onChangetext('code');
    await this.pass(second);
    this.tab.find('onChangetext')?.onSubmit();
    await this.pass(2 * second);
  }

  async lookUp() {
    await this.read();
    const trackno = this.newest?.number;
    if (!trackno) return this.send();
    this.ask(this.now, `looks up ${trackno}`);
    this.tab.show(this.pages.search, { trackno });
    await this.pass(second);
    this.tab.find('onSearch')?.onSearch();
    await this.pass(2 * second);
  }

  /** Leaves the page for a while. */
  async leave() {
    await this.read();
    this.tell('leaves the page');
    this.tab.show();
    await this.pass(10 * second);
    await this.read();
  }

  async reload() {
    this.tell('loads the page anew');
    await this.open(this.close());
  }

  async reopen() {
    if (this.isPhone) return;
    this.tell('closes the tab, and opens another');
    this.close();
    await this.open();
  }

  async changeTab() {
    if (this.isPhone) return;
    const other = this.tabs.find((tab) => tab !== this.tab);
    this.tell(other ? 'goes to the other tab' : 'opens a second tab');
    this.tab.leaveApp();
    if (!other) return this.open();
    this.tab = other;
    other.look();
    await this.pass(second);
  }

  async changePlaces() {
    await this.read();
    this.member = this.member === 'Ana' ? 'Ben' : 'Ana';
    this.tell(`signs out; ${this.member} signs in`);
    for (const tab of this.tabs) {
      tab.signOut();
      tab.signIn(this.member);
    }
    await this.pass(second);
  }

  async sleep() {
    this.tell('waits 20 hours');
    await this.pass(20 * second);
    jest.setSystemTime(Date.now() + 20 * hour);
    await this.pass(second);
  }

  private async open(kept = new Map<string, string>()) {
    const tab = startApp();
    const isBehind = () => tab !== this.tab;
    const isOpen = () => this.tabs.includes(tab);
    const request = (fields: Tab.Fields) => this.server.request(this.member, fields, this.now, isOpen);
    this.tab = tab;
    this.tabs.push(tab);
    await tab.start({ isPhone: this.isPhone, kept, isBehind, request }, this.member);
    await this.pass(second);
  }

  private close() {
    this.tabs = this.tabs.filter((tab) => tab !== this.tab);
    return this.tab.close();
  }

  /** Reads what is told, and closes it. */
  private async read() {
    for (let alert = this.tab.shownAlert(); alert; alert = this.tab.shownAlert()) {
      this.tell(`  reads "${alert.title}: ${alert.message}"`);
      this.tab.answerAlert(alert.buttons.at(-1));
      await this.pass(second);
    }
  }

  /** Lets time go by, and looks at what is in front each second. */
  private async pass(time: number) {
    for (let left = time; left > 0; left -= second) {
      await jest.advanceTimersByTimeAsync(Math.min(left, second));
      await this.look();
    }
  }

  /** Whatever is asked, nothing is wanted once more. */
  private async look() {
    if (this.server.repeated) throw `The same goes out unasked: ${this.server.repeated.number}`;
    const alert = this.tab.shownAlert();
    this.judge(this.tab.words());
    if (alert) this.judge(`${alert.title}: ${alert.message}`);
    if (alert?.title !== 'Do it once more?') return;
    this.tell(`  is asked "${alert.message}", and says "No"`);
    this.tab.answerAlert(alert.buttons.find(({ text }) => text === 'No'));
    await this.pass(1);
  }

  /** Holds what is said against what is true of a transfer that it may mean. */
  private judge(said: string) {
    const claim = claims.find(({ words }) => words.test(said));
    if (!claim) return;
    const meant = this.own.filter(({ number }) => !/VP\d/.test(said) || said.includes(number));
    const rightly = meant.filter((transfer) => transfer.running || claim.holds(transfer, said));
    if (rightly.length === 0) throw `It isn't true: "${said}"`;
    for (const transfer of rightly) {
      transfer.isTold = true;
      if (!claim.isEnd || transfer.state === 'waits' || !claim.holds(transfer, said)) continue;
      transfer.isClear = true;
      // Without a number, it may have been said of another one.
      transfer.isNamed ||= said.includes(transfer.number);
    }
  }

  private ask({ line, isRefused }: Luck, what: string) {
    this.tell(`${what}${line === 'good' ? '' : `, ${line}`}${isRefused ? ', refused' : ''}`);
  }

  private tell(what: string) {
    this.story.push(what.replace(/\s*\n\s*/g, ' / '));
  }

  private get own() {
    return this.server.transfers.filter(({ member }) => member === this.member);
  }

  /** What the last code came for, unless its member knows how it ended. */
  private get newest() {
    return this.own.findLast(({ state, isClear }) => state !== 'refused' && !isClear);
  }
}

function startApp() {
  const loaded: (typeof Tab)[] = [];
  jest.isolateModules(() => loaded.push(jest.requireActual('./lives.test.tab')));
  return loaded[0]!;
}

// What draws keeps the clock that it finds.
jest.useFakeTimers();

/** What the tabs of a browser share. */
const channels = new Set<Channel>();
const left = new Map<string, string>();

class Channel {
  onmessage?: (message: { data: unknown }) => void;

  constructor(private readonly name: string) {
    channels.add(this);
  }

  postMessage(data: unknown) {
    const others = [...channels].filter((other) => other !== this && other.name === this.name);
    for (const other of others) setTimeout(() => channels.has(other) && other.onmessage?.({ data }), 1);
  }

  close() {
    channels.delete(this);
  }
}

Object.assign(globalThis, {
  IS_REACT_ACT_ENVIRONMENT: false,
  BroadcastChannel: Channel,
  localStorage: {
    getItem: (name: string) => left.get(name) ?? null,
    setItem: (name: string, text: string) => left.set(name, text),
  },
  addEventListener() {},
  removeEventListener() {},
});

/** A piece of the kit shows its words alone. */
function Piece({ message, codeError, headline, number, children }: Record<string, ReactNode>) {
  return (
    <>
      {message} {codeError} {headline} {number} {children}
    </>
  );
}

const kit = new Proxy({}, { get: (_, name) => name === '__esModule' || Piece });
for (const folder of ['components', 'flows']) {
  for (const file of readdirSync(`src/${folder}`, { recursive: true, encoding: 'utf8' })) {
    if (file.endsWith('.tsx')) jest.doMock(`../${folder}/${file}`, () => kit);
  }
}

// Packages know nothing of a start: all share them.
jest.requireActual('./lives.test.tab');
for (const file of Object.keys(require.cache)) {
  if (!/node_modules|src.(components|\w+\.ts)/.test(file)) continue;
  const loaded = jest.requireActual(file);
  jest.doMock(file, () => loaded);
}
jest.resetModules();
