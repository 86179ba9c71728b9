import { RemittanceIcon } from '../../../../components/icons';
import { PageHeading } from '../../../../components/PageHeading';
import { ServiceNotice } from '../../../../components/ServiceNotice';
import { SheetScreen } from '../../../../components/SheetScreen';
import { ServiceGrid } from '../../../../flows/services/ServiceGrid';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useSession } from '../../../../store/useSession';
import { useActions } from '../../requests';
import { to } from '../../routes';

/** Reminds of the duties at the counter, and leads to the payout. */
export default function Cebuana() {
  const { CebuanaUserAgreement } = useActions();
  const member = useSession();
  useOnOpen(() => CebuanaUserAgreement(member));
  return (
    <SheetScreen>
      <ServiceNotice title="Reminders">
        <>* All transaction subject to AMLA rules</>
        <>* Perform KYC of customer</>
        <>* Check valid ID of customer</>
        <>* Verify transactions details before payout</>
        <>* Verify signature of customer on ID and transaction receipt</>
        <>* Refer to email sent for complete Terms and Conditions</>
      </ServiceNotice>
      <PageHeading title="Services Offered" />
      <ServiceGrid
        services={[{ name: 'Cebuana Reference' }]}
        icon={RemittanceIcon}
        routes={{ 'Cebuana Reference': to('CebuanaReference') }}
      />
    </SheetScreen>
  );
}
