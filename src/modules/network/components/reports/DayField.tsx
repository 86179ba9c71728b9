import type { ComponentProps } from 'react';

import { AnimatedInputDateGrayBackground } from '../../../../components/inputs/AnimatedInputDateGrayBackground';

/** Takes a day for which there can be records already. */
export function DayField(props: ComponentProps<typeof AnimatedInputDateGrayBackground>) {
  return (
    <AnimatedInputDateGrayBackground
      icon="calendaricon"
      format="YYYY-MM-DD"
      maximumDate="today"
      hasSeeMore
      {...props}
    />
  );
}
