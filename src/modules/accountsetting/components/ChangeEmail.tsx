import { useState } from 'react';

import { AnimatedInputAccSetting } from '../../../components/inputs/AnimatedInputAccSetting';
import { useForm } from '../../../components/inputs/useForm';
import { useOtp } from '../../../components/useOtp';
import { isFilled } from '../../../store/reducers';
import { unlessRefused } from '../../../store/reportError';
import { useStore } from '../../../store/store';
import { useFailure } from '../../../store/useFailure';
import { useReply } from '../../../store/useReply';
import { useSession } from '../../../store/useSession';
import { required, validators } from '../../../validators';
import { successes, useActions } from '../requests';
import { AccountOtp } from './AccountOtp';
import { ChangeForm, toMenu } from './ChangeForm';
import { ChangeSheet } from './ChangeSheet';

const sameAddress = 'New email address should not be the same with the current email address';
const invalid = (email: string) => !validators.emailChecker(email) && 'Invalid Email';

export default function ChangeEmail() {
  const slots = useStore(({ accountsetting }) => accountsetting);
  const { changeEmailResponse: request, verifyChangeEmailResponse: confirmation } = slots;
  const { changeEmail, verifyChangeEmail, resetError } = useActions();
  const signer = useSession();
  const { values, field, passes } = useForm({ oldEmail: '', newEmail: '', confirmEmail: '', transpass: '' });
  const { oldEmail, newEmail, confirmEmail, transpass } = values;
  const [isAsking, setIsAsking] = useState(false);

  function onSubmit() {
    const rules = {
      oldEmail: [required(oldEmail), invalid(oldEmail)],
      newEmail: [required(newEmail), newEmail === oldEmail && sameAddress, invalid(newEmail)],
      confirmEmail: [required(confirmEmail), confirmEmail !== newEmail && 'Email does not match'],
      transpass: required(transpass),
    };
    if (passes(rules)) changeEmail({ ...signer, ...values });
  }

  // Asking for the change again sends another code.
  const otp = useOtp({
    resend: onSubmit,
    validate: (code) => verifyChangeEmail({ ...signer, code, newEmail }),
  });
  useReply(request, ({ code }) => {
    if (code !== 200) return;
    resetError();
    setIsAsking(true);
    if (isAsking) otp.onSent();
  });
  useReply(confirmation, ({ code }) => setIsAsking(code !== 200));
  useFailure(unlessRefused(confirmation.error), resetError);

  return (
    <ChangeSheet picture="changeemail">
      <ChangeForm
        icon="sms"
        title="Change Email Address"
        label="Continue"
        onSubmit={onSubmit}
        request={request}
        confirmation={confirmation}
        success={successes.ChangeEmail}
      >
        <AnimatedInputAccSetting
          {...field('oldEmail')}
          icon="sms"
          label="Current Email Address"
          keyboardType="email-address"
        />
        <AnimatedInputAccSetting
          {...field('newEmail')}
          icon="sms"
          label="New Email Address"
          keyboardType="email-address"
        />
        <AnimatedInputAccSetting
          {...field('confirmEmail')}
          icon="sms"
          label="Confirm Email Address"
          keyboardType="email-address"
        />
        <AnimatedInputAccSetting
          {...field('transpass')}
          icon="translock"
          label="Transaction Password"
          hasPassword
        />
      </ChangeForm>
      <AccountOtp
        {...otp}
        visible={isAsking}
        title="Information"
        target="Mobile Number"
        codeError={
          otp.codeError ?? (isFilled(confirmation.error) ? 'Incorrect code, please try again.' : undefined)
        }
        isResending={request.isLoad}
        isSubmitting={confirmation.isLoad}
        onClose={() => {
          setIsAsking(false);
          // A check that is under way may still change the address, and then says so.
          if (confirmation.isLoad) return;
          resetError();
          toMenu();
        }}
      />
    </ChangeSheet>
  );
}
