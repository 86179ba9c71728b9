import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext, useEffect, useEffectEvent, type ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  Text,
  TextInput,
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { SightContext, useSightOf } from '../../forms/sight';
import { KeyboardAvoidingView, useKeyboardHeight } from '../../platform/keyboard';
import { Shade } from '../../platform/Shade';
import { textScale } from '../../platform/textScale';
import { BackButton } from '../BackButton';
import { centred } from '../boxes';
import { CloseButton } from '../CloseButton';
import { Colors } from '../Colors';
import { Layer } from '../Layer';
import { Bold } from '../letters';
import { useMoreBelow } from '../useMoreBelow';
import { useCardOrder } from './useCardOrder';

export interface DialogCardProps {
  visible?: boolean;
  title: string;
  /** what it is called where it has no title */
  label?: string;
  /** a word of the title that stands out */
  highlight?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** the id of what an alert says, which is read out as soon as it opens */
  describedBy?: string;
  onShow?: () => void;
  /** Back on the phone, Escape in the browser */
  onBack: () => void;
  /** what the icon in the corner does; without it there is none */
  onDismiss?: () => void;
  /** what the arrow before the title does, where the dialog is a step of several */
  onStepBack?: () => void;
  /** Lies under the screen's header, as high as any other step of its flow, whatever it holds. */
  isStep?: boolean;
  /** laid over the card */
  centerStyle?: StyleProp<ViewStyle>;
  /** the buttons, which stay in sight while the rest scrolls */
  foot?: ReactNode;
  /** stands under the card */
  note?: ReactNode;
  children: ReactNode;
}

/**
 * The card of every dialog. It never hides itself: each way out only calls back. In the browser the card takes
 * the focus, not its first button: an Enter too many must not answer a question.
 */
export function DialogCard({
  visible,
  title,
  label = title,
  highlight,
  titleStyle,
  describedBy,
  onShow,
  onBack,
  onDismiss,
  onStepBack,
  isStep,
  centerStyle,
  foot,
  note,
  children,
}: DialogCardProps) {
  const header = useContext(HeaderHeightContext) ?? 0;
  const { width, height } = useWindowDimensions();
  // There, all but the buttons scrolls, and the words of the title need the whole width.
  const isLow = height < 480 * textScale;
  const isNarrow = width < 300 * textScale;
  if (!visible) return null;
  const alert = { role: 'alertdialog', 'aria-label': label, 'aria-describedby': describedBy } as const;
  const hasIcons = onStepBack || onDismiss;
  const heading = title !== '' && (
    <Text
      role="heading"
      style={[styles.title, titleStyle, hasIcons && (isNarrow ? styles.underIcons : styles.betweenIcons)]}
    >
      {highlight ? <Highlighted text={title} word={highlight} /> : title}
    </Text>
  );
  const icons = (
    <>
      {onStepBack && <BackButton style={styles.arrow} onPress={onStepBack} />}
      {onDismiss && <CloseButton size={26} color={Colors.black} top={18} right={20} onPress={onDismiss} />}
    </>
  );
  return (
    <Layer label={label} onShow={onShow} onBack={onBack} isAlert={Boolean(describedBy)}>
      <Place
        style={[
          isNarrow && styles.narrow,
          isStep && !isLow && { justifyContent: 'flex-start', paddingTop: header + 16 },
        ]}
      >
        <View
          {...(describedBy && alert)}
          tabIndex={-1}
          style={[styles.card, isStep && styles.step, centerStyle]}
        >
          {!isLow && heading}
          <Content foot={foot}>
            {isLow && heading}
            {children}
            {isLow && icons}
          </Content>
          {!isLow && icons}
        </View>
        {note}
      </Place>
    </Layer>
  );
}

function Place({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) {
  const { isLowest, isCovered } = useCardOrder();
  return (
    <>
      {isLowest && <View style={styles.backdrop} />}
      <KeyboardAvoidingView behavior="padding" style={[styles.place, style, isCovered && styles.covered]}>
        {children}
      </KeyboardAvoidingView>
    </>
  );
}

function Highlighted({ text, word }: { text: string; word: string }) {
  const [before, after] = text.split(word);
  return (
    <>
      {before}
      <Text style={styles.highlight}>{word}</Text>
      {after}
    </>
  );
}

function Content({ foot, children }: Pick<DialogCardProps, 'foot' | 'children'>) {
  const { scroll, content, bringIntoSight } = useSightOf<ScrollView>();
  const { hasMore, scrolling } = useMoreBelow();
  // On a small phone, the keyboard leaves less room than there is above the field.
  const keyboardHeight = useKeyboardHeight();
  const showField = useEffectEvent(() => {
    const field = TextInput.State.currentlyFocusedInput();
    if (field) bringIntoSight(field);
  });
  useEffect(() => {
    if (keyboardHeight > 0) showField();
  }, [keyboardHeight]);
  return (
    <>
      <ScrollView
        {...scrolling}
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.scrolled}
      >
        <View ref={content} style={[styles.content, !foot && styles.alone]}>
          <SightContext value={bringIntoSight}>{children}</SightContext>
        </View>
      </ScrollView>
      {foot && (
        <View style={styles.foot}>
          {hasMore && <Shade />}
          {foot}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.backdrop },
  // Narrower than the forms beneath, whose buttons would look out from under its edge like a part of it.
  place: { flex: 1, ...centred, paddingHorizontal: 28, paddingVertical: 24 },
  covered: { opacity: 0 },
  narrow: { paddingHorizontal: 12 },
  card: {
    width: '100%',
    maxWidth: 400,
    maxHeight: '100%',
    borderRadius: 20,
    outlineStyle: 'solid',
    outlineWidth: 0,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  step: { flex: 1, maxHeight: 600 },
  scrolled: { flexGrow: 1 },
  content: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 20 },
  alone: { paddingBottom: 24 },
  foot: { paddingTop: 12, paddingHorizontal: 20, paddingBottom: 20 },
  arrow: { position: 'absolute', top: 9, left: 0, zIndex: 1 },
  title: {
    marginTop: 18,
    marginBottom: 8,
    marginHorizontal: 20,
    ...Bold.title,
    lineHeight: 26,
    textAlign: 'center',
    color: Colors.black,
  },
  highlight: { color: Colors.colorPrimary },
  betweenIcons: { marginHorizontal: 52 },
  underIcons: { marginTop: 52 },
});
