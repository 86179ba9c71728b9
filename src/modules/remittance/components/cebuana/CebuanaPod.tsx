import { ReferenceSearch } from '../../../../flows/clients/ReferenceSearch';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { useActions } from '../../requests';

/** Checks the tracking number of a remittance whose payout shall be proved. */
export default function CebuanaPod() {
  const { ActivateCebuanaPod, SearchCebuanaPod } = useActions();
  const member = useSession();
  const search = useRequest(SearchCebuanaPod, { showsRefusal: true });
  useOnOpen(() => ActivateCebuanaPod(member));
  return (
    <ReferenceSearch
      heading="Cebauna Proof of Disbursement"
      logo="cebuana"
      label="Tracking Number"
      onSearch={(number) => search.ask(number, member)}
      isSearching={search.isBusy}
      refusal={search.refusal?.message}
    />
  );
}
