import { fullName } from '../../../api/fullName';
import { Conversation } from '../../../flows/chat/Conversation';
import { outbox } from '../../../flows/chat/outbox';
import { AnimatedInputAccSetting } from '../../../components/inputs/AnimatedInputAccSetting';
import { memberCodeField } from '../../../components/inputs/codeField';
import { PictureNotice } from '../../../components/PictureNotice';
import { useForm } from '../../../forms/useForm';
import { useErrorHandler } from '../../../store/reportError';
import { useStore } from '../../../store/useStore';
import { useSession } from '../../../store/useSession';
import { required } from '../../../validators';
import { partnerIn } from '../chats';
import { useOwnThreads } from '../ownThreads';
import { useActions } from '../requests';
import { shownMessage, useMessages } from '../useMessages';
import { postTo } from '../writing';

/** Writes to another member by code. What the two have written already shows as soon as the code is typed. */
export default function NewChat() {
  const { regcode: own, session } = useSession();
  const { FIRSTNAME, MIDDLENAME, LASTNAME } = useStore(({ login }) => login.session);
  const { RegcodeValidation } = useActions();
  const handleError = useErrorHandler();
  const { values, field, passes } = useForm({ regcode: '' });
  const { regcode } = values;
  const code = field('regcode');
  const threads = useOwnThreads();
  const thread = threads?.find(({ members }) => regcode !== own && members.includes(regcode));
  const messages = useMessages(thread?.threadId);

  async function send(text: string, id: string) {
    const checked = await RegcodeValidation(session, regcode);
    if (checked?.error) handleError(checked.error);
    if (!checked?.reply) return false;
    await postTo(regcode, { id, text, regcode: own }, fullName(FIRSTNAME, MIDDLENAME, LASTNAME));
  }

  return (
    <Conversation
      conversation={regcode}
      partner={thread && partnerIn(thread, own).name}
      messages={threads && !thread ? [] : messages?.map((message) => shownMessage(message, own))}
      empty={<PictureNotice picture="newmessage" text="You’re about to create a new conversation." />}
      passes={() =>
        passes({
          regcode: [required(regcode), regcode === own && 'You cannot send message to your regcode.'],
        })
      }
      onSend={send}
    >
      <AnimatedInputAccSetting
        {...code}
        label="Send to: Enter Regcode"
        icon="code"
        {...memberCodeField}
        onChangeText={(next) => {
          outbox.readdress(regcode, next);
          code.onChangeText(next);
        }}
      />
    </Conversation>
  );
}
