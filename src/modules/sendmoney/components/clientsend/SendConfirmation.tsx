import { ClientsConfirmation } from '../../../../flows/clients/ClientsConfirmation';
import { heldPassword } from '../../../../flows/payment/heldPassword';
import { pesos } from '../../../../money';
import type { Question } from '../../../../store/useRequest';
import type { ClientOrder, Price } from '../../requests/clientOrder';
import { navigate } from '../../routes';

interface SendConfirmationProps {
  partner: string;
  order: ClientOrder & Price;
  /** the question that moves the money */
  request: Question<never>;
  onConfirm: (password: string) => void;
  onSender: () => void;
  onBeneficiary: () => void;
}

/** Shows what a send for a client will cost, and sends exactly that. */
export function SendConfirmation({
  partner,
  order: { sender, beneficiary, amount, charge, commission, total },
  onConfirm,
  ...confirmation
}: SendConfirmationProps) {
  return (
    <ClientsConfirmation
      {...confirmation}
      sender={sender}
      beneficiary={beneficiary}
      rows={[
        ['Partner', partner],
        ['Currency', 'Philippine Peso'],
        ['Amount', pesos(amount)],
      ]}
      fees={[
        ['Charge', `Php ${charge}`],
        ['Commission', `Php ${commission}`],
      ]}
      total={pesos(total)}
      onConfirm={() => onConfirm(heldPassword.read())}
      onCancel={openMenu}
    />
  );
}

const openMenu = () => navigate('SendMoney');
