import type { TextInput } from 'react-native';

interface Edit {
  nativeEvent: { text: string; selection?: { end: number } };
}

/** Where the caret stands in a text field after an edit. */
export const caretAfter = ({ nativeEvent }: Edit) => nativeEvent.selection?.end;

export const placeCaret = (input: TextInput | null, place: number) => input?.setSelection(place, place);

/** A phone minds its keyboard itself. */
export const isComposing = (_edit: Edit) => false;
export const onComposed =
  (_input: TextInput | null, _take: (text: string, caret?: number) => void) => () => {};
