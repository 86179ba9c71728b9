import { QuestionFields } from '../../../../flows/registration/QuestionFields';
import { registration } from '../../../../flows/registration/registration';
import { questionRules } from '../../../../flows/registration/rules';
import { useForm } from '../../../../forms/useForm';
import { WizardStep, type StepProps } from './WizardStep';

/** Asks for a question by which the new member can be known again, and its answer. */
export function AdditionalInformation(step: StepProps) {
  const { values, passes, empty } = useForm(registration);
  return (
    <WizardStep
      {...step}
      title="Additional Information"
      onNext={() => passes(questionRules(values)) && step.onNext()}
      onCancel={() => empty('question', 'answer')}
    >
      <QuestionFields />
    </WizardStep>
  );
}
