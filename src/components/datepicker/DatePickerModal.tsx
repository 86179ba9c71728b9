import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import DateTimePicker from '@react-native-community/datetimepicker';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '../../platform/Pressable';
import { systemBar } from '../../platform/systemBar';
import { TranslateYAnimated } from '../animation/TranslateYAnimated';
import { centred, inRow } from '../boxes';
import { Colors } from '../Colors';
import { Layer } from '../Layer';
import { Size } from '../letters';
import { picked, pickerRange, type PickerProps } from './dates';

export interface DatePickerModalProps extends PickerProps {
  visible: boolean;
  onPress: (date: Date) => void;
  onClose: () => void;
  /** "time" gives the panel a time's words; `mode` gives it a time's wheel. */
  icon?: string;
  dateTitle?: string;
}

/** A panel with a wheel. The browser has a field of its own instead: see `DateControl`. */
export function DatePickerModal({ visible, ...panel }: DatePickerModalProps) {
  if (!visible) return null;
  return (
    <Layer label={panel.dateTitle ?? 'Select Date'} onBack={panel.onClose} animationType="none">
      <TranslateYAnimated y={400} duration={300}>
        <Pressable role="button" aria-label="Close" style={styles.above} onPress={panel.onClose} />
        <Panel {...panel} />
      </TranslateYAnimated>
    </Layer>
  );
}

/** Lives for one opening, so that each starts from the field's current value. */
function Panel({
  onPress,
  icon,
  dateTitle = 'Select Date',
  ...picker
}: Omit<DatePickerModalProps, 'visible'>) {
  const { start, minimum, maximum } = pickerRange(picker);
  const [moment, setMoment] = useState(start);
  // The wheel tells its date only once it rests: whoever confirms before means where it will stop.
  const [isTurning, setIsTurning] = useState(false);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const take = useEffectEvent(() => onPress(picked(moment, picker.mode)));
  useEffect(() => {
    if (!isConfirmed) return;
    if (!isTurning) return take();
    const timer = setTimeout(() => take(), 1000);
    return () => clearTimeout(timer);
  }, [isConfirmed, isTurning]);
  const isTime = icon === 'time';
  return (
    <View style={styles.panel}>
      <Text role="heading" style={styles.title}>
        {dateTitle}
      </Text>
      <View style={styles.moment}>
        <MaterialIcons name={isTime ? 'schedule' : 'date-range'} size={20} color={Colors.black} />
        <Text style={styles.momentText}>
          {dayjs(moment).format(isTime ? 'hh:mm A' : 'dddd, DD MMMM YYYY')}
        </Text>
      </View>
      <View onTouchStart={() => setIsTurning(true)}>
        <DateTimePicker
          testID="wheel"
          display="spinner"
          locale="en-US"
          themeVariant="light"
          mode={picker.mode}
          value={moment}
          minimumDate={minimum}
          maximumDate={maximum}
          onValueChange={(_, date) => {
            setMoment(date);
            setIsTurning(false);
          }}
        />
      </View>
      <Pressable role="button" dim={0.8} style={styles.button} onPress={() => setIsConfirmed(true)}>
        <Text style={styles.buttonText}>{isTime ? 'SET TIME' : 'SET DATE'}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  above: { flex: 1 },
  panel: {
    padding: 16,
    paddingBottom: 16 + systemBar,
    borderTopWidth: 1,
    borderTopColor: Colors.text3,
    backgroundColor: Colors.white,
  },
  title: { fontFamily: 'Roboto', fontSize: 18, color: Colors.text7 },
  moment: { marginTop: 12, ...inRow },
  momentText: { marginLeft: 8, fontFamily: 'Roboto', fontSize: Size.title, color: Colors.text7 },
  button: { minHeight: 45, marginTop: 8, ...centred, borderRadius: 5, backgroundColor: Colors.colorPrimary },
  buttonText: { fontFamily: 'Roboto', fontSize: Size.title, color: Colors.white },
});
