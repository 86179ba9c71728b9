import { ImgResource } from '../../../../components/ImgResource';
import { StatusPage } from '../../../../components/StatusPage';
import { HomeButton } from '../../../../flows/payment/HomeButton';
import { pesos } from '../../../../money';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useParams } from '../../../../navigation/useParams';
import { useActions } from '../../requests';
import type { SendMoneyRoutes } from '../../routes';

/** Ends a transfer that the partner has still to carry out. */
export function WesternUnionPending() {
  const { sent } = useParams<SendMoneyRoutes['WesternUnionPending']>();
  // An old balance would look as if nothing was paid, and invite to pay again.
  useOnOpen(useActions().fetchfund);
  return (
    <StatusPage
      status="processing"
      badge="SEND MONEY"
      title="Transaction Processing"
      logo={ImgResource.get('western')}
      message={sent?.message}
      rows={[
        ['Transaction No ', sent?.number],
        ['Service/Partner', 'Western Union Send'],
        ['Sender', sent?.sender],
        ['Beneficiary', sent?.beneficiary],
        ['Currency', 'PHP'],
        ['Total Amount', ` ${pesos(sent?.total)}`],
      ]}
      foot={<HomeButton label="Go to home page" />}
    />
  );
}
