import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Button } from '../../components/Button';
import { CancelButton } from '../../components/CancelButton';
import { Colors } from '../../components/Colors';
import { AnimatedInput } from '../../components/inputs/AnimatedInput';
import { useForm } from '../../components/inputs/useForm';
import { SheetScreen } from '../../components/SheetScreen';
import { NavigationService } from '../../navigation/NavigationService';
import type { Route } from '../../navigation/routes';
import { useScreenBack } from '../../navigation/useScreenBack';
import { isOutcomeUnknown } from '../../store/request';
import type { Question } from '../../store/useRequest';
import { required } from '../../validators';

interface TransactionSummaryProps {
  /** what is about to happen, line by line, down to the `Total` */
  children: ReactNode;
  /** What an empty password field says. Without it, no password is asked for here. */
  missingPassword?: string;
  buttonLabel: string;
  onConfirm: (password: string) => void;
  onCancel?: () => void;
  /** the question that moves the money */
  request: Pick<Question, 'isBusy' | 'reply' | 'error' | 'cancel'>;
}

/** Shows the member what is about to happen to their money, and lets them confirm it once. */
export function TransactionSummary({
  children,
  missingPassword,
  buttonLabel,
  onConfirm,
  onCancel,
  request,
}: TransactionSummaryProps) {
  const { values, field, passes, empty } = useForm({ password: '' });
  const asksPassword = missingPassword !== undefined;
  const unclear = request.error && isOutcomeUnknown(request.error) ? request.error : undefined;

  // The receipt takes a moment to cover this screen. A tap that is faster must not pay again, nor Back lose it.
  const isDone = request.reply !== undefined;
  useScreenBack(() => true, isDone);

  // Whoever comes back to a paid summary may pay again, but never by one tap.
  const isFocused = useIsFocused();
  const startAfresh = useEffectEvent(() => {
    if (!isDone) return;
    request.cancel();
    empty();
  });
  useEffect(() => {
    if (isFocused) startAfresh();
  }, [isFocused]);

  function confirm() {
    const rules = { password: asksPassword && required(values.password, missingPassword) };
    if (passes(rules)) onConfirm(values.password);
  }

  return (
    <SheetScreen
      heading="Transaction Summary"
      foot={
        unclear ? (
          <>
            <Text role="alert" style={styles.notice}>
              {unclear.message}
            </Text>
            {unclear.look && <LookButton {...unclear.look} />}
          </>
        ) : (
          <>
            <Button
              label={buttonLabel}
              isLoad={request.isBusy || isDone}
              color={Colors.white}
              onPress={confirm}
            />
            {onCancel && <CancelButton onPress={onCancel} />}
          </>
        )
      }
    >
      {children}
      {asksPassword && (
        <AnimatedInput
          {...field('password')}
          label="Transaction Password"
          icon="lock"
          secureTextEntry
          style={styles.password}
        />
      )}
    </SheetScreen>
  );
}

function LookButton({ label, route }: { label: string; route: Route }) {
  return <Button label={label} onPress={() => NavigationService.navigate(...route)} />;
}

const styles = StyleSheet.create({
  password: { marginTop: 20 },
  notice: { marginBottom: 12, fontFamily: 'Poppins', fontSize: 13, textAlign: 'center', color: Colors.red },
});
