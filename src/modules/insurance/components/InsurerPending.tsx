import { ImgResource } from '../../../components/ImgResource';
import { StatusPage } from '../../../components/StatusPage';
import { HomeButton } from '../../../flows/payment/HomeButton';
import { pesos } from '../../../money';
import { useParams } from '../../../navigation/useParams';
import type { Purchased } from '../order';

/** Tells that a purchase is paid, and that the insurer has still to issue it. */
export function InsurerPending({ service }: { service: string }) {
  const { name, mobileno, amount } = useParams<Purchased>();
  return (
    <StatusPage
      status="pending"
      badge="INSURANCE"
      title="Insurance Status"
      logo={ImgResource.get('personal')}
      message="Transaction is being processed."
      rows={[
        ['Service', service],
        ['Account Name', name],
        ['Contact #', mobileno],
        ...(amount === undefined ? [] : [['Total Amount', pesos(amount)] as const]),
      ]}
      foot={<HomeButton label="Go to Home" />}
    />
  );
}
