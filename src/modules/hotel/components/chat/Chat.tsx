import { SheetList } from '../../../../components/SheetList';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useStore } from '../../../../store/useStore';
import { useSession } from '../../../../store/useSession';
import { conversationsOf } from '../../conversations';
import { MsgListItem } from './MsgListItem';
import { useMessages } from './useMessages';

/** The member's conversations, with guests as well as with owners. */
export function Chat() {
  const { regcode } = useSession();
  const { messages, failure } = useMessages(10_000);
  const read = useStore(({ hotel }) => hotel.read);
  return (
    <SheetScreen
      list={
        <SheetList
          data={messages && conversationsOf(regcode, messages, read)}
          renderItem={({ item }) => <MsgListItem item={item} />}
          isLoading={!messages && !failure}
          emptyText={failure ?? 'No messages'}
        />
      }
    />
  );
}
