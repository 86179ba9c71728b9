import type { TextInput } from 'react-native';

interface Edit {
  nativeEvent: { text: string; selection?: { end: number } };
}

/** Where the caret stands in a text field after an edit. */
export const caretAfter = ({ nativeEvent }: Edit) => nativeEvent.selection?.end;

export const placeCaret = (input: TextInput | null, place: number) => input?.setSelection(place, place);
