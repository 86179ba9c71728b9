import type { ReactNode } from 'react';

import { Button } from '../../components/Button';
import { CancelButton } from '../../components/CancelButton';
import { Colors } from '../../components/Colors';
import { AnimatedInput } from '../../components/inputs/AnimatedInput';
import type { TextFieldProps } from '../../components/inputs/FloatingInput';
import { TransactionPassword } from '../../components/inputs/TransactionPassword';
import { SheetScreen } from '../../components/SheetScreen';
import { useSecrecy } from '../../forms/sight';
import { useForm } from '../../forms/useForm';
import { SettledTaps } from '../../navigation/SettledTaps';
import { useOnFront } from '../../navigation/useOnFront';
import { useScreenBack } from '../../navigation/useScreenBack';
import { showAlert } from '../../platform/alert';
import type { Intent } from '../../store/request';
import type { Question } from '../../store/useRequest';
import { useWalletActions } from '../../store/wallets';
import { required, type check, type Rule } from '../../validators';
import { Total, type TotalProps } from './Total';

interface TransactionSummaryProps extends Partial<TotalProps> {
  /** none where the children have one */
  heading?: string | null;
  /** what is about to happen, line by line; fees and total stand at the foot */
  children: ReactNode;
  /** holds the fields that the screen asks for beside the password, which it draws itself */
  form?: SummaryForm;
  /** their rules, as `check` takes them; the password's comes last */
  rules?: Parameters<typeof check<string>>;
  /** What an empty password field says. Without it, no password is asked for here. */
  missingPassword?: string;
  /** The password can be shown. */
  hasEye?: boolean;
  /** Stands in the way of a complete form. An alert tells it. */
  obstacle?: Rule;
  /** Without it, there is nothing to confirm yet. */
  buttonLabel?: string;
  onConfirm: (password: string) => void;
  onCancel?: () => void;
  /** the question that moves the money */
  request: Pick<Question<never, unknown, Intent<unknown>>, 'ask' | 'isBusy' | 'reply' | 'cancel'>;
}

type SummaryForm = Pick<ReturnType<typeof useForm<{ password: string }>>, 'field' | 'passes'>;

/** For a step before that asks for the password, which is forgotten once it was sent. */
export const isPasswordGone = (password?: string): Rule =>
  password === '' && 'Please go back, and enter your transaction password again.';

/** Shows the member what is about to happen to their money, and lets them confirm it once. */
export function TransactionSummary({
  heading = 'Transaction Summary',
  children,
  form,
  rules = [{}],
  missingPassword,
  hasEye,
  obstacle,
  fees,
  total,
  buttonLabel,
  onConfirm,
  onCancel,
  request,
}: TransactionSummaryProps) {
  const ownForm = useForm({ password: '' });
  // Where none is asked for, no field tells that it is one.
  useSecrecy(ownForm.field('password').ref, true);
  const { field, passes } = form ?? ownForm;
  const password = field('password');
  const asksPassword = missingPassword !== undefined;
  const PasswordInput = hasEye ? TransactionPassword : MaskedPasswordInput;

  // The receipt takes a moment to cover this screen. A tap that is faster must not pay again, nor Back lose it.
  const isDone = request.reply !== undefined;
  useScreenBack(() => {}, isDone);

  const { fetchfund } = useWalletActions();
  useOnFront(() => {
    fetchfund();
    if (!isDone) return;
    // Whoever comes back to a paid summary may pay again, but never by one tap.
    request.cancel();
    password.onChangeText('');
  });

  function confirm() {
    const passwordRule = asksPassword && required(password.value, missingPassword);
    const [others, which] = rules;
    if (!passes({ ...others, password: passwordRule }, which)) return;
    if (obstacle) showAlert('Error!', obstacle);
    else onConfirm(password.value);
  }

  return (
    <SheetScreen
      heading={heading ?? undefined}
      isLocked={request.isBusy}
      foot={
        buttonLabel && (
          <>
            {total !== undefined && <Total fees={fees} total={total} />}
            <SettledTaps>
              <Button
                label={buttonLabel}
                isLoad={request.isBusy || isDone}
                color={Colors.white}
                onPress={confirm}
              />
            </SettledTaps>
            {onCancel && <CancelButton onPress={onCancel} />}
          </>
        )
      }
    >
      {children}
      {asksPassword && <PasswordInput {...password} />}
    </SheetScreen>
  );
}

function MaskedPasswordInput(props: Omit<TextFieldProps, 'label'>) {
  return <AnimatedInput {...props} label="Transaction Password" icon="lock" secureTextEntry />;
}
