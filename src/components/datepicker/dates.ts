import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** A moment as a screen keeps it. A text is in the field's format, or in ISO 8601 when it has none. */
export type DateValue = Date | string | number;

/** What a date field tells its picker. */
export interface PickerProps {
  value?: DateValue;
  format?: string;
  mode?: 'date' | 'time';
  minimumDate?: Date;
  maximumDate?: Date;
}

export function showDate(value: DateValue | undefined, format?: string): string {
  return readDate(value, format)?.format(format ?? 'MMMM DD, YYYY') ?? '';
}

/** Where a picker starts, and how far it goes. */
export function pickerRange({ value, format, mode, minimumDate, maximumDate }: PickerProps) {
  const minimum = minimumDate && picked(minimumDate, mode);
  const maximum = maximumDate && picked(maximumDate, mode);
  const moment = picked(readDate(value, format)?.toDate() ?? new Date(), mode);
  const start = minimum && moment < minimum ? minimum : maximum && moment > maximum ? maximum : moment;
  return { start, minimum, maximum };
}

/** A day is handed on, and compared, at local noon, where no time zone moves it to another day. */
export function picked(date: Date, mode: PickerProps['mode']): Date {
  return mode === 'time' ? date : dayjs(date).startOf('day').hour(12).toDate();
}

export function readDate(value: DateValue | undefined, format?: string) {
  if (!value) return undefined;
  const date = typeof value === 'string' && format ? dayjs(value, format) : dayjs(value);
  return date.isValid() ? date : undefined;
}
