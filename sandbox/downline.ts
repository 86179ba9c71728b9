import { Refusal } from './Refusal';
import { type Member, type World, perWorld } from './World';

/** Where a member stands in the network. */
export interface Place {
  /** who brought the member in */
  sponsor: string;
  /** the member directly above */
  upline: string;
  /** on which side of the upline: L or R */
  position: string;
}

type Name = Pick<Member, 'regcode' | 'firstName' | 'middleName' | 'lastName'>;

interface Placed extends Name, Place {
  entered: Date;
}

/** The side that a lone right child leaves free. */
export const freePlace: Place = { sponsor: 'VLM1002744', upline: 'VLM5100237', position: 'L' };

export function checkPlace(world: World, { sponsor, upline, position }: Place) {
  if (!isKnown(world, sponsor)) throw new Refusal('Direct referral not found');
  if (!isKnown(world, upline)) throw new Refusal('Upline not found');
  if (position !== 'L' && position !== 'R') throw new Refusal('Invalid position');
  const isTaken = places(world).some((each) => each.upline === upline && each.position === position);
  if (isTaken) throw new Refusal('This position is already taken');
}

export function takePlace(world: World, { regcode, firstName, middleName, lastName }: Name, place: Place) {
  checkPlace(world, place);
  places(world).push({ regcode, firstName, middleName, lastName, ...place, entered: new Date() });
}

/** Everybody below the member, each after those above, with how many generations down they stand. */
export function downlineOf(world: World, regcode: string, depth = 1): (Placed & { depth: number })[] {
  const children = places(world).filter(({ upline }) => upline === regcode);
  return children.flatMap((child) => [{ ...child, depth }, ...downlineOf(world, child.regcode, depth + 1)]);
}

const isKnown = (world: World, regcode: string) =>
  [...world.members, ...places(world)].some((member) => member.regcode === regcode);

const places = perWorld(() =>
  seeds.map(([regcode, upline, position, sponsor, firstName, middleName, lastName], index): Placed => ({
    regcode,
    upline,
    position,
    sponsor,
    firstName,
    middleName,
    lastName,
    entered: new Date(Date.now() - (400 - 29 * index) * 86_400_000),
  })),
);

const seeds = [
  ['VLM2051938', 'VLM1002744', 'L', 'VLM1002744', 'JOSE', 'CRUZ', 'PEÑA'],
  ['VLM5100237', 'VLM1002744', 'R', 'VLM1002744', 'ELENA', 'BAUTISTA', 'RAMOS'],
  ['VLM31072', 'VLM2051938', 'L', 'VLM1002744', 'ANA', '', 'DIZON'],
  ['VLM5100312', 'VLM2051938', 'R', 'VLM2051938', 'PEDRO', 'LUNA', 'AQUINO'],
  ['VLM5100418', 'VLM5100237', 'R', 'VLM1002744', 'CARLO', 'MENDOZA', 'OCAMPO'],
  ['VLM5100525', 'VLM31072', 'L', 'VLM31072', 'GRACE', 'TORRES', 'SALAZAR'],
  ['VLM5100631', 'VLM5100418', 'L', 'VLM5100237', 'MIGUEL', 'SANTIAGO', 'LIM'],
  ['VLM5100744', 'VLM5100418', 'R', 'VLM5100418', 'ROSA MARIA', 'DE LEON', 'CASTILLO'],
  ['VLM5100850', 'VLM5100525', 'L', 'VLM5100525', 'NOEL', 'PASCUAL', 'IGNACIO'],
  ['VLM5100962', 'VLM5100744', 'R', 'VLM5100744', 'TERESA', 'FLORES', 'MANALO'],
  ['VLM5101077', 'VLM5100850', 'L', 'VLM5100850', 'DANILO', 'REYES', 'TOLENTINO'],
  ['VLM5101183', 'VLM5101077', 'R', 'VLM5101077', 'LIZA', 'GOMEZ', 'NAVARRO'],
] as const;
