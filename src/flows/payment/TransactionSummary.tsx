import { useState, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { NavigationService } from '../../navigation/NavigationService';
import { useHardwareBack } from '../../platform/useHardwareBack';
import { isFilled, type RequestState } from '../../store/reducers';
import { outcomeUnknown } from '../../store/request';
import { required } from '../../validators';
import { Button } from '../../components/Button';
import { CancelButton } from '../../components/CancelButton';
import { Colors } from '../../components/Colors';
import { AnimatedInput } from '../../components/inputs/AnimatedInput';
import { useForm } from '../../components/inputs/useForm';
import { SheetScreen } from '../../components/SheetScreen';

interface TransactionSummaryProps {
  /** what is about to happen, line by line, down to the `Total` */
  children: ReactNode;
  /** What an empty password field says. Without it, no password is asked for here. */
  missingPassword?: string;
  buttonLabel: string;
  onConfirm: (password: string) => void;
  onCancel?: () => void;
  /** The slot of the request that moves the money. The request itself tells its failures. */
  request: RequestState<object>;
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
  const { values, field, passes } = useForm({ password: '' });
  const asksPassword = missingPassword !== undefined;
  const isUnclear = request.error.code === outcomeUnknown.code;
  // The receipt takes a moment to cover this screen. A tap that is faster must not pay again, nor Back lose it.
  const [earlier] = useState(request.data);
  const isDone = isFilled(request.data) && request.data !== earlier;
  useHardwareBack(() => true, isDone);

  function confirm() {
    const rules = { password: asksPassword && required(values.password, missingPassword) };
    if (passes(rules)) onConfirm(values.password);
  }

  return (
    <SheetScreen
      heading="Transaction Summary"
      foot={
        isUnclear ? (
          <>
            <Text role="alert" style={styles.notice}>
              {outcomeUnknown.message}
            </Text>
            <Button label="View Reports" onPress={() => NavigationService.navigate('ReportNavigator')} />
          </>
        ) : (
          <>
            <Button
              label={buttonLabel}
              isLoad={request.isLoad || isDone}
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

const styles = StyleSheet.create({
  password: { marginTop: 20 },
  notice: { marginBottom: 12, fontFamily: 'Poppins', fontSize: 13, textAlign: 'center', color: Colors.red },
});
