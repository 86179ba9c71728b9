import { AnimatedInputDate } from '../../../../components/inputs/AnimatedInputDate';
import type { DateFieldProps } from '../../../../components/inputs/FloatingDate';

/** When whoever collects the cash was born. */
export function BirthDateField(field: Pick<DateFieldProps, 'value' | 'error' | 'onChangeText'>) {
  return (
    <AnimatedInputDate
      {...field}
      label="Beneficiary Birthdate"
      icon="date_icon"
      format="YYYY/MM/DD"
      maximumDate="today"
    />
  );
}
