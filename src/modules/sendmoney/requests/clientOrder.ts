import { shown, type Carried } from '../../../api/answers';
import { clientName } from '../../../flows/clients/RemittanceClient';
import type { ForBoth } from '../../../flows/clients/routes';
import { pesos, type Amount } from '../../../money';
import type { DeedName, DeedWords } from '../../../store/deedName';

/** What a member sends for one client to another. */
export interface ClientOrder extends ForBoth {
  amount: string;
}

/** A send as its member calls it. Clients of one name are told apart by their birth dates. */
export const sendName = (service: string, { sender, beneficiary, amount }: ClientOrder) => ({
  service,
  whom: `${clientName(sender)} to ${clientName(beneficiary)}`,
  sum: pesos(amount),
  key: [sender, beneficiary].flatMap((client) => [clientName(client), client.bdate]),
});

/** Releases what a partner holds until a code comes. Several may be held at once: whoever knows which it is says it. */
export const releaseName = (
  service: string,
  called: string,
  number: Carried,
  held?: DeedWords,
): DeedName => ({
  service,
  whom: [held?.whom, held?.sum, `${called} ${shown(number)}`].filter(Boolean).join('\n'),
  releases: number,
});

/** What the server charges for it. */
export interface Price {
  /** as the server writes them */
  charge: Amount;
  commission: Amount;
  total: Amount;
}

/** A charge or a commission, as the server writes it. */
export const charged = (sum: Amount) => `Php ${sum || '0.00'}`;

/** What a receipt tells of a send. */
export interface SentForClient {
  sender: string;
  beneficiary: string;
  /** where it went, if not to the beneficiary's hands */
  account?: string;
  total: Amount;
  number?: string;
}

export const sentFor = (
  { sender, beneficiary, total }: ClientOrder & Price,
  number?: string,
): SentForClient => ({
  sender: clientName(sender),
  beneficiary: clientName(beneficiary),
  total,
  number,
});

/** The servers take it for any member's device. */
export const fixedAddress = '192.168.1.1';
