import { array, asyncProperty, boolean, check, constantFrom, record, type Arbitrary } from 'fast-check';

import { pesos } from '../money';
import { minute, second, Server, type Luck, type Transfer } from './lives.test.server';
import { Tab, type Fields } from './lives.test.tabs';

/**
 * Plays members' lives with money that a partner holds until a code comes, and tells the shortest in which it moves twice
 * unasked, or somebody reads what isn't true. `LIVES=5000` plays others each time, `LIFE` one of them again, and `PAST`
 * names what is known, so that lives go on.
 */
it('moves money once, and tells its member what became of it', async () => {
  const lives = process.env.LIVES;
  let story = '';
  const life = asyncProperty(service, boolean(), steps, async (...drawn) => {
    const member = new Life(...drawn);
    const fault = await member.live().catch((caught) => caught);
    member.end();
    if (!fault) return;
    story = member.story.join('\n');
    throw fault;
  });
  const usual = { numRuns: Number(lives ?? 25), seed: lives ? undefined : 1 };
  const { failed, errorInstance, ...found } = await check(life, {
    ...usual,
    ...JSON.parse(process.env.LIFE ?? '{}'),
  });
  if (!failed) return;
  const again = JSON.stringify({ seed: found.seed, path: found.counterexamplePath, endOnFailure: true });
  const message = `${story}\n\nFound in life ${found.numRuns}. Again: LIFE='${again}'`;
  throw Object.assign(Object(errorInstance), { message });
}, 3_600_000);

const past = RegExp(process.env.PAST ?? '^$');

const service = constantFrom('maya', 'cebuana');

/** What a member does next, and all that it meets. */
const step = record({
  does: constantFrom(
    ...(['enterCode', 'enterCode', 'enterCode', 'reload', 'reload', 'changeTab', 'changeTab'] as const),
    ...(['lookUp', 'send', 'leave', 'reopen', 'askForCode', 'wait', 'changePlaces'] as const),
  ),
  amount: constantFrom<string[]>('6000', '6000', '6000', '7000'),
  /** follows a notice to where it leads */
  isCurious: boolean(),
  line: constantFrom<Luck['line'][]>('good', 'good', 'good', 'slow', 'slow', 'late', 'lost', 'cut'),
  order: constantFrom<Luck['order'][]>('waits', 'waits', 'waits', 'waits', 'done', 'off'),
  code: constantFrom('right', 'right', 'right', 'right', 'wrong', 'old'),
  release: constantFrom<Luck['release'][]>('done', 'done', 'done', 'done', 'off'),
  usedCode: constantFrom<Luck['usedCode'][]>('declined', 'wrong'),
  time: constantFrom(minute, 15 * minute, 20 * 60 * minute),
});
const steps = array(step, { minLength: 1, maxLength: 10, size: 'max' });
type Step = (typeof steps extends Arbitrary<infer Drawn> ? Drawn : never)[number];

const lines = {
  good: '',
  slow: '; it arrives late',
  late: '; the answer comes late',
  lost: '; the answer is lost',
  cut: '; it never arrives',
};

/** What is said of a transfer, and whether that holds. The first whose words are found counts. */
const claims: { words: RegExp; holds: (transfer: Transfer, said: string) => unknown; isEnd?: boolean }[] = [
  {
    words: /could not confirm|still being done/i,
    // Without a number, it is about an order that had no answer: nobody can tell which transfer that became.
    holds: ({ isClear, number }, said) => !isClear || !said.includes(number),
  },
  { words: /waits for its code|on hold/i, holds: ({ isHeard, running }) => !isHeard || running },
  {
    words: /how this ended|no transaction waits/i,
    holds: ({ state, running }) => state !== 'waits' || running,
  },
  {
    words: /done this already|accepted|was sent|successful/i,
    holds: ({ state }) => state === 'done',
    isEnd: true,
  },
  {
    words: /declined|refused|incorrect/i,
    holds: ({ state, running }) => state !== 'done' || running,
    isEnd: true,
  },
  { words: /sent a verification code/i, holds: () => true },
];

const clients = { sender: { customerId: 1, C_ID: 1, C_FN: 'Ana' }, beneficiary: { B_ID: 2, B_FN: 'Ben' } };

/** The pages of each service, by their routes. */
const services = {
  maya: {
    pages() {
      const { Confirmation, CheckStatus } = jest.requireActual('../modules/sendmoney/clientSends/maya');
      return { MayaFinalSummary: Confirmation, CheckStatus };
    },
    confirm: (amount: string) => ({
      name: 'MayaFinalSummary',
      params: { quote: { ...clients, idTypeSelected: {}, smartmoneynumber: '0917', amount, charge: '5' } },
    }),
    search: 'CheckStatus',
  },
  cebuana: {
    pages() {
      const pages = jest.requireActual('../modules/sendmoney/clientSends/cebuana');
      return {
        CebuanaTotalSummary: pages.Confirmation,
        CebuanaEmailVerification: pages.Verification,
        CebuanaCheckReference: pages.CheckReference,
        CebuanaSuccess: pages.Receipt,
      };
    },
    confirm: (amount: string) => ({
      name: 'CebuanaTotalSummary',
      params: { order: { ...clients, currency: {}, amount, charge: '5', total: amount } },
    }),
    search: 'CebuanaCheckReference',
  },
};

/** A member with a phone or a browser. */
class Life {
  readonly story: string[] = [];
  readonly pages;
  /** the one in front */
  tab!: Tab;
  private tabs: Tab[] = [];
  private member = 'Ana';
  private now: Step;
  private readonly steps: Step[];
  private readonly service;
  private readonly server;
  /** what this member has seen before, and may grow old */
  private readonly seen = new Set<unknown>();

  constructor(
    name: keyof typeof services,
    readonly isPhone: boolean,
    drawn: Step[],
  ) {
    // Only Maya says that it won't send any more.
    this.steps = name === 'maya' ? drawn : drawn.map((next) => ({ ...next, release: 'done' }));
    this.service = services[name];
    this.server = new Server(name);
    this.pages = this.service.pages;
    this.now = drawn[0]!;
  }

  async live() {
    await this.open();
    const [first, ...later] = this.steps;
    for (const next of [{ ...first!, does: 'send' as const }, ...later]) {
      this.now = next;
      await this[next.does]();
    }
    this.now = { ...first!, line: 'good', order: 'done', isCurious: false };
    await this.settleUp();
    await this.changePlaces();
    await this.settleUp();
  }

  end() {
    for (const tab of this.tabs) tab.close();
    for (const name of Object.keys(localStorage)) localStorage.removeItem(name);
  }

  /** Reads what there is, in all tabs, and tries the same again. */
  private async settleUp() {
    await this.pass(20 * second);
    await this.leave();
    if (this.tabs.length > 1) await this.changeTab();
    await this.leave();
    const untold = this.own.find(({ isTold }) => !isTold);
    if (untold) this.fail(`Nobody has told what became of ${untold.number}.`);
    await this.reload();
    if (this.tab.alert) this.fail(`It is told again: "${this.tab.alert.message}"`);
    for (const amount of new Set(this.own.map((transfer) => transfer.amount))) {
      this.now = { ...this.now, amount };
      await this.send();
    }
  }

  async send() {
    const { amount, order } = this.now;
    await this.read();
    const fate = { waits: 'waits for a code', done: 'goes out', off: 'is refused' }[order];
    this.ask(`sends ${amount}, which ${fate}`);
    this.tab.show(this.service.confirm(amount));
    await this.pass(second);
    this.tab.find('onConfirm')?.onConfirm('password');
    await this.pass(2 * second);
  }

  async enterCode() {
    const { code, release, usedCode } = this.now;
    await this.read();
    if (!this.tab.find('onChangetext')) await this.lookUp();
    const field = this.tab.find('onChangetext');
    const { codes, state } = this.newest ?? {};
    if (!codes || !field || field.isSubmitting || this.tab.find('onConfirm')?.request.isBusy) return;
    const fate = release === 'off' ? ' (Maya declines it)' : '';
    this.ask(`enters the ${code} code${state === 'waits' ? fate : ` (used, and called ${usedCode})`}`);
    field.onChangetext({ right: codes.at(-1), old: codes[0], wrong: 'wrong' }[code]);
    await this.pass(5 * second);
    this.tab.find('onChangetext')?.onSubmit();
    await this.pass(2 * second);
  }

  async askForCode() {
    await this.read();
    const field = this.tab.find('onChangetext');
    if (!field) return;
    this.ask('wants another code');
    field.resend();
    await this.pass(2 * second);
  }

  async lookUp() {
    await this.read();
    if (!this.newest) return;
    const { number } = this.newest;
    this.ask(`looks up ${number}`);
    this.tab.show({ name: this.service.search, params: { trackno: number } });
    await this.search();
  }

  private async search() {
    await this.pass(second);
    await this.read();
    this.tab.find('onSearch')?.onSearch();
    await this.pass(2 * second);
  }

  /** One page may lie over another. */
  async leave() {
    await this.read();
    while (this.tab.stack.length > 0) {
      this.tell('leaves the page');
      this.tab.show(undefined, this.tab.stack.slice(0, -1));
      await this.pass(second);
      await this.read();
    }
  }

  async reload() {
    this.tell('loads the page anew');
    this.close();
    await this.open(this.tab.kept);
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
    if (!other) return this.open();
    this.tab = other;
    other.comeBack();
    if (other.member !== this.member) other.signIn(this.member);
    await this.pass(second);
  }

  async changePlaces() {
    await this.read();
    this.member = this.member === 'Ana' ? 'Ben' : 'Ana';
    this.tell(`signs out; ${this.member} signs in`);
    for (const tab of this.tabs) tab.signOut();
    this.seen.clear();
    await this.pass(second);
    this.tab.signIn(this.member);
    await this.pass(2 * second);
  }

  async wait() {
    const { time } = this.now;
    this.tell(`waits ${time / minute} minutes`);
    jest.setSystemTime(Date.now() + time - 20 * second);
    await this.pass(20 * second);
  }

  private async open(kept?: Map<string, string>) {
    this.tab = new Tab(this, kept);
    this.tabs.push(this.tab);
    // A tab that is loaded anew still has its session.
    if (kept) this.tab.signIn(this.member);
    await this.tab.start();
    if (!kept) this.tab.signIn(this.member);
    await this.pass(second);
  }

  private close() {
    this.tab.close();
    this.tabs = this.tabs.filter((tab) => tab !== this.tab);
  }

  /** Reads what is told, and closes it, or goes where it leads. */
  private async read() {
    for (let { alert } = this.tab; alert; { alert } = this.tab) {
      const { title, message, buttons } = alert;
      const button = buttons.find(({ isBest }) => isBest && this.now.isCurious) ?? buttons.at(-1);
      this.tell(`  reads "${title}: ${message}", and says "${button?.text}"`);
      this.tab.answer(button);
      await this.pass(second);
      if (button?.isBest) await this.search();
    }
  }

  /** Lets time go by, and looks at what is in front. */
  private async pass(time: number) {
    await jest.advanceTimersByTimeAsync(second);
    await this.look();
    if (time === second) return;
    await jest.advanceTimersByTimeAsync(time - second);
    await this.look();
  }

  /** Whatever is asked, nothing is wanted once more. */
  private async look(): Promise<void> {
    const { number, state } = this.server.repeated ?? {};
    this.server.repeated = undefined;
    if (number) this.fail(`The same goes out unasked: ${number} ${state === 'done' ? 'was sent' : 'waits'}.`);
    const { alert, words } = this.tab;
    this.judge(words);
    if (!alert) return;
    const { title, message, buttons } = alert;
    if (!this.seen.has(alert)) this.judge(`${title}: ${message}`);
    this.seen.add(alert);
    if (title !== 'Do it once more?') return;
    this.tell(`  is asked "${title} ${message}", and says "No"`);
    this.tab.answer(buttons.find(({ text }) => text === 'No'));
    await jest.advanceTimersByTimeAsync(1);
    return this.look();
  }

  /** Holds what is said against what is true of a transfer that it may mean. */
  private judge(said: string) {
    const claim = claims.find(({ words }) => words.test(said));
    if (!claim) return;
    const numbered = this.server.transfers.filter(({ number }) => said.includes(number));
    const priced = this.own.filter(({ amount }) => said.includes(pesos(amount)));
    const meant = [numbered, priced, this.own].find(({ length }) => length > 0) ?? [];
    const rightly = meant.filter((transfer) => this.own.includes(transfer) && claim.holds(transfer, said));
    if (rightly.length === 0) this.fail(`It isn't true: "${said}"`);
    for (const transfer of meant) transfer.isTold = true;
    if (!claim.isEnd || numbered.length === 0) return;
    for (const transfer of rightly) transfer.isClear ||= transfer.state !== 'waits';
  }

  request = (tab: Tab, path: string, fields: Fields) => this.server.request(tab, path, fields, this.now);

  private ask = (what: string) => this.tell(what + lines[this.now.line]);

  private tell(what: string) {
    this.story.push(what.replace(/\s*\n\s*/g, ' / '));
  }

  private fail(fault: string) {
    if (process.env.BOOK)
      console.log(
        JSON.stringify((this.tab as never as { app: { deeds: { list: unknown } } }).app.deeds.list, null, 1),
      );
    this.tell(`=> ${fault}`);
    if (!past.test(fault)) throw new Error(fault);
  }

  private get own() {
    return this.server.transfers.filter(({ member }) => member === this.member);
  }

  /** What the last code came for, unless its member knows how it ended. */
  private get newest() {
    return this.own.findLast(({ codes, isClear }) => codes.length > 0 && !isClear);
  }
}
