/** An e-mail field doesn't tell its caret. */
export const caretAfter = ({ nativeEvent }: { nativeEvent: { target: HTMLInputElement } }) =>
  nativeEvent.target.selectionEnd ?? undefined;

/** React puts a field's own text back after its effects, and only then the caret stays. */
export const placeCaret = (input: HTMLInputElement | null, place: number) =>
  queueMicrotask(() => input?.setSelectionRange(place, place));
