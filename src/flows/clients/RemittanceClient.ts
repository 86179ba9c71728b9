import { carried, id, maybe, rows, shown, type Answered } from '../../api/answers';
import { fullName } from '../../api/fullName';
import type { ClientRecords } from './ClientChoice';

const client = {
  /** tells one client from another, or else the card does; a new one has none until it is searched for */
  ids: maybe(id),
  fullname: carried,
  fname: carried,
  mname: carried,
  lname: carried,
  /** "1990-03-05" */
  bdate: carried,
  address: carried,
  email: carried,
  mobileno: carried,
  /** by which the sends name the client */
  loyaltycardno: carried,
};

/** A walk-in client of the network: a row of its client search, or what a form has just registered. */
export type RemittanceClient = Answered<typeof client>;

export const foundClients = { result: rows(client) };
export type FoundClients = Answered<typeof foundClients>;

export const remittanceClients: ClientRecords<RemittanceClient, { data: FoundClients }> = {
  clientsIn: ({ data }) => data.result,
  idOf: ({ ids, loyaltycardno }) => ids ?? loyaltycardno,
  rowOf: (client) => ({
    name: clientName(client),
    aside: shown(client.mobileno),
    detail: shown(client.address),
  }),
  markOf: ({ bdate, loyaltycardno }) => [bdate, loyaltycardno].map(shown).filter(Boolean).join(' • '),
};

/** Without a middle name, servers join the others by two blanks. */
export const clientName = ({ fullname, fname, mname, lname }: Partial<RemittanceClient>) =>
  shown(fullname).replace(/ +/g, ' ') || fullName(fname, mname, lname);

/** What the summaries show of a client. */
export const clientRows = (client: Partial<RemittanceClient> = {}) =>
  [
    ['First Name', shown(client.fname)],
    ['Last Name', shown(client.lname)],
    ['Birth Date', shown(client.bdate)],
    ['Address', shown(client.address)],
    ['Email Address', shown(client.email)],
    ['Mobile Number', shown(client.mobileno)],
  ] as const;
