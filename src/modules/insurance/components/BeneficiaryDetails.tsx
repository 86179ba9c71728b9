import { answerAll } from '../../../components/inputs/answerAll';
import { FormFields, type FieldTable } from '../../../components/inputs/FormFields';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import { useForm } from '../../../forms/useForm';
import { useOnOpen } from '../../../navigation/useOnOpen';
import type { Way } from '../../../components/useSteps';
import { required, validators } from '../../../validators';
import { entered, type Beneficiary } from '../order';

interface BeneficiaryDetailsProps extends Way {
  middleNames?: 'optional' | 'required';
}

/** Asks who is paid by the policy. */
export function BeneficiaryDetails({ middleNames, onNext, onBack }: BeneficiaryDetailsProps) {
  const { values, field, passes, clear } = useForm(entered);
  useOnOpen(clear);

  function proceed() {
    const isComplete = passes({
      ...answerAll(fields, values),
      beneMiddle: middleNames === 'required' && required(values.beneMiddle),
    });
    if (isComplete) onNext();
  }

  return (
    <SheetScreen foot={<StepButtons label="Proceed" onNext={proceed} onCancel={onBack} />}>
      <FormFields fields={fields} field={field} />
    </SheetScreen>
  );
}

const filter = validators.letterOnlyWithSpace;

const fields: FieldTable<Beneficiary> = {
  beneName: { label: 'First Name', icon: 'user', filter },
  beneMiddle: { label: 'Middle Name', icon: 'user', filter },
  beneLast: { label: 'Last Name', icon: 'user', filter },
};
