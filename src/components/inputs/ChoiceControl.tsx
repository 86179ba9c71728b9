import type { ReactNode } from 'react';

import { Pressable } from '../../platform/Pressable';
import type { Choice } from '../Options/choices';
import { Option, type Options } from '../Options/Option';
import type { ControlProps, Use } from './useControlProps';

interface ChoiceControlProps<T extends Choice> extends Options<T>, Use {
  control: ControlProps;
  /** titles the sheet */
  label?: string;
  value?: T | string;
  /** the current choice, as the field shows it */
  text?: string;
  /** what an empty list says */
  none?: string;
  onChangeText: (option: T) => void;
  disabled?: boolean;
  children: ReactNode;
}

/** The part of a dropdown that is pressed, with the sheet that it opens. */
export function ChoiceControl<T extends Choice>({
  control,
  text,
  onChangeText,
  isActive,
  setIsActive,
  disabled,
  children,
  ...sheet
}: ChoiceControlProps<T>) {
  return (
    <>
      <Pressable
        {...control}
        role="combobox"
        aria-expanded={isActive}
        accessibilityValue={{ text }}
        disabled={disabled}
        dim={0.8}
        onPress={() => setIsActive(true)}
      >
        {children}
      </Pressable>
      <Option {...sheet} visible={isActive} onSelected={onChangeText} onClose={() => setIsActive(false)} />
    </>
  );
}
