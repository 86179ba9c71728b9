import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { TextLink } from '../../../../components/TextLink';
import { ownerOf } from '../../../../flows/clients/ownerOf';
import { listed, RowDropdown } from '../../../../flows/clients/RowDropdown';
import { useRegisteredIds } from '../../../../flows/clients/useRegisteredIds';
import { IdTabs } from '../../../../flows/westernUnion/IdTabs';
import { useForm } from '../../../../forms/useForm';
import { required } from '../../../../validators';
import type { DetailedPayout } from '../../records';
import { useActions } from '../../requests';
import { navigate, startAgain } from '../../routes';
import { NewPayoutId } from './NewPayoutId';
import { payoutIds } from './westernPayout';

/** Identifies the transfer's sender by one document or two that the server has approved. */
export function PayoutIds({ payout }: { payout: DetailedPayout }) {
  const { sender } = payout;
  const { FetchApprovedIdType } = useActions();
  const ids = useRegisteredIds(FetchApprovedIdType, ownerOf(sender));
  const valid = ids.options.filter(({ is_expired }) => is_expired === 'VALID');
  const primaryIds = valid.filter(({ idtype }) => idtype === 'PRIMARY');
  const secondaryIds = valid.filter(({ idtype }) => idtype === 'SECONDARY');

  const { values, field, passes } = useForm(payoutIds);
  const primaryId = listed(primaryIds, values.primaryId);
  const secondaryId = listed(secondaryIds, values.secondaryId);

  function next() {
    if (!passes({ primaryId: required(primaryId) }) || !primaryId) return;
    const identified = { ...payout, ...values, primaryId, secondaryId };
    navigate('WesternUnionPayoutFinalSummary', { payout: identified });
  }

  const takeSecondary = field('secondaryId').onChangeText;
  return (
    <IdTabs
      sender={sender}
      choice={(heading, tabs) => (
        <SheetScreen heading={heading} foot={<StepButtons onNext={next} onCancel={closeFlow} />}>
          {tabs}
          <TextLink onPress={ids.reload}>Refresh ID List</TextLink>
          <RowDropdown
            {...field('primaryId')}
            label="Primary ID"
            icon="ic_client"
            {...ids}
            options={primaryIds}
          />
          <RowDropdown
            {...field('secondaryId')}
            label="Secondary ID"
            icon="ic_client"
            {...ids}
            options={secondaryIds}
            // A second tap takes it back: a payout can do without it.
            onChangeText={(id) => takeSecondary(id.id === secondaryId?.id ? undefined : id)}
          />
        </SheetScreen>
      )}
      upload={(heading, tabs) => (
        <NewPayoutId heading={heading} tabs={tabs} sender={sender} valid={valid} onCancel={closeFlow} />
      )}
    />
  );
}

const closeFlow = () => startAgain('Remittance');
