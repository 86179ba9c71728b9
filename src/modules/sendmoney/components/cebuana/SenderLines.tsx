import { shown } from '../../../../api/answers';
import { senderName, type CebuanaSender } from '../../../../flows/clients/cebuana';
import { ClientLines } from '../../../../flows/clients/ClientLines';
import { navigate } from '../../routes';

export function SenderLines({ sender }: { sender: CebuanaSender }) {
  return (
    <ClientLines
      hasTitle
      person="Sender"
      id={shown(sender.C_ID)}
      name={senderName(sender)}
      onMore={() => navigate('CebuanaSenderSummary', { sender })}
    />
  );
}
