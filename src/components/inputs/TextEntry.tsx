import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type Ref,
} from 'react';
import { Platform, StyleSheet, TextInput, type KeyboardTypeOptions, type TextInputProps } from 'react-native';

import { useSecrecy, type Focusable } from '../../forms/sight';
import { noteTyping } from '../../forms/typing';
import { caretAfter, isComposing, onComposed, placeCaret } from '../../platform/caret';
import { leaveField } from '../../platform/enterKey';
import { plainText, validators } from '../../validators';
import { Colors } from '../Colors';
import { keptText } from './keptText';
import { tooLong } from './tooLong';

/** What Enter, or the same key of a phone's keyboard, does in the fields within. */
export const EnterContext = createContext<(() => void) | undefined>(undefined);

/** Hears of each change that the member makes to a text within. */
export const EditContext = createContext<(() => void) | undefined>(undefined);

/** What every text field takes from its screen, which owns the text and gets every edit. */
export interface TextProps extends Pick<
  TextInputProps,
  'keyboardType' | 'maxLength' | 'autoCapitalize' | 'autoComplete'
> {
  ref?: Ref<Focusable>;
  value?: string;
  onChangeText?: (text: string) => void;
  /** what the field takes of a typed or pasted text, if not what its keyboard is for */
  filter?: (text: string) => string;
}

interface TextEntryProps
  extends TextProps, Omit<TextInputProps, keyof TextProps | 'onFocus' | 'onBlur' | 'onChange'> {
  onFocusChange: (isFocused: boolean) => void;
  /** The text of a masked field can be read for now. */
  isRevealed?: boolean;
}

/** The text inside a field. The field's box shows the focus. */
export function TextEntry({
  ref,
  value,
  onChangeText,
  keyboardType,
  filter = keyboardType && filters[keyboardType],
  maxLength,
  autoComplete = 'off',
  onFocusChange,
  secureTextEntry,
  isRevealed = false,
  style,
  ...props
}: TextEntryProps) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    trouble: tooLong(value, maxLength),
  }));
  useSecrecy(ref, secureTextEntry);
  const caret = useRef<number>(undefined);
  const [moved, setMoved] = useState<{ caret: number }>();
  useLayoutEffect(() => {
    if (moved) placeCaret(input.current, moved.caret);
  }, [moved]);

  const onEnter = useContext(EnterContext);
  // By itself a browser's field would give up the focus later, when that may have gone on to another one.
  function submit() {
    leaveField(input.current, onEnter !== undefined);
    onEnter?.();
  }

  const isUnfinished = useRef(false);

  const onEdit = useContext(EditContext);
  function change(text: string) {
    if (text !== value) onEdit?.();
    onChangeText?.(text);
  }

  // What is written to people, and a password, stays as it is.
  const isExact = props.multiline || secureTextEntry;
  // Keyboards and pasting add blanks around a text. The field keeps them, as a word may follow; its screen gets none.
  const [typed, setTyped] = useState('');
  const shown = typed.trim() === value ? typed : value;

  function edit(text: string) {
    noteTyping();
    if (isUnfinished.current) return change(text);
    const kept = keptText(text, caret.current ?? text.length, (part) => {
      const readable = props.multiline ? part : plainText(part);
      return filter?.(readable) ?? readable;
    });
    // A text that takes the typed one's place would send the caret to its end.
    if (caret.current !== undefined && kept.text !== text) setMoved({ caret: kept.caret });
    setTyped(isExact ? '' : kept.text);
    const wanted = isExact ? kept.text : kept.text.trim();
    // What was composed, the screen may have already.
    if (wanted !== value || kept.text !== text) change(wanted);
  }

  const finish = useEffectEvent((text: string, end?: number) => {
    isUnfinished.current = false;
    caret.current = end;
    edit(text);
  });
  useEffect(() => onComposed(input.current, (text, end) => finish(text, end)), []);

  // An iPhone empties a field with the first key after it was masked again: there it stays masked under its text.
  const isCovered = isIphone && secureTextEntry && isRevealed;
  return (
    <>
      <TextInput
        returnKeyType="done"
        blurOnSubmit={false}
        onSubmitEditing={submit}
        autoCorrect={false}
        caretHidden={isCovered}
        {...props}
        autoComplete={autoComplete}
        ref={input}
        value={shown}
        keyboardType={keyboardType}
        secureTextEntry={secureTextEntry && (isIphone || !isRevealed)}
        style={[styles.text, style, isCovered && styles.covered]}
        // An amount that the app has filled in makes way for the member's own.
        selectTextOnFocus={keyboardType === 'decimal-pad' && shown !== typed}
        onChange={(event) => {
          caret.current = caretAfter(event);
          isUnfinished.current = isComposing(event);
        }}
        onChangeText={edit}
        onFocus={() => onFocusChange(true)}
        onBlur={() => onFocusChange(false)}
      />
      {isCovered && <TextInput editable={false} value={value} style={[styles.text, style, styles.cover]} />}
    </>
  );
}

const isIphone = Platform.OS === 'ios';

/** What is copied in groups loses the signs between them before anything is measured. */
const filters: Partial<Record<KeyboardTypeOptions, (text: string) => string>> = {
  numeric: validators.numberOnly,
  'decimal-pad': validators.amount,
};

const styles = StyleSheet.create({
  // A browser would keep room for twenty letters.
  text: { minWidth: 0, color: Colors.text7, outlineStyle: 'solid', outlineWidth: 0 },
  covered: { color: Colors.transparent },
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
