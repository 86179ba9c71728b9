import { shown } from '../../api/answers';
import { documents } from '../../api/documents';
import { fullName } from '../../api/fullName';
import type { SessionRecord } from '../../store/session';

/** Makes the member known to the chat, which keeps its own fields in the same document. */
export async function keepMemberDocument({ REGCODE, FIRSTNAME, MIDDLENAME, LASTNAME }: SessionRecord) {
  const regcode = shown(REGCODE);
  const name = fullName(FIRSTNAME, MIDDLENAME, LASTNAME);
  try {
    await documents.transact(async ({ get, set }) => {
      const known = await get<object>('Users', regcode);
      set('Users', regcode, { regcode, unseen_msg: 0, thread: [], ...known, name });
    });
  } catch {
    // Home works without the chat.
  }
}
