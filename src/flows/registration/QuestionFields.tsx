import { InputDropdown } from '../../components/inputs/InputDropdown';
import { InputField } from '../../components/inputs/InputField';
import { useForm } from '../../forms/useForm';
import { registration, securityQuestions } from './registration';

export function QuestionFields({ isAnswerHidden }: { isAnswerHidden?: boolean }) {
  const { field } = useForm(registration);
  return (
    <>
      <InputDropdown
        {...field('question')}
        label="Security Question"
        placeholder="-- Security Question --"
        options={securityQuestions}
      />
      <InputField {...field('answer')} label="Answer" hasPassword={isAnswerHidden} />
    </>
  );
}
