import { beneficiaryName, senderName } from '../../../../flows/clients/cebuana';
import { Receipt } from '../../../../flows/payment/Receipt';
import { moneyText } from '../../../../money';
import { useParams } from '../../../../navigation/useParams';
import { type RemittanceRoutes, to } from '../../routes';

export default function CebuanaSuccessPayout() {
  const { remittance } = useParams<RemittanceRoutes['CebuanaSuccessPayout']>();
  const { refNo, Sender = {}, Beneficiary = {}, Rates = {} } = remittance ?? {};
  return (
    <Receipt
      frame="compact"
      badge="PAYOUT"
      headline="Transaction Successful!"
      rows={[
        ['Sender', senderName(Sender)],
        ['Beneficiary', beneficiaryName(Beneficiary)],
        ['Currency', Rates.CUR_CODE],
        ['Total Amount', `Php ${moneyText(Rates.PA)}`],
      ]}
      numberLabel="Tracking No. "
      number={refNo}
      newTransaction={to('Cebuana')}
    />
  );
}
