import type { ReactNode } from 'react';

import { Pressable } from '../../platform/Pressable';
import type { ControlProps } from '../inputs/useControlProps';
import { DatePickerModal } from './DatePickerModal';
import { showDate, type PickerProps } from './dates';

export interface DateControlProps extends PickerProps {
  control: ControlProps;
  onPick: (date: Date) => void;
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
  icon?: string;
  dateTitle?: string;
  disabled?: boolean;
  /** the field's text */
  children: ReactNode;
}

/** The part of a date field that is pressed, with the picker that it opens. */
export function DateControl({
  control,
  onPick,
  isOpen,
  setIsOpen,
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
        onPress={() => setIsOpen(true)}
      >
        {children}
      </Pressable>
      <DatePickerModal
        {...picker}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        onPress={(date) => {
          setIsOpen(false);
          onPick(date);
        }}
      />
    </>
  );
}
