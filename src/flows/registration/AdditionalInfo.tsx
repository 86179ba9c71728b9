import { useForm } from '../../forms/useForm';
import { QuestionFields } from './QuestionFields';
import { registration } from './registration';
import { questionRules } from './rules';
import { StepPage } from './StepPage';

/** Asks for a question by which the new member can be known again, and its answer. */
export function AdditionalInfo({ onNext }: { onNext: () => void }) {
  const { values, passes } = useForm(registration);
  return (
    <StepPage
      title={['Additional\n', 'information']}
      onContinue={() => passes(questionRules(values)) && onNext()}
    >
      <QuestionFields isAnswerHidden />
    </StepPage>
  );
}
