import { AnimatedInputAccSetting } from '../../../components/inputs/AnimatedInputAccSetting';
import { useForm } from '../../../components/inputs/useForm';
import { useSession } from '../../../store/useSession';
import type { Rule } from '../../../validators';
import type { PasswordChange } from '../requests';
import { ChangeForm, type ChangeFormProps } from './ChangeForm';

type Field = 'current' | 'next' | 'confirmation';

interface PasswordFormProps extends Omit<ChangeFormProps, 'children' | 'onSubmit'> {
  labels: Record<Field, string>;
  rules: (typed: Record<Field, string>) => Record<Field, Rule[]>;
  change: (change: PasswordChange) => void;
}

/** Changes a password for one who knows the current one. */
export function PasswordForm({ labels, rules, change, ...form }: PasswordFormProps) {
  const signer = useSession();
  const { values, field, passes } = useForm({ current: '', next: '', confirmation: '' });
  const input = (name: Field) => (
    <AnimatedInputAccSetting {...field(name)} icon={form.icon} label={labels[name]} hasPassword />
  );
  return (
    <ChangeForm {...form} onSubmit={() => passes(rules(values)) && change({ ...signer, ...values })}>
      {input('current')}
      {input('next')}
      {input('confirmation')}
    </ChangeForm>
  );
}
