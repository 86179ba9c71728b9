import { maybe, rows, text, words, type Answered } from '../../api/answers';
import type { ClientRecords } from './ClientChoice';

const client = {
  /** tells one client from another; a new one has none until it is searched for */
  ids: maybe(text),
  fullname: text,
  fname: words,
  mname: words,
  lname: words,
  /** "1990-03-05" */
  bdate: words,
  address: words,
  email: words,
  mobileno: words,
  /** by which the sends name the client */
  loyaltycardno: maybe(text),
};

/** A walk-in client of the network: a row of its client search, or what a form has just registered. */
export type RemittanceClient = Answered<typeof client>;

export const foundClients = { result: rows(client) };
export type FoundClients = Answered<typeof foundClients>;

export const remittanceClients: ClientRecords<RemittanceClient, { data: FoundClients }> = {
  clientsIn: ({ data }) => data.result,
  idOf: ({ ids }) => ids,
  rowOf: ({ fullname, mobileno, address }) => ({ name: fullname, aside: mobileno, details: [address] }),
};

/** What the summaries show of a client. */
export const clientRows = (client: Partial<RemittanceClient> = {}) =>
  [
    ['First Name', client.fname],
    ['Last Name', client.lname],
    ['Birth Date', client.bdate],
    ['Address', client.address],
    ['Email Address', client.email],
    ['Mobile Number', client.mobileno],
  ] as const;
