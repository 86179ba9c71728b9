import type { SessionRecord } from '../../store/session';

/** "SEMI" if the member's names stand in the text of an ID, wherever and in whatever case; else "BASIC". */
export function kycLevel(text: string, { FIRSTNAME, LASTNAME }: SessionRecord) {
  const written = text.toLowerCase();
  const isMembers = [FIRSTNAME, LASTNAME].every(
    (name) => typeof name === 'string' && written.includes(name.toLowerCase()),
  );
  return isMembers ? 'SEMI' : 'BASIC';
}
