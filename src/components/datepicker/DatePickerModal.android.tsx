import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';

import { picked, pickerRange } from './dates';
import type { DatePickerModalProps } from './DatePickerModal';

/** Android has its wheel only in a dialog of its own. */
export function DatePickerModal({ visible, onPress, onClose, icon, ...picker }: DatePickerModalProps) {
  const { mode = 'date' } = picker;
  const confirm = useEffectEvent((date: Date) => onPress(picked(date, mode)));
  const dismiss = useEffectEvent(onClose);
  const open = useEffectEvent(() => {
    const { start, minimum, maximum } = pickerRange(picker);
    DateTimePickerAndroid.open({
      display: 'spinner',
      mode,
      value: start,
      minimumDate: minimum,
      maximumDate: maximum,
      positiveButton: { label: icon === 'time' ? 'SET TIME' : 'SET DATE' },
      onValueChange: (_, date) => confirm(date),
      onDismiss: () => dismiss(),
    });
  });
  useEffect(() => {
    if (!visible) return;
    open();
    return () => {
      DateTimePickerAndroid.dismiss(mode);
    };
  }, [visible, mode]);
  return null;
}
