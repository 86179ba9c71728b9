import { type World, perWorld } from './World';

/** What tells one walk-in client from another. Days are written as 1990-03-05. */
export interface Person {
  firstName: string;
  middleName?: string;
  lastName: string;
  birthDate: string;
}

/** Somebody who sends or receives money at a member's counter. */
export interface Client extends Person {
  id: number;
  gender: string;
  /** with the "0" in front */
  mobile: string;
  email: string;
  address: string;
  country: string;
}

export interface IdType {
  id: number;
  description: string;
  idtype: 'PRIMARY' | 'SECONDARY';
}

export interface RegisteredId {
  id: number;
  owner: Person;
  type: IdType;
  number: string;
  /** the last day on which it is valid; some are for life, and say nothing */
  expiry: string;
}

const passport: IdType = { id: 1, description: 'PASSPORT', idtype: 'PRIMARY' };
const postalId: IdType = { id: 4, description: 'POSTAL ID', idtype: 'SECONDARY' };

export const idTypes: IdType[] = [
  passport,
  { id: 2, description: "DRIVER'S LICENSE", idtype: 'PRIMARY' },
  { id: 3, description: 'NATIONAL ID', idtype: 'PRIMARY' },
  postalId,
  { id: 5, description: "VOTER'S ID", idtype: 'SECONDARY' },
  { id: 6, description: 'SENIOR CITIZEN ID', idtype: 'SECONDARY' },
];

export const ana: Client = {
  id: 1001,
  firstName: 'ANA',
  middleName: '',
  lastName: 'CRUZ',
  birthDate: '1990-03-05',
  gender: 'FEMALE',
  mobile: '09171230001',
  email: 'ana.cruz@example.com',
  address: '12 MABINI STREET, QUEZON CITY',
  country: 'PHILIPPINES',
};

export const ben: Client = {
  id: 1002,
  firstName: 'BEN',
  middleName: 'SANTOS',
  lastName: 'REYES',
  birthDate: '1985-11-20',
  gender: 'MALE',
  mobile: '09171230002',
  email: '',
  address: '8 RIZAL AVENUE, CEBU CITY',
  country: 'PHILIPPINES',
};

const expiry = `${new Date().getFullYear() + 4}-08-14`;
const anasIds: RegisteredId[] = [
  { id: 501, owner: ana, type: passport, number: 'P1234567A', expiry },
  { id: 502, owner: ana, type: postalId, number: 'PRN100200300', expiry: '' },
];

const known = perWorld(() => ({ clients: [ana, ben], ids: [...anasIds] }));

export const clientsOf = (world: World) => known(world).clients;

/** Finds clients by any words of the name, or by the mobile number. */
export function findClients(world: World, text: string): Client[] {
  const words = text.trim().toUpperCase().split(/\s+/);
  return clientsOf(world).filter(({ firstName, middleName = '', lastName, mobile }) => {
    const told = [firstName, middleName, lastName, mobile].join(' ').toUpperCase();
    return words.every((word) => told.includes(word));
  });
}

export function registerClient(world: World, details: Omit<Client, 'id'>): Client {
  const clients = clientsOf(world);
  const client = { ...details, id: 1001 + clients.length };
  clients.push(client);
  return client;
}

/** The IDs that were registered under a name and birth date. */
export const idsOf = (world: World, person: Person) =>
  known(world).ids.filter(({ owner }) => isNamed(owner, person) && owner.birthDate === person.birthDate);

/** Whether an ID is in somebody's name. */
export const isIdOf = (world: World, id: string, client: Person) =>
  known(world).ids.some((each) => String(each.id) === id && isNamed(each.owner, client));

/** Some partners leave the middle name out, or have a blank before the first one. */
const isNamed = (one: Person, other: Person) => nameKey(one) === nameKey(other);
const nameKey = ({ firstName, lastName }: Person) =>
  [lastName, firstName].map((name) => name.trim().toUpperCase()).join();

/** Anyone's ID can be registered: whoever receives money need not be a client yet. */
export function registerId(world: World, id: Omit<RegisteredId, 'id'>): RegisteredId {
  const { ids } = known(world);
  const registered = { ...id, id: 501 + ids.length };
  ids.push(registered);
  return registered;
}
