import type { Route } from '../navigation/routes';

/** What no clear answer means, and where the member can look. */
export interface Unclear {
  message: string;
  look?: { label: string; route: Route };
}

/** The app's own words. Those on what a partner holds name its number. */
export type Saying = Unclear | ((number: string) => Unclear);

const sayings = new Map<string, (number: string) => Unclear>();

/** Gives the text under which a deed keeps them: each tab, and each later start, says them by itself. */
export function saying(words: Saying) {
  const say = typeof words === 'function' ? words : () => words;
  const { message } = say('#');
  sayings.set(message, say);
  return message;
}

export const isSaying = (message = '') => sayings.has(message);

/** Whatever else stands there was said by a server. */
export const said = (message: string, number = ''): Unclear => sayings.get(message)?.(number) ?? { message };

/** Why it failed may be known, though not whether. */
export const withServer = ({ message, look }: Unclear, server?: string): Unclear => ({
  message: server ? `${message}\n\nThe server said: ${server}` : message,
  look,
});
