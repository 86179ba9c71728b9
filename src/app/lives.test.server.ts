import type { Fields, Tab } from './lives.test.tabs';

export const second = 1000;
export const minute = 60 * second;
export const day = 24 * 60 * minute;

/** An order, as the server knows it. */
export interface Transfer {
  member: string;
  amount: string;
  number: string;
  codes: string[];
  state: 'waits' | 'done' | 'off';
  /** since when */
  at: number;
  /** how many requests about it are under way */
  running: number;
  /** An answer came since it ended. */
  isHeard?: boolean;
  /** Its member was told something of it. */
  isTold?: boolean;
  /** Its member has read how it ended. */
  isClear?: boolean;
}

/** What a request meets. */
export interface Luck {
  line: 'good' | 'slow' | 'late' | 'lost' | 'cut';
  order: Transfer['state'];
  release: 'done' | 'off';
  /** what is said of a code that has released already */
  usedCode: 'declined' | 'wrong';
}

/** Keeps the members' accounts: it sends what waits once, and tells what is true. */
export class Server {
  readonly transfers: Transfer[] = [];
  /** What has gone out once more, though its member never wanted that. */
  repeated?: Transfer;

  constructor(private readonly partner: keyof typeof partners) {}

  async request(tab: Tab, path: string, { trackno, ...fields }: Fields, luck: Luck) {
    const { line } = luck;
    const transfer =
      this.transfers.find(({ number }) => number === trackno) ?? this.begin(tab.member, fields);
    transfer.running += 1;
    if (line === 'slow') await pause(10 * second);
    const answer = line === 'cut' ? undefined : this.act(transfer, path, fields, luck);
    await pause(line === 'late' ? 10 * second : 300);
    transfer.running -= 1;
    if (!tab.isOpen) return new Promise(() => {});
    if (!answer || line === 'lost') throw { message: 'Not reached', kind: 'unanswered' };
    transfer.isHeard = transfer.state !== 'waits';
    if (typeof answer === 'string') throw { message: answer };
    return answer;
  }

  private begin(member: string, { totalAmount, amount = totalAmount! }: Fields) {
    const number = `VP${1001 + this.transfers.length}`;
    const transfer: Transfer = { member, amount, number, codes: [], state: 'off', at: 0, running: 0 };
    this.transfers.push(transfer);
    return transfer;
  }

  /** Answers, or refuses by a mere text. */
  private act(
    transfer: Transfer,
    path: string,
    { verificationCode, vcode = verificationCode }: Fields,
    luck: Luck,
  ) {
    const { at, codes, number, state } = transfer;
    const answer = partners[this.partner];
    const become = (next: Transfer['state']) => Object.assign(transfer, { state: next, at: Date.now() });
    if (!at) {
      if (luck.order === 'off') return 'Refused';
      this.repeated ??= this.transfers.find((earlier) => isAlike(earlier, transfer) && mustBeAsked(earlier));
      if (luck.order === 'waits') codes.push(`${number}-1`);
      return answer(become(luck.order));
    }
    const isUsed = state !== 'waits';
    if (isUsed && this.partner === 'cebuana') return 'No transaction waits.';
    if (/resend/i.test(path)) {
      codes.push(`${number}-${codes.length + 1}`);
      return { S: '1' };
    }
    if (!vcode) return answer(transfer);
    if (isUsed) return luck.usedCode === 'wrong' ? 'Incorrect code' : answer({ ...transfer, state: 'off' });
    if (vcode !== codes.at(-1)) return 'Not that code';
    return answer(become(luck.release));
  }
}

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

const isAlike = (one: Transfer, other: Transfer) =>
  one !== other && one.member === other.member && one.amount === other.amount;

/** It was done a short while ago, or waits, or nobody knows that it was done. */
const mustBeAsked = ({ state, at, isClear }: Transfer) =>
  state !== 'off' && Date.now() - at < (state === 'done' && isClear ? 10 * minute : day);

/** How each says what became of a transfer. */
const partners = {
  maya({ state, number }: Transfer) {
    const words = {
      waits: ['OTP', 'Held'],
      done: ['APPROVED', 'It was sent'],
      off: ['DECLINED', 'Declined'],
    };
    const [status, remarks] = words[state];
    return {
      data: { smartpaymayaLog: { status, trackingNumber: number, remarks: `${remarks}: ${number}` } },
    };
  },
  cebuana: ({ state, number }: Transfer) => ({
    S: state === 'waits' ? '2' : '1',
    TN: number,
    RF: `C${number}`,
  }),
};
