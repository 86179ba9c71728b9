import { showDate } from '../../../../components/datepicker/dates';
import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { TextLink } from '../../../../components/TextLink';
import type { RegisteredId } from '../../../../flows/clients/idRequests';
import { listed, RowDropdown } from '../../../../flows/clients/RowDropdown';
import { useRegisteredIds } from '../../../../flows/clients/useRegisteredIds';
import { TransactionSummary } from '../../../../flows/payment/TransactionSummary';
import { useForm } from '../../../../forms/useForm';
import { pesos } from '../../../../money';
import { useRequest } from '../../../../store/useRequest';
import { useShowError } from '../../../../store/useShowError';
import { required } from '../../../../validators';
import { useActions } from '../../requests';
import { startAgain } from '../../routes';
import { BirthDateField } from './BirthDateField';
import type { PayoutStep } from './Payout';

/** Shows the remittance, and pays it out for an ID of whoever collects the cash. */
export function PayoutSummary<Remittance extends object>({ payout, remittance }: PayoutStep<Remittance>) {
  const { rows, charge, total, owner } = payout.facts(remittance);
  const { fetchIds, pay } = payout.requests(useActions());
  const showError = useShowError();
  const paying = useRequest(pay, { onFailure: payout.tellsPlainly ? showError : undefined });

  const form = useForm(blank);
  const { values, field } = form;
  const birthdate = showDate(values.birthDate, 'YYYY-MM-DD');
  const ids = useRegisteredIds(fetchIds, { ...owner, birthdate });
  const id = listed(ids.options, values.id);

  return (
    <TransactionSummary
      missingPassword="This field is required."
      fees={[['Charge', charge]]}
      total={pesos(total)}
      buttonLabel="Confirm Payout"
      request={paying}
      form={form}
      rules={[{ birthDate: required(birthdate), id: required(id) }]}
      onConfirm={(password) => id && paying.ask(remittance, id, password)}
      onCancel={() => startAgain('Remittance')}
    >
      {rows.map(([label, value]) => (
        <ReadOnlyField key={label} label={label} value={value} />
      ))}
      <BirthDateField {...field('birthDate')} />
      <TextLink onPress={ids.reload}>Refresh ID List</TextLink>
      <RowDropdown
        {...field('id')}
        label="ID Type"
        icon="ic_client"
        placeholder="Please select ID Type"
        {...ids}
        none={
          birthdate
            ? 'No ID is registered for this birth date. A new one is listed once it was approved. Is the date right?'
            : 'Please enter the birth date first.'
        }
      />
      <TextLink onPress={() => payout.openIdForm(remittance, birthdate)}> Upload ID</TextLink>
    </TransactionSummary>
  );
}

const blank = {
  birthDate: undefined as Date | undefined,
  id: undefined as RegisteredId | undefined,
  password: '',
};
