import type { ServerActionReply } from '../../api/Request';
import type { ClientRecords } from './ClientChoice';

/** A walk-in client of the network: a row of its client search, or what a form has just registered. */
export interface RemittanceClient {
  /** tells one client from another; a new one has none until it is searched for */
  ids: string | null;
  fullname: string;
  fname: string;
  mname: string;
  lname: string;
  /** "1990-03-05" */
  bdate: string;
  address: string;
  email: string;
  mobileno: string;
  /** by which the sends name the client */
  loyaltycardno?: string;
}

export interface FoundClients {
  result?: RemittanceClient[];
}

export const remittanceClients: ClientRecords<RemittanceClient, ServerActionReply<FoundClients>> = {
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
