import { CancelButton } from '../../../../components/CancelButton';
import { useForm } from '../../../../forms/useForm';
import { SheetScreen } from '../../../../components/SheetScreen';
import { PartnerHeading } from '../../../../flows/clients/PartnerHeading';
import { SearchRow } from '../../../../flows/clients/SearchRow';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useParams } from '../../../../navigation/useParams';
import { holdAlert } from '../../../../platform/alert';
import { keyOf } from '../../../../store/deedName';
import { deeds } from '../../../../store/deeds';
import { shownEnds } from '../../../../store/shownEnds';
import { useRequest } from '../../../../store/useRequest';
import { required, validators } from '../../../../validators';
import { useActions } from '../../requests';
import { isHeld, mayaRelease, mayaWords } from '../../requests/maya';
import type { SendMoneyRoutes } from '../../routes';
import { HeldTransfer } from './HeldTransfer';

/** Tells what became of a transfer to Maya, and releases one that is still held. */
export function CheckStatus() {
  const { trackno = '' } = useParams<SendMoneyRoutes['CheckStatus']>();
  const { velmoraToMayaSearchClient } = useActions();
  const { values, field, passes } = useForm({ trackno });
  const search = useRequest(velmoraToMayaSearchClient, {
    onReply: ({ data }) => {
      const found = data?.smartpaymayaLog;
      const known = found && deeds.meantBy(keyOf(mayaRelease(found.trackingNumber)));
      if (known) shownEnds.show(known);
      if (found && !isHeld(found)) holdAlert('Information', mayaWords(found));
    },
  });
  const log = search.reply?.data?.smartpaymayaLog;

  return (
    <>
      <SheetScreen foot={<CancelButton onPress={NavigationService.goBack} />}>
        <PartnerHeading title="Check Transaction Status" logo="qrx" />
        <SearchRow
          {...field('trackno')}
          label="Tracking Number"
          filter={validators.numberWithLetters}
          search={search}
          onSearch={() => passes({ trackno: required(values.trackno) }) && search.ask(values)}
        />
      </SheetScreen>
      {log && isHeld(log) && <HeldTransfer log={log} />}
    </>
  );
}
