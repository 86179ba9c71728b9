import { SheetList } from '../../../../components/SheetList';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useSession } from '../../../../store/useSession';
import { conversationsOf } from '../../conversations';
import { MsgListItem } from './MsgListItem';
import { useMessages } from './useMessages';

/** The member's conversations, with guests as well as with owners. */
export function Chat() {
  const { regcode } = useSession();
  const { messages, failure } = useMessages(10_000);
  return (
    <SheetScreen
      list={
        <SheetList
          data={messages && conversationsOf(regcode, messages)}
          renderItem={({ item }) => <MsgListItem item={item} />}
          isLoading={!messages && !failure}
          emptyText={failure ?? 'No messages'}
        />
      }
    />
  );
}
