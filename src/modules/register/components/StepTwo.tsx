import { AnimatedInputAccSetting } from '../../../components/inputs/AnimatedInputAccSetting';
import { validators } from '../../../validators';
import type { FormProps } from './StepOne';

/** Asks for the number, and what the new member will sign in with. */
export function StepTwo({ input }: FormProps) {
  return (
    <>
      <AnimatedInputAccSetting
        {...input('mobileNumber')}
        label="Phone Number"
        keyboardType="numeric"
        maxLength={10}
        filter={validators.mobileDigits}
        hasLogo="mobile"
      />
      <AnimatedInputAccSetting {...input('username')} label="Username" autoCapitalize="none" />
      <AnimatedInputAccSetting {...input('password')} label="Password" autoCapitalize="none" hasPassword />
      <AnimatedInputAccSetting
        {...input('confirmPassword')}
        label="Confirm Password"
        autoCapitalize="none"
        hasPassword
      />
    </>
  );
}
