import type { ReactElement } from 'react';

import { AnimatedInput } from '../../../components/inputs/AnimatedInput';
import { AnimatedInputDate } from '../../../components/inputs/AnimatedInputDate';
import { FloatingDropdown } from '../../../components/inputs/FloatingDropdown';
import type { Field } from '../../../forms/Form';
import { manila } from '../../../manila';
import { sentenceCase } from '../../../sentenceCase';
import {
  chosenOption,
  fieldFilter,
  fieldIcon,
  kindOf,
  optionEntry,
  optionsOf,
  type BillerField,
} from '../billerFields';

interface BillerFieldInputProps {
  definition: BillerField;
  entry: Field<string | number>;
  /** takes the name of a chosen option */
  optionName?: Field<string | number>;
  /** told of every change */
  onEdit?: () => void;
}

/** Draws one input as the biller's server defines it. */
export function BillerFieldInput({
  definition,
  entry: { value, error, onChangeText, ref },
  optionName,
  onEdit,
}: BillerFieldInputProps): ReactElement {
  const { fieldName, fieldType, fieldFormat = '', fieldWidth, format } = definition;
  const look = { label: sentenceCase(fieldFormat), icon: fieldIcon(definition), error };
  const change = (entered: string | number) => {
    onChangeText(entered);
    onEdit?.();
  };

  switch (kindOf(definition).input) {
    case 'choice':
      return (
        <FloatingDropdown
          {...look}
          value={chosenOption(definition, value, optionName?.value)}
          options={optionsOf(definition)}
          onChangeText={(option) => {
            optionName?.onChangeText(option.name);
            change(optionEntry(definition, option));
          }}
        />
      );
    case 'date':
      return (
        <AnimatedInputDate
          {...look}
          value={value}
          format={format}
          minimumDate="today"
          onChangeText={(date) => change(manila(date).format(format ?? 'YYYY-MM-DDTHH:mm:ss[+08:00]'))}
        />
      );
    case 'text':
      return (
        <AnimatedInput
          {...look}
          ref={ref}
          value={String(value)}
          onChangeText={change}
          filter={fieldFilter(definition)}
          keyboardType={
            fieldName === 'amount' ? 'decimal-pad' : fieldType === 'Numeric' ? 'numeric' : 'default'
          }
          maxLength={fieldWidth}
        />
      );
  }
}
