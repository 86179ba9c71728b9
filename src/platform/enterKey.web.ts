import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { takeKeyboard } from './pressingKeys';
import { doubleTapTime } from './strayTap';

/** Where Enter leads on to, the first that there is: the next field, else the button that leads on, else any other. */
const places = [
  ':is([aria-invalid], [role=radio]):not([readonly], [tabindex="-1"])',
  '[data-leads=on]',
  '[data-leads=aside]',
];

export const leadingOn = (isPale = false) => ({ dataSet: { leads: isPale ? 'aside' : 'on' } });

/** A phone's own keyboard has a key that says "done": there it makes way for the page. */
const hasKeys = () => matchMedia('(pointer: fine)').matches;

/** After Enter, unless that was the answer to all that is asked, the keyboard goes on. It presses nothing by itself. */
export function leaveField(field: HTMLElement | null, isAnswered: boolean) {
  if (!hasKeys()) field?.blur();
  else if (field && !isAnswered) leadOn(field);
}

function leadOn(field: HTMLElement) {
  places
    .flatMap((place) => Array.from(document.querySelectorAll<HTMLElement>(place)))
    .filter((control) => field.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING)
    // What is covered or disabled takes no keyboard. While the button is busy, the field keeps it.
    .find((control) => control.matches('[aria-busy=true]') || takeKeyboard(control, doubleTapTime));
}

/** In a list that has opened, the keyboard is at its search, else at what is chosen or first. */
export function enterList(hasChoice: boolean) {
  if (!hasKeys()) return;
  const row = hasChoice ? '[role=radio][aria-checked=true]' : '[role=radio]';
  const list = Array.from(document.querySelectorAll('[role=dialog]')).at(-1);
  const control =
    list?.querySelector<HTMLElement>('[role=searchbox]') ?? list?.querySelector<HTMLElement>(row);
  if (control) takeKeyboard(control, doubleTapTime);
}

/** For the answers to a dialog: a notice has only one, and the keyboard is there. */
export function useOnlyAnswer(readingTime: number) {
  const answers = useRef<View & HTMLElement>(null);
  useEffect(() => {
    // First the dialog notes what had the keyboard before.
    queueMicrotask(() => {
      const [button, other] = Array.from(answers.current?.querySelectorAll('button') ?? []);
      if (button && !other && hasKeys()) takeKeyboard(button, readingTime);
    });
  }, [readingTime]);
  return answers;
}
