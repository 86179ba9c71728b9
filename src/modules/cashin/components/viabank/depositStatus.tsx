import { Button } from '../../../../components/Button';
import { BankIcon } from '../../../../components/icons';
import { ImgResource } from '../../../../components/ImgResource';
import { StatusPage } from '../../../../components/StatusPage';
import { manila } from '../../../../manila';
import { pesos } from '../../../../money';
import { useParams } from '../../../../navigation/useParams';
import { useScreenBack } from '../../../../navigation/useScreenBack';
import { useWayOn } from '../../../../navigation/useWayOn';
import { banks } from '../../channels';
import { type FiledDeposit, navigate } from '../../routes';

const badge = 'CASH IN VIA BANK';

export function BankTransPending() {
  const { bankName = '', amount, transnumber } = useParams<FiledDeposit>();
  const { leave } = useWayOn('TabsWithDrawer');
  useScreenBack(leave);
  return (
    <StatusPage
      status="pending"
      badge={badge}
      title="Transaction is being processed."
      logo={BankIcon(bankName)}
      message="Your fund will be credited once payment is confirmed."
      rows={rowsOf(transnumber, bankName, pesos(amount))}
      foot={<Button label="Okay" onPress={leave} />}
    />
  );
}

export function BankTransRejected() {
  const { bankName = '', amount = '', transnumber } = useParams<FiledDeposit>();
  return (
    <StatusPage
      status="rejected"
      badge={badge}
      title="Transaction Rejected!"
      logo={ImgResource.get('velmoralogo')}
      message="Sorry! We were unable to verify your top up due to Remarks "
      date="May 05, 2022 • 11:55 AM"
      rows={rowsOf(transnumber, bankName, amount)}
      foot={<ResubmitButton bankName={bankName} />}
    />
  );
}

export function BankTransCancel() {
  const { bankName = '', amount, transnumber } = useParams<FiledDeposit>();
  return (
    <StatusPage
      status="cancelled"
      badge={badge}
      title="Transaction Cancelled!"
      logo={BankIcon(bankName)}
      message={`This transaction was cancelled on ${manila().format('MMM DD, YYYY hh:mm A')} `}
      rows={rowsOf(transnumber, bankName, pesos(amount))}
      foot={<ResubmitButton bankName={bankName} />}
    />
  );
}

function ResubmitButton({ bankName }: { bankName: string }) {
  const bank = banks.find(({ name }) => name === bankName);
  const open = () => (bank ? navigate('CashinViaBank', bank) : navigate('BankTransfer'));
  return <Button label="Resubmit Proof of Payment" onPress={open} />;
}

const rowsOf = (transnumber = '', bankName: string, amount: string) =>
  [
    ['Transaction No ', transnumber],
    ['Bank Name ', bankName],
    ['Amount ', amount],
  ] as const;
