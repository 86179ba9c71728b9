import { Fragment, useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { SettledTaps } from '../navigation/SettledTaps';
import { useIsSending } from '../store/deeds';
import { Button } from './Button';
import { CANCEL_ROOM, CancelButton, WayOutContext } from './CancelButton';
import { Colors } from './Colors';

export interface StepButtonsProps {
  label?: string;
  onNext: () => void;
  /** The next step is on its way. */
  isBusy?: boolean;
  /** It does what the step before has only prepared: a tap that was meant for that one must not. */
  isLast?: boolean;
  /** the quiet way out under the button */
  onCancel?: () => void;
  cancelLabel?: string;
}

/** The foot of a step, in a flow where some have a way out: the button lies at the same height in all of them. */
export function StepButtons({
  label = 'Next',
  onNext,
  isBusy,
  isLast,
  onCancel,
  cancelLabel,
}: StepButtonsProps) {
  // Also where what is being sent was asked for in a dialog that is closed by now.
  const isSending = useIsSending();
  const hasWayOut = useContext(WayOutContext);
  const Guard = isLast ? SettledTaps : Fragment;
  return (
    <>
      <Guard>
        <Button label={label} isLoad={isBusy || isSending} color={Colors.white} onPress={onNext} />
      </Guard>
      {onCancel ? (
        <CancelButton label={cancelLabel} onPress={onCancel} />
      ) : (
        hasWayOut && <View style={styles.room} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ room: { height: CANCEL_ROOM } });
