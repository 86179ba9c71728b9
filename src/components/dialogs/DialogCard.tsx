import type { ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { KeyboardAvoidingView } from '../../platform/keyboard';
import { Layer } from '../../platform/Layer';
import { BackButton } from '../BackButton';
import { CloseButton } from '../CloseButton';
import { Colors } from '../Colors';
import { SightContext, useSightOf } from '../inputs/sight';

interface DialogCardProps {
  visible?: boolean;
  title: string;
  /** a word of the title that stands out */
  highlight?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Back on the phone, Escape in the browser */
  onBack: () => void;
  /** what the icon in the corner does; without it there is none */
  onDismiss?: () => void;
  /** what the arrow before the title does, where the dialog is a step of several */
  onStepBack?: () => void;
  /** laid over the card */
  centerStyle?: StyleProp<ViewStyle>;
  /** stays at the foot of the card while the rest scrolls */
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
  highlight,
  titleStyle,
  onBack,
  onDismiss,
  onStepBack,
  centerStyle,
  foot,
  note,
  children,
}: DialogCardProps) {
  if (!visible) return null;
  return (
    <Layer label={title} onBack={onBack}>
      <KeyboardAvoidingView behavior="padding" style={styles.backdrop}>
        <View tabIndex={-1} style={[styles.card, centerStyle]}>
          <Text
            role="heading"
            style={[styles.title, (onStepBack || onDismiss) && styles.betweenIcons, titleStyle]}
          >
            {highlight ? <Highlighted text={title} word={highlight} /> : title}
          </Text>
          <Content>{children}</Content>
          {foot && <View style={styles.foot}>{foot}</View>}
          {onStepBack && <BackButton style={styles.arrow} onPress={onStepBack} />}
          {onDismiss && (
            <CloseButton size={26} color={Colors.black} top={18} right={20} onPress={onDismiss} />
          )}
        </View>
        {note}
      </KeyboardAvoidingView>
    </Layer>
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

function Content({ children }: { children: ReactNode }) {
  const { scroll, content, bringIntoSight } = useSightOf<ScrollView>();
  return (
    <ScrollView ref={scroll} keyboardShouldPersistTaps="handled">
      <View ref={content} style={styles.content}>
        <SightContext value={bringIntoSight}>{children}</SightContext>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.bg13 },
  card: {
    width: '90%',
    maxWidth: 420,
    maxHeight: '90%',
    borderRadius: 20,
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: Colors.white,
    boxShadow: '0 16px 48px rgba(17, 19, 22, 0.24)',
  },
  content: { alignItems: 'center', paddingHorizontal: 20, paddingBottom: 24 },
  foot: {
    paddingTop: 12,
    paddingHorizontal: 20,
    paddingBottom: 16,
    borderTopWidth: 1,
    borderTopColor: Colors.border2,
  },
  arrow: { position: 'absolute', top: 9, left: 0, zIndex: 1 },
  title: {
    marginTop: 18,
    marginHorizontal: 20,
    fontFamily: 'Poppins-Bold',
    fontSize: 16,
    lineHeight: 26,
    textAlign: 'center',
    color: Colors.black,
  },
  highlight: { color: Colors.colorPrimary },
  betweenIcons: { marginHorizontal: 52 },
});
