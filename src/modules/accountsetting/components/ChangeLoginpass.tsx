import { required } from '../../../validators';
import { successes, useActions } from '../requests';
import { PasswordForm } from './PasswordForm';

const samePassword = 'New password should not be the same with the current password';

export default function ChangeLoginpass() {
  const { changeLoginpass } = useActions();
  return (
    <PasswordForm
      picture="changetranspass"
      icon="key"
      title="Change Login Password"
      labels={{ current: 'Current Password', next: 'New Password', confirmation: 'Confirm New Password' }}
      rules={({ current, next, confirmation }) => ({
        current: [required(current)],
        next: [required(next), next === current && samePassword],
        confirmation: [confirmation !== next && 'Password does not match', required(confirmation)],
      })}
      label="Submit"
      change={changeLoginpass}
      success={successes.ChangeLoginpass}
    />
  );
}
