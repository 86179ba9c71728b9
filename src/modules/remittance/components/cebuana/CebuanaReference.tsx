import { StepButtons } from '../../../../components/StepButtons';
import { CebuanaParties } from '../../../../flows/clients/CebuanaParties';
import { ReferenceSearch } from '../../../../flows/clients/ReferenceSearch';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useOnFront } from '../../../../navigation/useOnFront';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { useActions } from '../../requests';
import { navigate } from '../../routes';

/** Looks a remittance up, and shows who sent it to whom. */
export default function CebuanaReference() {
  const { SearchCebuanaReferenceNumber } = useActions();
  const member = useSession();
  const search = useRequest(SearchCebuanaReferenceNumber, { showsRefusal: true });
  const found = search.reply?.found;

  // Whoever comes back may have paid it out.
  useOnFront(search.clear);

  return (
    <ReferenceSearch
      heading="Cebuana Check Reference"
      logo="cebuana"
      onSearch={(reference) => search.ask(reference, member)}
      isSearching={search.isBusy}
      refusal={search.refusal?.message}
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
