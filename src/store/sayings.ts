import type { Unclear } from './deeds';

/** What the app says of ends that nobody knows, with the page to which each leads, by its words. */
const sayings = new Map<string, Unclear>();

export function saying(unclear: Unclear) {
  sayings.set(unclear.message, unclear);
  return unclear;
}

/** Another tab names a page by the app's own words for it. */
export const pageOf = (message: string) => sayings.get(ownPart(message))?.look;

/** What stands apart in a message is the member's own, such as what the server said. */
export const ownPart = (message: string) => message.split('\n\n')[0] ?? '';

export const accepted = 'This was accepted.';
const ended = 'Nobody has read how this ended. Please look into Reports before you do it again.';

/** What is left of a message that anyone may have written: the app's own words, and the numbers of a receipt. */
export function ownWords(message: string): Unclear {
  const numbers = message.match(/\b(reference|transaction|tracking) number:? \w*\d\w*/gi) ?? [];
  const own = message.startsWith(accepted) ? accepted : ended;
  return sayings.get(ownPart(message)) ?? { message: [own, ...numbers].join('\n') };
}
