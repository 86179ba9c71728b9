import { type World, perWorld } from './World';

/** What tells one walk-in client from another; `birthDate` is written as 1990-03-05. */
export interface Person {
  firstName: string;
  middleName?: string;
  lastName: string;
  birthDate: string;
}

/** Somebody who sends or receives money at a member's counter. */
export interface Client extends Person {
  id: string;
  gender: string;
  /** with the "0" in front */
  mobile: string;
  email: string;
  address: string;
  country: string;
}

export interface IdType {
  id: string;
  description: string;
  idtype: 'PRIMARY' | 'SECONDARY';
}

export interface RegisteredId {
  id: string;
  owner: Person;
  type: IdType;
  number: string;
  expiry: Date;
}

const passport: IdType = { id: '1', description: 'PASSPORT', idtype: 'PRIMARY' };
const postalId: IdType = { id: '4', description: 'POSTAL ID', idtype: 'SECONDARY' };

export const idTypes: IdType[] = [
  passport,
  { id: '2', description: "DRIVER'S LICENSE", idtype: 'PRIMARY' },
  { id: '3', description: 'NATIONAL ID', idtype: 'PRIMARY' },
  postalId,
  { id: '5', description: "VOTER'S ID", idtype: 'SECONDARY' },
  { id: '6', description: 'SENIOR CITIZEN ID', idtype: 'SECONDARY' },
];

const known = perWorld(() => ({ clients: seedClients(), ids: seedIds() }));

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
  const client = { ...details, id: String(1001 + clients.length) };
  clients.push(client);
  return client;
}

/** Some partners leave the middle name out, or a blank before the first one. */
const key = ({ firstName, lastName, birthDate }: Person) =>
  [firstName, lastName, birthDate].map((text) => text.trim().toUpperCase()).join('|');

export const idsOf = (world: World, person: Person) =>
  known(world).ids.filter(({ owner }) => key(owner) === key(person));

/** Anyone's ID can be registered: whoever receives money need not be a client yet. */
export function registerId(world: World, id: Omit<RegisteredId, 'id'>): RegisteredId {
  const { ids } = known(world);
  const registered = { ...id, id: String(501 + ids.length) };
  ids.push(registered);
  return registered;
}

const ana = { firstName: 'ANA', middleName: 'LOPEZ', lastName: 'CRUZ', birthDate: '1990-03-05' };
const ben = { firstName: 'BEN', middleName: 'SANTOS', lastName: 'REYES', birthDate: '1985-11-20' };

const seedClients = (): Client[] => [
  {
    ...ana,
    id: '1001',
    gender: 'FEMALE',
    mobile: '09171230001',
    email: 'ana.cruz@example.com',
    address: '12 MABINI STREET, QUEZON CITY',
    country: 'PHILIPPINES',
  },
  {
    ...ben,
    id: '1002',
    gender: 'MALE',
    mobile: '09171230002',
    email: 'ben.reyes@example.com',
    address: '8 RIZAL AVENUE, CEBU CITY',
    country: 'PHILIPPINES',
  },
];

function seedIds(): RegisteredId[] {
  const expiry = new Date(new Date().getFullYear() + 4, 7, 14);
  return [
    { id: '501', owner: ana, type: passport, number: 'P1234567A', expiry },
    { id: '502', owner: ana, type: postalId, number: 'PRN100200300', expiry },
  ];
}
