import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import type { Amount } from '../money';
import { NavigationService } from '../navigation/NavigationService';
import type { RequestState } from '../store/reducers';
import { outcomeUnknown } from '../store/request';
import { AvailableBalance } from './AvailableBalance';
import { Button } from './Button';
import { Colors } from './Colors';
import { AnimatedInput } from './inputs/AnimatedInput';
import { ReadOnlyField } from './ReadOnlyField';
import { SheetScreen } from './SheetScreen';
import { Total } from './Total';

interface TransactionSummaryProps {
  rows: readonly (readonly [label: string, value?: string])[];
  charge?: Amount;
  total?: Amount;
  /** What an empty password field says. Without it, an earlier step has asked for the password. */
  missingPassword?: string;
  buttonLabel: string;
  onConfirm: (password: string) => void;
  /** the slot of the request that moves the money */
  request: Pick<RequestState, 'isLoad' | 'error'>;
}

/** Shows the member what is about to happen to their money, and lets them confirm it once. */
export function TransactionSummary({
  rows,
  charge,
  total,
  missingPassword,
  buttonLabel,
  onConfirm,
  request,
}: TransactionSummaryProps) {
  const [password, setPassword] = useState('');
  const [isMissing, setIsMissing] = useState(false);
  const isUnclear = request.error.code === outcomeUnknown.code;

  function confirm() {
    const lacksPassword = missingPassword !== undefined && !password;
    setIsMissing(lacksPassword);
    if (!lacksPassword) onConfirm(password);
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
          <Button label={buttonLabel} isLoad={request.isLoad} color={Colors.white} onPress={confirm} />
        )
      }
    >
      <AvailableBalance />
      {rows.map(([label, value]) => (
        <ReadOnlyField key={label} label={label} value={value} />
      ))}
      <Total charge={charge} total={total} style={styles.total} />
      {missingPassword !== undefined && (
        <AnimatedInput
          label="Transaction Password"
          icon="lock"
          secureTextEntry
          value={password}
          onChangeText={setPassword}
          error={isMissing && !password ? missingPassword : undefined}
          style={styles.password}
        />
      )}
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  total: { marginTop: 28 },
  password: { marginTop: 20 },
  notice: { marginBottom: 12, fontFamily: 'Poppins', fontSize: 13, textAlign: 'center', color: Colors.red },
});
