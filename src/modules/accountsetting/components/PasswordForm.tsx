import { useState } from 'react';

import { AnimatedInputAccSetting } from '../../../components/inputs/AnimatedInputAccSetting';
import { useForm } from '../../../forms/useForm';
import type { Answer } from '../../../store/request';
import { useRequest } from '../../../store/useRequest';
import type { Rule } from '../../../validators';
import type { PasswordChange } from '../requests';
import { ChangeForm, type ChangeFormProps } from './ChangeForm';

type Field = 'current' | 'next' | 'confirmation';

interface PasswordFormProps extends Pick<
  ChangeFormProps,
  'picture' | 'icon' | 'title' | 'label' | 'success'
> {
  labels: Record<Field, string>;
  rules: (typed: Record<Field, string>) => Record<Field, Rule[]>;
  change: (change: PasswordChange) => Answer<unknown>;
}

/** Changes a password for one who knows the current one. */
export function PasswordForm({ labels, rules, change, ...form }: PasswordFormProps) {
  const { values, field, passes } = useForm({ current: '', next: '', confirmation: '' });
  const [isDone, setIsDone] = useState(false);
  const changing = useRequest(change, { onReply: () => setIsDone(true) });
  const input = (name: Field) => (
    <AnimatedInputAccSetting {...field(name)} icon={form.icon} label={labels[name]} hasPassword />
  );
  return (
    <ChangeForm
      {...form}
      isBusy={changing.isBusy}
      isDone={isDone}
      onSubmit={() => passes(rules(values)) && changing.ask(values)}
    >
      {input('current')}
      {input('next')}
      {input('confirmation')}
    </ChangeForm>
  );
}
