import { useState } from 'react';

import { FormFields, type TextLook } from '../../../components/inputs/FormFields';
import { TransactionPassword } from '../../../components/inputs/TransactionPassword';
import { useOtp } from '../../../components/useOtp';
import { useForm } from '../../../forms/useForm';
import { useRequest } from '../../../store/useRequest';
import { required, validators } from '../../../validators';
import { successes, useActions } from '../requests';
import { AccountOtp } from './AccountOtp';
import { ChangeForm, toMenu } from './ChangeForm';

const sameAddress = 'New email address should not be the same with the current email address';
const invalid = (email: string) => !validators.emailChecker(email) && 'Invalid Email';

export default function ChangeEmail() {
  const { changeEmail, verifyChangeEmail } = useActions();
  const { values, field, passes } = useForm({ oldEmail: '', newEmail: '', confirmEmail: '', transpass: '' });
  const { oldEmail, newEmail, confirmEmail, transpass } = values;
  const [isAsking, setIsAsking] = useState(false);
  const [isDone, setIsDone] = useState(false);

  const change = useRequest(changeEmail, {
    onReply: () => {
      setIsAsking(true);
      if (isAsking) otp.onSent();
    },
  });
  const confirmation = useRequest(verifyChangeEmail, {
    onReply: () => setIsDone(true),
    onDone: close,
    // Another code is asked for with the password, which is gone.
    onUnclear: close,
    showsRefusal: isAsking,
  });

  function close() {
    setIsAsking(false);
    otp.clear();
  }

  function onSubmit() {
    const rules = {
      oldEmail: [required(oldEmail), invalid(oldEmail)],
      newEmail: [required(newEmail), newEmail === oldEmail && sameAddress, invalid(newEmail)],
      confirmEmail: [required(confirmEmail), confirmEmail !== newEmail && 'Email does not match'],
      transpass: required(transpass),
    };
    if (!passes(rules)) return;
    // What was said of the last code isn't true of the next one.
    confirmation.clear();
    change.ask(values);
  }

  const otp = useOtp({
    startsOnReply: true,
    forget: confirmation.clear,
    // Asking for the change again sends another code.
    resend: onSubmit,
    validate: (code) => confirmation.ask({ code, newEmail }),
  });

  return (
    <>
      <ChangeForm
        picture="changeemail"
        icon="sms"
        title="Change Email Address"
        label="Continue"
        onSubmit={onSubmit}
        isBusy={change.isBusy}
        isDone={isDone}
        success={successes.ChangeEmail}
      >
        <FormFields fields={fields} field={field} />
        <TransactionPassword {...field('transpass')} />
      </ChangeForm>
      <AccountOtp
        {...otp}
        visible={isAsking}
        title="Information"
        target="Mobile Number"
        codeError={otp.codeError ?? confirmation.refusal?.message}
        isResending={change.isBusy}
        isSubmitting={confirmation.isBusy}
        onClose={() => {
          close();
          // A check that is under way may still change the address, and then says so.
          if (!confirmation.isBusy) toMenu();
        }}
      />
    </>
  );
}

const address = (label: string): TextLook => ({ icon: 'sms', label, keyboardType: 'email-address' });
const fields = {
  oldEmail: address('Current Email Address'),
  newEmail: address('New Email Address'),
  confirmEmail: address('Confirm Email Address'),
};
