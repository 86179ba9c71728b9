import { senderName, type CebuanaSender } from '../../../../flows/clients/cebuana';
import { ClientLines } from '../../../../flows/clients/ClientLines';
import { NavigationService } from '../../../../navigation/NavigationService';

export function SenderLines({ sender }: { sender: CebuanaSender }) {
  return (
    <ClientLines
      hasTitle
      person="Sender"
      id={String(sender.C_ID ?? '')}
      name={senderName(sender)}
      onMore={() => NavigationService.navigate('CebuanaSenderSummary', { sender })}
    />
  );
}
