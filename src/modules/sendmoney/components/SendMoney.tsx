import { SheetScreen } from '../../../components/SheetScreen';
import { SendMoneyMenu } from '../../../flows/services/catalogue';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { useParams } from '../../../navigation/useParams';
import { type SendMoneyRoutes, to } from '../routes';
import { MenuNotice } from './MenuNotice';

/** The menu of the sending services that the member may use. */
export default function SendMoney() {
  const { notice } = useParams<SendMoneyRoutes['SendMoney']>();
  return (
    <>
      <SheetScreen heading="Services Offered">
        <ServiceGrid
          services={SendMoneyMenu}
          routes={{
            'Send to VelmoraPay': to('SendToVelmoraPay', { title: 'Send to VelmoraPay' }),
            'VelmoraPay Padala': to('VevedozidodSenderDetails', { title: 'Send Money' }),
          }}
          refused="leftOut"
        />
      </SheetScreen>
      <MenuNotice notice={notice} />
    </>
  );
}
