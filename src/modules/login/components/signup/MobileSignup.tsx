import { useCountdown } from '../../../../components/useCountdown';
import { useForm } from '../../../../forms/useForm';
import { visitor } from '../../visitor';
import { CodeEntry } from './CodeEntry';
import { NumberEntry } from './NumberEntry';

interface MobileSignupProps {
  onNext: () => void;
  onSignIn: () => void;
}

/** Has a visitor prove a mobile number: first the number, then the code that was sent to it. */
export function MobileSignup({ onNext, onSignIn }: MobileSignupProps) {
  const { codeId } = useForm(visitor).values;
  // The seconds run on while the number is corrected.
  const countdown = useCountdown();
  return codeId !== '' ? (
    <CodeEntry countdown={countdown} onNext={onNext} />
  ) : (
    <NumberEntry onSignIn={onSignIn} />
  );
}
