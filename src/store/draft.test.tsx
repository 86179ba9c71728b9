import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { InputField } from '../components/inputs/InputField';
import { FlowContext, useDraft } from '../forms/Draft';
import type { Form } from '../forms/Form';
import { useForm } from '../forms/useForm';
import { useForms } from '../forms/useForms';
import { required } from '../validators';
import { draft, drafts, useDraftEnd } from './draft';
import { FORGET } from './savedState';
import { createStore } from '../app/store';

interface Guest {
  name: string;
}

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const typed = (label: string) => screen.getByLabelText(label).props.value;

function Name({ form, label }: { form: Form<Guest>; label: string }) {
  const { field } = useForm(form);
  return <InputField {...field('name')} label={label} />;
}

it('keeps what one step was told for the others, until the flow ends or the member leaves', () => {
  const host = draft<Guest>({ name: '' });
  const First = () => {
    useDraftEnd(useDraft(host));
    return <Step label="First step" />;
  };
  const Step = ({ label }: { label: string }) => <Name form={useDraft(host)} label={label} />;
  const steps = (isFirstOpen: boolean) => (
    <>
      {isFirstOpen && <First />}
      <Step label="Last step" />
      <FlowContext value="another">
        <Step label="Another customer" />
      </FlowContext>
    </>
  );
  const { rerender } = render(steps(true));
  type('First step', 'Ana');
  expect(typed('Last step')).toBe('Ana');
  expect(typed('Another customer')).toBe('');

  rerender(steps(false));
  expect(typed('Last step')).toBe('');

  type('Last step', 'Ben');
  act(() => void createStore().dispatch({ type: FORGET }));
  expect(host.in('').values).toEqual({ name: '' });
});

it('checks every form of a list, and lets nothing pass by a rule for an unknown field', () => {
  const guests = drafts<Guest>({ name: '' }).in('');
  function Guests() {
    return useForms(guests).forms.map((form, index) => (
      <Name key={index} form={form} label={`Guest ${index + 1}`} />
    ));
  }
  render(<Guests />);
  const passes = () => {
    let isRight;
    act(() => {
      isRight = guests.passes(({ name }, index) => ({ name: required(name, `Who is ${index + 1}?`) }));
    });
    return isRight;
  };

  type('Guest 1', 'Ana');
  expect(passes()).toBe(true);
  act(() => guests.resize(3));
  expect(passes()).toBe(false);
  expect(screen.queryByText('Who is 1?')).toBeNull();
  screen.getByText('Who is 2?');
  screen.getByText('Who is 3?');
  act(() => guests.resize(1));
  expect(typed('Guest 1')).toBe('Ana');

  const rules: Record<string, string> = { surname: 'Missing' };
  expect(guests.list[0]?.passes(rules)).toBe(false);
});
