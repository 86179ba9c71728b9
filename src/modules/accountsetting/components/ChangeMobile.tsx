import { useState } from 'react';

import type { Id } from '../../../api/answers';
import { TransactionPassword } from '../../../components/inputs/TransactionPassword';
import { diallingCode } from '../../../components/Options/choices';
import { useOtp } from '../../../components/useOtp';
import { philippines } from '../../../countries';
import { useForm } from '../../../forms/useForm';
import { useKept } from '../../../forms/useKept';
import { useRequest } from '../../../store/useRequest';
import { required } from '../../../validators';
import { successes, useActions } from '../requests';
import { AccountOtp } from './AccountOtp';
import { ChangeForm } from './ChangeForm';
import { MobileNumberField } from './MobileNumberField';

const sameNumber = 'New number should not be the same with the current mobile number.';

export default function ChangeMobile() {
  const { changeMobile, changeMobileResendOTP, verifyChangeMobile } = useActions();
  const { values, field, passes, clear } = useForm({
    current: '',
    next: '',
    confirmation: '',
    transpass: '',
  });
  const [currentCountry, setCurrentCountry] = useKept('current', philippines);
  const [nextCountry, setNextCountry] = useKept('next', philippines);
  /** names the sent code while its dialog is open */
  const [id, setId] = useState<Id>();
  const [isDone, setIsDone] = useState(false);

  const request = useRequest(changeMobile, { onReply: (sent) => setId(sent.id) });
  const resending = useRequest(changeMobileResendOTP, { onReply: () => otp.onSent() });
  const confirmation = useRequest(verifyChangeMobile, {
    onReply: () => setIsDone(true),
    onDone: close,
    // The password, which is gone, is sent with the code.
    onUnclear: close,
  });

  function close() {
    setId(undefined);
    otp.clear();
  }

  const { transpass } = values;
  const change = {
    cur_mobile: diallingCode(currentCountry) + values.current,
    new_mobile: diallingCode(nextCountry) + values.next,
    transpass,
  };

  function onSubmit() {
    const confirmMobile = diallingCode(nextCountry) + values.confirmation;
    const rules = {
      current: required(values.current),
      next: [required(values.next), change.new_mobile === change.cur_mobile && sameNumber],
      confirmation: [
        required(values.confirmation),
        confirmMobile !== change.new_mobile && 'Confirm Mobile Number does not match',
      ],
      transpass: required(transpass),
    };
    if (passes(rules, 'first')) request.ask({ ...change, confirmMobile });
  }

  const otp = useOtp({
    startsOnReply: true,
    forget: confirmation.clear,
    resend: () => resending.ask({ id: id ?? '' }),
    validate: (inputCode) => confirmation.ask({ ...change, id: id ?? '', inputCode }),
  });
  const number = (name: 'current' | 'next' | 'confirmation') => ({
    ...field(name),
    onChangeText: (digits: string) => {
      clear();
      field(name).onChangeText(digits);
    },
  });

  return (
    <>
      <ChangeForm
        picture="changeemail"
        icon="mobile1"
        title="Change Mobile Number"
        label="Continue"
        onSubmit={onSubmit}
        isBusy={request.isBusy}
        isDone={isDone}
        success={successes.ChangeMobile}
      >
        <MobileNumberField
          {...number('current')}
          label="Current Mobile Number"
          country={currentCountry}
          onChangeCountry={setCurrentCountry}
        />
        <MobileNumberField
          {...number('next')}
          label="New Mobile Number"
          country={nextCountry}
          onChangeCountry={setNextCountry}
        />
        <MobileNumberField
          {...number('confirmation')}
          label="Confirm Mobile Number"
          country={nextCountry}
          onChangeCountry={setNextCountry}
        />
        <TransactionPassword {...field('transpass')} />
      </ChangeForm>
      <AccountOtp
        {...otp}
        visible={id !== undefined}
        title="OTP Verification"
        target="email address"
        isResending={resending.isBusy}
        isSubmitting={confirmation.isBusy}
        onClose={close}
      />
    </>
  );
}
