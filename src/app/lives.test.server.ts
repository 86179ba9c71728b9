import type { Fields } from './lives.test.tab';

export const second = 1000;
const minute = 60 * second;
export const hour = 60 * minute;
export const day = 24 * hour;

/** An order, as the server knows it. */
export interface Transfer {
  member: string;
  amount: string;
  number: string;
  state: 'refused' | 'waits' | 'done' | 'declined';
  /** since when */
  at: number;
  /** how many requests about it are under way */
  running: number;
  /** The app knows its number: else nobody can tell that a release was about this order. */
  isNumbered?: boolean;
  /** Its member was told something of it. */
  isTold?: boolean;
  /** Its member has read how it ended. */
  isClear?: boolean;
  /** … by its number. */
  isNamed?: boolean;
}

/** What a request meets. */
export interface Luck {
  /** It arrives 10 seconds late, or its answer does, or that is lost. */
  line: 'good' | 'slow' | 'late' | 'lost';
  /** The partner won't do it, or says so of what it has done. */
  isRefused: boolean;
}

/** Keeps the members' accounts: it sends what waits once, and tells what is true. */
export class Server {
  readonly transfers: Transfer[] = [];
  /** The like of it has gone out once more, though its member never wanted that. */
  repeated?: Transfer;

  async request(member: string, fields: Fields, { line, isRefused }: Luck, isOpen: () => boolean) {
    const transfer =
      this.transfers.find(({ number }) => number === fields.trackno) ?? this.begin(member, fields);
    transfer.running += 1;
    if (line === 'slow') await pause(10 * second);
    const answer = act(transfer, fields, isRefused);
    await pause(line === 'late' ? 9600 : 400);
    transfer.running -= 1;
    if (line === 'lost' || !isOpen()) throw { message: 'Not reached', kind: 'unanswered' };
    transfer.isNumbered ||= !fields.trackno;
    if (typeof answer === 'string') throw { message: answer };
    return answer;
  }

  private begin(member: string, { totalAmount = '', amount = totalAmount }: Fields) {
    const isAlike = (earlier: Transfer) => earlier.member === member && earlier.amount === amount;
    this.repeated ??= this.transfers.find((earlier) => isAlike(earlier) && mustBeAsked(earlier));
    const number = `VP${1001 + this.transfers.length}`;
    const transfer: Transfer = { member, amount, number, state: 'refused', at: Date.now(), running: 0 };
    this.transfers.push(transfer);
    return transfer;
  }
}

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** It waits, or was done a short while ago, or nobody knows that it was. */
const mustBeAsked = ({ state, at, isClear }: Transfer) =>
  (state === 'waits' || state === 'done') && Date.now() - at < (isClear ? 10 * minute : day);

/** Answers, or refuses by a mere text. Maya's code has another name than Cebuana's. */
function act(transfer: Transfer, { trackno, vcode, verificationCode }: Fields, isRefused: boolean) {
  const become = (state: Transfer['state']) =>
    answerOn(Object.assign(transfer, { state, at: transfer.isNumbered ? Date.now() : transfer.at }));
  if (!trackno) return isRefused ? 'Refused' : become('waits');
  if (!vcode && !verificationCode) return answerOn(transfer);
  if (transfer.state === 'waits') return become(isRefused && verificationCode ? 'declined' : 'done');
  if (vcode) return 'No transaction waits.';
  return isRefused ? answerOn({ ...transfer, state: 'declined' }) : 'Incorrect code';
}

/** Each partner reads its own part. */
const answerOn = ({ state, number }: Transfer) => ({
  data: { smartpaymayaLog: { status: statuses[state], trackingNumber: number } },
  ...{ S: state === 'waits' ? '2' : '1', TN: number, RF: `C${number}` },
});

const statuses = { refused: 'DECLINED', waits: 'OTP', done: 'APPROVED', declined: 'DECLINED' };
