import { type Client, ana, ben } from './clients';
import { Refusal } from './Refusal';
import { type Member, type World, perWorld } from './World';

export type Partner = 'Velmora Padala' | 'IRemit' | 'Cebuana';

/** Money that waits for somebody who collects it in cash at a member's counter. */
export interface Remittance {
  partner: Partner;
  reference: string;
  sender: Client;
  beneficiary: Client;
  /** in centavos, like what the member earns who hands it out */
  amount: number;
  charge?: number;
  /** why nobody can collect it any more */
  ended?: 'paid out' | 'cancelled' | 'refunded';
}

const remittances = perWorld(() => new Map(demoRemittances().map((each) => [each.reference, each])));

export function addRemittance(world: World, remittance: Remittance) {
  remittances(world).set(remittance.reference, remittance);
}

export function findRemittance(world: World, partner: Partner, reference: string): Remittance {
  const found = remittances(world).get(reference.toUpperCase());
  if (found?.partner !== partner) throw new Refusal('Reference number not found');
  return found;
}

/** Payouts check it at the look-up alone: one that the app repeats must show in the wallet. */
export function checkWaiting({ ended }: Remittance) {
  if (ended) throw new Refusal(`This remittance was ${ended} already`);
}

export function payOut(world: World, member: Member, remittance: Remittance) {
  const { partner, amount, charge = 0 } = remittance;
  remittance.ended = 'paid out';
  return creditPayout(world, member, `${partner} payout`, amount + charge);
}

/** Gives a member back what was handed out in cash. */
export function creditPayout(world: World, member: Member, transType: string, amount: number) {
  const transaction = world.credit(member, { transType: transType.toUpperCase(), amount });
  world.countMove(member, transaction);
  return transaction;
}

function demoRemittances(): Remittance[] {
  const ofPartner = (partner: Partner, prefix: string, charge?: number): Remittance[] => [
    { partner, charge, reference: `${prefix}1001`, sender: ben, beneficiary: ana, amount: 250_000 },
    { partner, charge, reference: `${prefix}1002`, sender: ana, beneficiary: ben, amount: 150_075 },
    {
      ...{ partner, charge, reference: `${prefix}1003`, sender: ben, beneficiary: ana, amount: 80_000 },
      ended: 'paid out',
    },
  ];
  return [
    ...ofPartner('Velmora Padala', 'PADALA', 2_500),
    ...ofPartner('IRemit', '900'),
    ...ofPartner('Cebuana', 'CEB'),
  ];
}
