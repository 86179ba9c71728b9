/** An e-mail field doesn't tell its caret. */
export const caretAfter = ({ nativeEvent }: { nativeEvent: { target: HTMLInputElement } }) =>
  nativeEvent.target.selectionEnd ?? undefined;

/** React puts a field's own text back after its effects, and only then the caret stays. */
export const placeCaret = (input: HTMLInputElement | null, place: number) =>
  queueMicrotask(() => input?.setSelectionRange(place, place));

/** A keyboard that composes its letters would write those before the last again, if they were changed meanwhile. */
export const isComposing = ({ nativeEvent }: { nativeEvent: { isComposing?: boolean } }) =>
  nativeEvent.isComposing ?? false;

export function onComposed(input: HTMLInputElement | null, take: (text: string, caret?: number) => void) {
  const end = () => input && take(input.value, input.selectionEnd ?? undefined);
  input?.addEventListener('compositionend', end);
  return () => input?.removeEventListener('compositionend', end);
}
