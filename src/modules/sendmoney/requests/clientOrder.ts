import { shown, type Carried } from '../../../api/answers';
import type { RequestError } from '../../../api/RequestError';
import { clientName } from '../../../flows/clients/RemittanceClient';
import { pesos, type Amount } from '../../../money';
import type { DeedName, DeedWords } from '../../../store/deedName';
import type { ClientOrder, Price, SentForClient } from '../records/clientOrder';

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

/**
 * What a partner says of a code, maybe without a word. Any other refusal leaves open whether it still holds the send: another
 * device may have released it.
 */
export const whyNotReleased = ({
  message = 'Incorrect code, please try again.',
}: RequestError): RequestError =>
  /\b(code|otp|pin)\b/i.test(message) ? { message } : { message, kind: 'notHeld' };

/** A charge or a commission, as the server writes it. */
export const charged = (sum: Amount) => `Php ${sum || '0.00'}`;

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
