import { required } from '../../../validators';
import { successes, useActions } from '../requests';
import { PasswordForm } from './PasswordForm';

const samePassword = 'New Transaction password should not be the same with the current Transaction password';

export function ChangeTrans() {
  const { changeTranspass } = useActions();
  return (
    <PasswordForm
      icon="translock"
      title="Change Transaction Password"
      labels={{
        current: 'Current Transaction Password',
        next: 'New Transaction Password',
        confirmation: 'Confirm Transaction Password',
      }}
      rules={({ current, next, confirmation }) => ({
        current: [required(current)],
        next: [required(next), next === current && samePassword],
        confirmation: [
          required(confirmation),
          confirmation !== next && 'Transaction password does not match',
        ],
      })}
      label="Next"
      change={changeTranspass}
      success={successes.ChangeTranspass}
    />
  );
}
