import { clientName, type RemittanceClient } from '../../../flows/clients/RemittanceClient';
import { pesos, type Amount } from '../../../money';

/** What a member sends for one client to another. */
export interface ClientOrder {
  sender: RemittanceClient;
  beneficiary: RemittanceClient;
  amount: string;
}

/** A send as its member calls it. */
export const sendName = (partner: string, { sender, beneficiary, amount }: ClientOrder) =>
  `${partner}, ${clientName(sender)} to ${clientName(beneficiary)}, ${pesos(amount)}`;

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
