import dayjs from 'dayjs';
import { useEffect, useRef, useState, type CSSProperties } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '../../platform/alert';
import { leaveField } from '../../platform/enterKey.web';
import { Colors } from '../Colors';
import type { DateControlProps } from './DateControl';
import { picked, pickerRange, showDate } from './dates';

/** The browser's own date input lies over the field's text, and shows while it is in use. */
export function DateControl({
  control,
  onChangeText,
  isActive,
  setIsActive,
  disabled,
  children,
  ...picker
}: DateControlProps) {
  const input = useRef<HTMLInputElement>(null);
  const [typed, setTyped] = useState<string>();
  // Typing passes through dates that nobody means, so it counts when the member leaves the field.
  const [typing, setTyping] = useState<'part' | 'year' | 'all'>();
  useEffect(() => {
    if (isActive) input.current?.focus();
  }, [isActive]);
  // Safari gives a clicked one no `focusin`, by which React would hear of it.
  useEffect(() => {
    const field = input.current;
    const open = () => setIsActive(true);
    field?.addEventListener('focus', open);
    return () => field?.removeEventListener('focus', open);
  }, [setIsActive]);

  const isTime = picker.mode === 'time';
  const pattern = isTime ? 'HH:mm:ss' : 'YYYY-MM-DD';
  // Drawn anew once it is in use: a form may stay open overnight. Else this stays as it is, or Chrome would lose the tap.
  const range = pickerRange(picker);
  const shown = typed ?? showDate(picker.value, picker.format, pattern);

  function take(text: string, isLeft = false) {
    const { start, minimum, maximum } = pickerRange(picker);
    const date = new Date(isTime ? `${dayjs(start).format('YYYY-MM-DD')}T${text}` : `${text}T12:00`);
    // A year that was left half typed reads like 0199.
    const isComplete = date.getFullYear() >= 1000;
    const isEarly = minimum && date < minimum;
    if (isComplete && !isEarly && !(maximum && date > maximum)) onChangeText(picked(date, picker.mode));
    else if (isLeft && !isTime) {
      const limit = dayjs(isEarly ? minimum : maximum).format('MMMM DD, YYYY');
      const wanted = isComplete
        ? `${limit} or ${isEarly ? 'later' : 'earlier'}`
        : 'a date that exists, with a year of four digits';
      showAlert('Information', `Please enter ${wanted}.`);
    }
  }

  return (
    <View style={control.style}>
      <View style={isActive && styles.hidden}>{children}</View>
      <input
        ref={input}
        type={isTime ? 'time' : 'date'}
        disabled={disabled}
        step={isTime ? 1 : undefined}
        min={range.minimum && dayjs(range.minimum).format(pattern)}
        max={range.maximum && dayjs(range.maximum).format(pattern)}
        aria-label={control['aria-label']}
        aria-invalid={control['aria-invalid']}
        aria-describedby={control['aria-describedby']}
        data-typing={typing}
        // No style hides Firefox's calendar from the Tab key, but a field that can't be changed has none.
        readOnly={typing === 'all' && CSS.supports('-moz-appearance', 'none')}
        style={isActive ? inputStyle : { ...inputStyle, opacity: 0 }}
        value={shown}
        onKeyDown={(event) => {
          // The year ends a date: Tab leads out from there, and from its other parts to the next one.
          setTyping(event.key === 'Tab' && !event.shiftKey && typing === 'year' ? 'all' : 'part');
          if (event.key !== 'Enter') return;
          event.preventDefault();
          leaveField(event.currentTarget, false);
        }}
        onChange={(event) => {
          const { value } = event.target;
          setTyped(value);
          if (typing && !isTime && value.slice(0, 4) !== shown.slice(0, 4)) setTyping('year');
          // The first one counts as soon as it is whole: the next field may depend on it.
          if (!typing || !picker.value) take(value);
        }}
        // An open calendar takes the keyboard: a mouse has its button in the field.
        onClick={({ nativeEvent, currentTarget }) => {
          if (nativeEvent instanceof PointerEvent && nativeEvent.pointerType === 'touch')
            currentTarget.showPicker();
        }}
        onBlur={() => {
          // Of a 30th of February the browser gives an empty text: the last date would come back unnoticed.
          if (typing && typed !== undefined) take(typed, true);
          setTyping(undefined);
          setTyped(undefined);
          setIsActive(false);
        }}
      />
    </View>
  );
}

const inputStyle: CSSProperties = {
  position: 'absolute',
  inset: 0,
  boxSizing: 'border-box',
  width: '100%',
  padding: 'inherit',
  border: 'none',
  outline: 'none',
  // Safari shows an empty field as today, and makes that paler than a date by the colour behind it. No colour counts as
  // black, which makes it look filled.
  background: 'rgba(255, 255, 255, 0)',
  font: '14px Poppins-Medium',
  color: Colors.text7,
};

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
});
