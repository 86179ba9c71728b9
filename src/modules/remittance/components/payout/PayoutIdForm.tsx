import { showDate } from '../../../../components/datepicker/dates';
import { IdForm } from '../../../../flows/clients/IdForm';
import { useForm } from '../../../../forms/useForm';
import type { Moment } from '../../../../manila';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useParams } from '../../../../navigation/useParams';
import { required } from '../../../../validators';
import { useActions } from '../../requests';
import { BirthDateField } from './BirthDateField';
import type { PayoutStep } from './Payout';

/** Registers an ID of whoever collects the cash, and goes back to the summary. */
export function PayoutIdForm<Remittance extends object>({ payout, remittance }: PayoutStep<Remittance>) {
  const actions = useActions();
  const { owner, trackno } = payout.facts(remittance);
  const { birthdate: given = '' } = useParams<{ birthdate: string }>();
  const { values, field, passes, empty } = useForm<{ date: Moment }>({ date: given });

  const { registerId } = payout.requests(actions);
  const birthdate = showDate(values.date, 'YYYY-MM-DD');

  return (
    <IdForm
      heading={payout.idHeading}
      fetchTypes={actions.FetchIdType}
      buttonLabel="Submit"
      passes={() => passes({ date: required(values.date) })}
      onDone={empty}
      register={(id) => registerId({ ...owner, birthdate }, id, trackno)}
      onTold={NavigationService.goBack}
      onCancel={NavigationService.goBack}
    >
      <BirthDateField {...field('date')} />
    </IdForm>
  );
}
