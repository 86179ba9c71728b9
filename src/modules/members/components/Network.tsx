import { useEffect, useState } from 'react';

import { documents } from '../../../api/documents';
import { SheetScreen } from '../../../components/SheetScreen';
import { Members } from '../../../flows/services/catalogue';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { useSession } from '../../../store/useSession';
import { isUnread, type ChatUser } from '../chats';
import { useOwnThreads } from '../ownThreads';
import { to } from '../routes';

/** The members' landing. */
export default function Network() {
  const unread = useUnreadTotal();
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid
        services={Members.map((service) => ({ ...service, count: unread }))}
        routes={{ Chat: to('Chat', { title: 'Chat' }) }}
        refused="leftOut"
      />
    </SheetScreen>
  );
}

/** How many threads wait to be read. The member's other devices show the same number. */
function useUnreadTotal() {
  const { regcode } = useSession();
  const unread = useOwnThreads()?.filter((thread) => isUnread(thread, regcode)).length;
  useEffect(() => {
    if (unread === undefined) return;
    documents.update('Users', regcode, { unseen_msg: unread }).catch(() => {});
  }, [regcode, unread]);

  const [shown, setShown] = useState(0);
  useEffect(
    () => documents.watchOne<ChatUser>('Users', regcode, (user) => setShown(user?.unseen_msg ?? 0)),
    [regcode],
  );
  return shown;
}
