import { FormFields } from '../../../../components/inputs/FormFields';
import { usePart, type Asking } from '../../../../flows/registration/usePart';
import { WizardStep, type StepProps } from './WizardStep';

interface FormStepProps extends Asking, StepProps {
  title: string;
}

/** The dialog that asks for one part of the registration. */
export function FormStep({ title, onBack, onClose, ...asking }: FormStepProps) {
  const { field, isBusy, submit, empty } = usePart(asking);
  return (
    <WizardStep
      title={title}
      isBusy={isBusy}
      onNext={submit}
      onBack={onBack}
      onClose={onClose}
      onCancel={empty}
    >
      <FormFields isBoxed fields={asking.fields} field={field} />
    </WizardStep>
  );
}
