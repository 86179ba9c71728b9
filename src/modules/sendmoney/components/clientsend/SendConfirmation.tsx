import { ClientsConfirmation } from '../../../../flows/clients/ClientsConfirmation';
import { isPasswordGone } from '../../../../flows/payment/TransactionSummary';
import type { Draft } from '../../../../forms/Draft';
import { useForm } from '../../../../forms/useForm';
import { pesos } from '../../../../money';
import type { Intent } from '../../../../store/request';
import { useRequest } from '../../../../store/useRequest';
import { useShowError } from '../../../../store/useShowError';
import type { ClientOrder, Price, SentForClient } from '../../records/clientOrder';
import { charged } from '../../requests/clientOrder';
import { startAgain } from '../../routes';

interface SendConfirmationProps<Order, Entries extends object> {
  partner: string;
  /** where it goes, if not to the beneficiary's hands */
  account?: string;
  order: Order;
  /** The step before has asked for the password. */
  entered: Draft<Entries>;
  /** moves the money */
  send: (order: Order, password: string) => Intent<SentForClient>;
  onSender: () => void;
  onBeneficiary: () => void;
}

/** Shows what a send for a client will cost, and sends exactly that. */
export function SendConfirmation<Order extends ClientOrder & Price, Entries extends { transpass: string }>({
  partner,
  account,
  order,
  entered,
  send,
  ...clients
}: SendConfirmationProps<Order, Entries>) {
  const { sender, beneficiary, amount, charge, commission, total } = order;
  const { transpass } = useForm(entered).values;
  const sending = useRequest(send, {
    onFailure: useShowError(),
  });
  return (
    <ClientsConfirmation
      {...clients}
      sender={sender}
      beneficiary={beneficiary}
      subject={account}
      rows={[
        ['Partner', partner],
        ['Currency', 'Philippine Peso'],
        ['Amount', pesos(amount)],
      ]}
      fees={[
        ['Charge', charged(charge)],
        ['Commission', charged(commission)],
      ]}
      total={pesos(total)}
      obstacle={isPasswordGone(transpass)}
      request={sending}
      onConfirm={() => sending.ask(order, transpass)}
      onCancel={() => startAgain('SendMoney')}
    />
  );
}
