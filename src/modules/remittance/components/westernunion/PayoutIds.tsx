import { Button } from '../../../../components/Button';
import { CancelButton } from '../../../../components/CancelButton';
import { Colors } from '../../../../components/Colors';
import { useForm } from '../../../../components/inputs/useForm';
import { Loading } from '../../../../components/Loading';
import { SheetScreen } from '../../../../components/SheetScreen';
import type { RegisteredId } from '../../../../flows/clients/idRequests';
import { listed, RowDropdown } from '../../../../flows/clients/RowDropdown';
import { TextLink } from '../../../../flows/clients/TextLink';
import { useRegisteredIds } from '../../../../flows/clients/useRegisteredIds';
import { IdTabs } from '../../../../flows/westernUnion/IdTabs';
import { ownerOf } from '../../../../flows/westernUnion/ownerOf';
import { useStore } from '../../../../store/store';
import { required } from '../../../../validators';
import { useActions } from '../../requests';
import type { DetailedPayout } from '../../requests/westernUnion';
import { navigate } from '../../routes';
import { NewPayoutId } from './NewPayoutId';

/** Identifies the transfer's sender by one document or two that the server has approved. */
export function PayoutIds({ payout }: { payout: DetailedPayout }) {
  const { sender } = payout;
  const { FetchApprovedIdType } = useActions();
  const isRegistering = useStore(({ remittance }) => remittance.WesternUnionSubmitIdResponse.isLoad);
  const isFiling = useStore(({ remittance }) => remittance.WesternUnionCreatePayoutRequestResponse.isLoad);
  // The form for new ones must know what was registered with it before.
  const { ids, isBusy, refresh } = useRegisteredIds(FetchApprovedIdType, ownerOf(sender), isRegistering);
  const valid = ids.filter(({ is_expired }) => is_expired === 'VALID');
  const primaryIds = valid.filter(({ idtype }) => idtype === 'PRIMARY');
  const secondaryIds = valid.filter(({ idtype }) => idtype === 'SECONDARY');

  const { values, field, passes } = useForm(blank);
  const primaryId = listed(primaryIds, values.primaryId);
  const secondaryId = listed(secondaryIds, values.secondaryId);

  function next() {
    if (!passes({ primaryId: required(primaryId) }) || !primaryId) return;
    const identified = { ...payout, primaryId, secondaryId };
    navigate('WesternUnionPayoutFinalSummary', { payout: identified });
  }

  const placeholder = 'Please select ID Type';
  return (
    <IdTabs
      sender={sender}
      choice={(heading, tabs) => (
        <>
          <SheetScreen
            heading={heading}
            foot={
              <>
                <Button label="Next" isLoad={isRegistering || isFiling} color={Colors.white} onPress={next} />
                <CancelButton onPress={openMenu} />
              </>
            }
          >
            {tabs}
            <TextLink onPress={refresh}>Refresh ID List</TextLink>
            <RowDropdown
              {...field('primaryId')}
              label="Primary ID"
              placeholder={placeholder}
              rows={primaryIds}
            />
            <RowDropdown
              {...field('secondaryId')}
              label="Secondary ID"
              placeholder={placeholder}
              rows={secondaryIds}
            />
          </SheetScreen>
          <Loading isLoading={isBusy} />
        </>
      )}
      upload={(heading, tabs) => (
        <NewPayoutId heading={heading} tabs={tabs} sender={sender} valid={valid} onCancel={openMenu} />
      )}
    />
  );
}

const openMenu = () => navigate('Remittance');

const blank = {
  primaryId: undefined as RegisteredId | undefined,
  secondaryId: undefined as RegisteredId | undefined,
};
