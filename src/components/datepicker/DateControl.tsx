import type { ReactNode } from 'react';

import { Pressable } from '../../platform/Pressable';
import type { ControlProps, Use } from '../inputs/useControlProps';
import { DatePickerModal } from './DatePickerModal';
import { showDate, type PickerProps } from './dates';

export interface DateControlProps extends PickerProps, Use {
  control: ControlProps;
  onChangeText: (date: Date) => void;
  icon?: string;
  dateTitle?: string;
  disabled?: boolean;
  /** the field's text */
  children: ReactNode;
}

/** The part of a date field that is pressed, with the picker that it opens. */
export function DateControl({
  control,
  onChangeText,
  isActive,
  setIsActive,
  disabled,
  children,
  ...picker
}: DateControlProps) {
  return (
    <>
      <Pressable
        {...control}
        role="button"
        disabled={disabled}
        accessibilityValue={{ text: showDate(picker.value, picker.format) }}
        dim={0.9}
        onPress={() => setIsActive(true)}
      >
        {children}
      </Pressable>
      <DatePickerModal
        {...picker}
        visible={isActive}
        onClose={() => setIsActive(false)}
        onPress={(date) => {
          setIsActive(false);
          onChangeText(date);
        }}
      />
    </>
  );
}
