import { shown } from '../../../../api/answers';
import { fullName } from '../../../../api/fullName';
import { answerAll } from '../../../../components/inputs/answerAll';
import { FormFields, type FieldTable } from '../../../../components/inputs/FormFields';
import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { SectionHeading } from '../../../../components/SectionHeading';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { TextLink } from '../../../../components/TextLink';
import type { RegisteredId } from '../../../../flows/clients/idRequests';
import { PartnerHeading } from '../../../../flows/clients/PartnerHeading';
import { listed, RowDropdown } from '../../../../flows/clients/RowDropdown';
import { useRegisteredIds } from '../../../../flows/clients/useRegisteredIds';
import { useQuote } from '../../../../flows/payment/useQuote';
import { useForm } from '../../../../forms/useForm';
import { amountRules, required } from '../../../../validators';
import { useActions } from '../../requests';
import { ownerOf } from '../../requests/maya';
import { navigate, type SendMoneyRoutes, startAgain } from '../../routes';
import { amountField } from '../../transfers/amountField';

/** Takes the sender's ID, the Maya account and the amount, and asks what the transfer will cost. */
export function MayaSenderID({ sender, beneficiary }: SendMoneyRoutes['MayaSenderID']) {
  const actions = useActions();
  const { values, field, passes } = useForm(blank);
  const ids = useRegisteredIds(actions.FetchApprovedIdType, ownerOf(sender));
  const idTypeSelected = listed(ids.options, values.idType);
  const rates = useQuote(actions.velmoraToMayaFetchRates, (quote) => navigate('MayaFinalSummary', { quote }));

  function next() {
    const { idType: _, smartmoneynumber, amount, ...others } = values;
    const isRight = passes({
      idType: required(idTypeSelected),
      ...answerAll(fields, values),
      amount: amountRules(amount),
    });
    if (!isRight || !idTypeSelected) return;
    rates.ask({
      sender,
      beneficiary,
      idTypeSelected,
      smartmoneynumber,
      amount,
      ...(others satisfies Record<string, never>),
    });
  }

  return (
    <SheetScreen
      isLocked={rates.isBusy}
      foot={<StepButtons isBusy={rates.isBusy} onNext={next} onCancel={() => startAgain('SendMoney')} />}
    >
      <PartnerHeading title="VelmoraPay to Maya" logo="paymaya" />
      <SectionHeading title="Sender" />
      <ReadOnlyField label="Sender Name" value={fullName(sender.firstName, sender.lastName)} />
      <ReadOnlyField label="Birth Date" value={shown(sender.birthDate)} />
      <ReadOnlyField label="Mobile Number" value={sender.mobileNumber} />
      <SectionHeading title="Beneficiary" />
      <ReadOnlyField label="Beneficiary Name" value={fullName(beneficiary.firstName, beneficiary.lastName)} />
      <RowDropdown
        {...field('idType')}
        label="ID Type"
        icon="ic_client"
        placeholder="Please select ID Type"
        {...ids}
      />
      <TextLink onPress={ids.reload}>Refresh ID List</TextLink>
      <TextLink onPress={() => navigate('VelmoraPayPadalaUploadID', { sender })}>{' Upload ID'}</TextLink>
      <FormFields isPlain fields={fields} field={field} />
    </SheetScreen>
  );
}

const blank = { idType: undefined as RegisteredId | undefined, smartmoneynumber: '', amount: '' };

const fields: Partial<FieldTable<typeof blank>> = {
  smartmoneynumber: { label: 'Smart Money Number', icon: 'hashtag', keyboardType: 'numeric' },
  amount: amountField,
};
