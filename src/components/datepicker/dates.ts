import dayjs, { type Dayjs } from 'dayjs';

import { manila, manilaTime, type Moment } from '../../manila';

/** The day of Manila that it is when the picker opens. */
type Limit = Date | 'today';

/** What a date field tells its picker. */
export interface PickerProps {
  value?: Moment;
  /** how the field shows its value, and how a text has it */
  format?: string;
  mode?: 'date' | 'time';
  minimumDate?: Limit;
  maximumDate?: Limit;
}

/** What a date field shows, or the same date in another pattern. */
export function showDate(value: Moment | undefined, format?: string, pattern = format): string {
  return readDate(value, format)?.format(pattern ?? 'MMMM DD, YYYY') ?? '';
}

function readDate(value: Moment | undefined, format?: string) {
  const date = value ? manila(value, format) : undefined;
  return date?.isValid() ? date : undefined;
}

// Pickers go by the phone's zone. There they get, and give, the date and time that Manila's clock shows.

/** Where a picker starts, and how far it goes. */
export function pickerRange({ value, format, mode, minimumDate, maximumDate }: PickerProps) {
  const onPhone = (shown: Dayjs) => dayjs(shown.format(patternOf(mode))).toDate();
  const limit = (date: Limit) => onPhone(manila(date === 'today' ? undefined : date));
  const minimum = minimumDate && limit(minimumDate);
  const maximum = maximumDate && limit(maximumDate);
  const moment = onPhone(readDate(value, format) ?? manila());
  const start = minimum && moment < minimum ? minimum : maximum && moment > maximum ? maximum : moment;
  return { start, minimum, maximum };
}

/** What a picker gives, as it is handed on. */
export const picked = (date: Date, mode: PickerProps['mode']) =>
  manilaTime(dayjs(date).format(patternOf(mode)));

/** A day travels at its noon, which is the same day in most of the world. */
const patternOf = (mode: PickerProps['mode']) =>
  mode === 'time' ? 'YYYY-MM-DDTHH:mm:ss' : 'YYYY-MM-DDT12:00:00';
