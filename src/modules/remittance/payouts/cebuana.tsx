import { PageHeading } from '../../../components/PageHeading';
import { ServiceNotice } from '../../../components/ServiceNotice';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import { beneficiaryName, senderName } from '../../../flows/clients/cebuana';
import { CebuanaParties } from '../../../flows/clients/CebuanaParties';
import { ReferenceSearch } from '../../../flows/clients/ReferenceSearch';
import { Receipt as ReceiptPage } from '../../../flows/payment/Receipt';
import { RemittanceIcon } from '../../../flows/services/icons';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { moneyText } from '../../../money';
import { NavigationService } from '../../../navigation/NavigationService';
import { useOnFront } from '../../../navigation/useOnFront';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { useParams } from '../../../navigation/useParams';
import { withParams } from '../../../navigation/withParams';
import { useRequest } from '../../../store/useRequest';
import { CebuanaUploadId } from '../components/cebuana/CebuanaUploadId';
import { useActions } from '../requests';
import { navigate, type RemittanceRoutes, to } from '../routes';

export const Summary = withParams(CebuanaUploadId, 'remittance');

/** Reminds of the duties at the counter, and leads to the payout. */
export function Menu() {
  const { CebuanaUserAgreement } = useActions();
  useOnOpen(() => CebuanaUserAgreement());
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
        services={[{ name: 'Cebuana Reference', route: to('CebuanaReference') }]}
        icon={RemittanceIcon}
      />
    </SheetScreen>
  );
}

/** Looks a remittance up, and shows who sent it to whom. */
export function LookUp() {
  const { SearchCebuanaReferenceNumber } = useActions();
  const search = useRequest(SearchCebuanaReferenceNumber, { showsRefusal: true });
  const found = search.reply?.found;

  // Whoever comes back may have paid it out.
  useOnFront(search.clear);

  return (
    <ReferenceSearch
      heading="Cebuana Check Reference"
      logo="cebuana"
      onSearch={(reference) => search.ask(reference)}
      search={search}
      foot={
        found && (
          <StepButtons
            onNext={() => navigate('CebuanaUploadId', { remittance: found })}
            onCancel={NavigationService.goBack}
          />
        )
      }
    >
      {found && <CebuanaParties remittance={found} reference={found.refNo} />}
    </ReferenceSearch>
  );
}

export function Receipt() {
  const { remittance } = useParams<RemittanceRoutes['CebuanaSuccessPayout']>();
  const { refNo, Sender = {}, Beneficiary = {}, Rates = {} } = remittance ?? {};
  return (
    <ReceiptPage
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

/** Checks the tracking number of a remittance whose payout shall be proved. */
export function Disbursement() {
  const { ActivateCebuanaPod, SearchCebuanaPod } = useActions();
  const search = useRequest(SearchCebuanaPod, { showsRefusal: true });
  useOnOpen(() => ActivateCebuanaPod());
  return (
    <ReferenceSearch
      heading="Cebauna Proof of Disbursement"
      logo="cebuana"
      label="Tracking Number"
      onSearch={(number) => search.ask(number)}
      search={search}
    />
  );
}
