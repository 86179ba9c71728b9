import { randomBytes } from 'node:crypto';

import { Refusal, lostSession } from './Refusal';
import { seedMembers } from './seed';

/** All balances and amounts are in centavos, or in the hundredth part of the wallet's own currency. */
export interface Wallet {
  name: string;
  balance: number;
}

export interface Transaction {
  trackingNumber: string;
  transType: string;
  amount: number;
  charge: number;
  income: number;
  balanceBefore: number;
  balanceAfter: number;
  createdAt: Date;
}

export interface Member {
  regcode: string;
  username: string;
  password: string;
  transactionPassword: string;
  firstName: string;
  middleName: string;
  lastName: string;
  email: string;
  mobile: string;
  userLevel: number;
  kyc: { status: string; level: string };
  flags: Record<string, number>;
  /** a code is asked for at sign-in and before money moves */
  needsCodes: boolean;
  /** the devices that may sign in, where each must be activated first */
  activatedDevices?: Set<string>;
  /** in the order of the wallet list; the first is the peso wallet */
  wallets: [peso: Wallet, load: Wallet, ...foreign: Wallet[]];
  /** newest first */
  transactions: Transaction[];
}

export interface Session {
  token: string;
  member: Member;
  /** the sign-in's own code has been passed, or none was needed */
  isConfirmed: boolean;
  /** a code has been passed since the last money move was begun */
  hasPassedCode: boolean;
}

export interface Message {
  to: string;
  text: string;
  code?: string;
}

interface Payment extends Pick<Transaction, 'transType' | 'amount'> {
  charge?: number;
  trackingNumber?: string;
  /** the wallet's name; without it the peso wallet */
  wallet?: string;
}

type Move = Pick<Transaction, 'trackingNumber' | 'transType' | 'amount'>;

/** Everything that the servers know. A reset makes a new one. */
export class World {
  readonly members = seedMembers();
  readonly sessions = new Map<string, Session>();
  readonly messages: Message[] = [];
  readonly moves: (Move & { regcode: string })[] = [];
  private lastTrackingNumber = 7_300_000_000;

  constructor(private readonly onMessage: (message: Message) => void) {}

  member(regcode: string): Member {
    const member = this.members.find((each) => each.regcode === regcode);
    if (!member) throw new Refusal('Member not found');
    return member;
  }

  send(message: Message) {
    this.messages.push(message);
    this.onMessage(message);
  }

  openSession(member: Member, isConfirmed: boolean): Session {
    const token = randomBytes(16).toString('hex');
    const session = { token, member, isConfirmed, hasPassedCode: false };
    this.sessions.set(token, session);
    return session;
  }

  session(token: string | undefined, regcode: string | undefined): Session {
    const session = this.sessions.get(token ?? '');
    if (!session?.isConfirmed || session.member.regcode !== regcode) throw lostSession();
    return session;
  }

  nextTrackingNumber() {
    return `VP${++this.lastTrackingNumber}`;
  }

  checkBalance(member: Member, amount: number, charge: number, wallet?: string) {
    if (amount <= 0) throw new Refusal('Invalid amount');
    if (amount + charge > walletOf(member, wallet).balance) throw new Refusal('Insufficient balance');
  }

  /** Takes money out of one of the member's wallets. */
  pay(member: Member, payment: Payment): Transaction {
    const { amount, charge = 0, wallet } = payment;
    this.checkBalance(member, amount, charge, wallet);
    const transaction = this.enter(member, payment, -amount - charge);
    this.countMove(member, transaction);
    return transaction;
  }

  /** Puts money into one of the member's wallets. Where the app asked for that itself, count the move too. */
  credit(member: Member, payment: Payment): Transaction {
    return this.enter(member, payment, payment.amount);
  }

  /** Notes down what the app must ask for only once, so that journeys find a repetition. */
  countMove({ regcode }: Member, { trackingNumber, transType, amount }: Move) {
    this.moves.push({ regcode, trackingNumber, transType, amount });
  }

  private enter(member: Member, { wallet: name, ...payment }: Payment, change: number): Transaction {
    const wallet = walletOf(member, name);
    const balanceBefore = wallet.balance;
    wallet.balance += change;
    const transaction = {
      trackingNumber: this.nextTrackingNumber(),
      charge: 0,
      income: 0,
      ...payment,
      balanceBefore,
      balanceAfter: wallet.balance,
      createdAt: new Date(),
    };
    member.transactions.unshift(transaction);
    return transaction;
  }
}

export function walletOf(member: Member, name = 'Wallet'): Wallet {
  const wallet = member.wallets.find((each) => each.name === name);
  if (!wallet) throw new Refusal(`Unknown wallet: ${name}`);
  return wallet;
}

/** What one service remembers; it begins anew with each world. */
export function perWorld<State>(create: () => State) {
  const states = new WeakMap<World, State>();
  return (world: World): State => {
    const state = states.get(world) ?? create();
    states.set(world, state);
    return state;
  };
}
