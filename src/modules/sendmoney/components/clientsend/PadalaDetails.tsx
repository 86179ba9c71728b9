import { answerAll } from '../../../../components/inputs/answerAll';
import { FormFields, type FieldTable } from '../../../../components/inputs/FormFields';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { clientName } from '../../../../flows/clients/RemittanceClient';
import type { ForBoth } from '../../../../flows/clients/routes';
import { listed, RowDropdown } from '../../../../flows/clients/RowDropdown';
import { reloadMissing, useChoices } from '../../../../flows/useChoices';
import { useQuote } from '../../../../flows/payment/useQuote';
import { useDraft } from '../../../../forms/Draft';
import { useForm } from '../../../../forms/useForm';
import { usePasswordEnd } from '../../../../store/draft';
import { useShowError } from '../../../../store/useShowError';
import { amountRules, required } from '../../../../validators';
import { useActions } from '../../requests';
import { navigate, startAgain } from '../../routes';
import { amountField } from '../../transfers/amountField';
import { padalaOrder } from './padalaOrder';

/** Takes the amount of a padala, and notes the ID that the sender has shown at the counter. */
export function PadalaDetails({ sender, beneficiary }: ForBoth) {
  const { FetchIdType, sendVudevPadala } = useActions();
  const { values, field, passes } = useForm(padalaOrder);
  usePasswordEnd(useDraft(padalaOrder), 'transpass');
  const types = useChoices(FetchIdType, ({ data }) => data.T_DATA);
  const pricing = useQuote(sendVudevPadala, (padala) => navigate('FinalSummary', { padala }), {
    onFailure: useShowError(),
  });

  function next() {
    const { idType: _, idNumber: __, transpass, ...asked } = values;
    reloadMissing(types);
    const isRight = passes({
      idType: required(listed(types.options, values.idType)),
      ...answerAll(fields, values),
      amount: amountRules(asked.amount),
    });
    if (isRight) pricing.ask({ sender, beneficiary, ...asked }, transpass);
  }

  return (
    <SheetScreen
      heading={`${clientName(sender)} ID`}
      isLocked={pricing.isBusy}
      foot={<StepButtons isBusy={pricing.isBusy} onNext={next} onCancel={() => startAgain('SendMoney')} />}
    >
      <RowDropdown
        {...field('idType')}
        label="ID Type"
        icon="ic_client"
        placeholder="Please select ID Type"
        {...types}
      />
      <FormFields fields={fields} field={field} />
    </SheetScreen>
  );
}

const fields: Partial<FieldTable<typeof padalaOrder.initial>> = {
  idNumber: { label: 'ID Number', icon: 'hashtag' },
  amount: amountField,
  transpass: { label: 'Transaction Password', kind: 'password', icon: 'translock' },
};
