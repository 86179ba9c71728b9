import { fullName } from '../../../../api/fullName';
import { AppConfig } from '../../../../AppConfig';
import { ImgResource } from '../../../../components/ImgResource';
import { StatusPage } from '../../../../components/StatusPage';
import { pesos } from '../../../../money';
import { useParams } from '../../../../navigation/useParams';
import { useStore } from '../../../../store/useStore';
import { outletFee } from '../../outletFee';
import type { CashInRoutes } from '../../routes';

const sampleReference = 'VLMO2205A1155K07';

/** Tells how to pay at a branch. */
export default function OutletPending() {
  const { amount1, totalamount } = useParams<CashInRoutes['OutletPending']>();
  const { FIRSTNAME, LASTNAME } = useStore(({ login }) => login.session);
  return (
    <StatusPage
      status="pending"
      badge="CASH IN VIA VELMORA OUTLET"
      title="Please complete your paymentwithin 24 hours"
      logo={ImgResource.get('velmoralogo')}
      message={[
        `1. Proceed to any ${AppConfig.companyName}\nbranch. `,
        '2. Secure a copy of the official receipt/deposit slip.',
        `• Reference Number: ${sampleReference}`,
        `• Account Name: ${fullName(FIRSTNAME, LASTNAME)}`,
        `• Amount Due: ${totalamount ?? ''} PHP`,
        '3. Complete your payment and you will receive your fund instantly.',
      ]}
      date="May 05, 2022 • 11:55 AM"
      rows={[
        ['Transaction No ', sampleReference],
        ['Amount ', pesos(amount1)],
        ['Service Fee ', pesos(outletFee)],
        ['Total Amount ', pesos(totalamount)],
      ]}
      foot={null}
    />
  );
}
