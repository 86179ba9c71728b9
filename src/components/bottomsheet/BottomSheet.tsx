import type { ReactNode } from 'react';
import { Platform, StyleSheet, Text, useWindowDimensions, View, type ScrollViewProps } from 'react-native';

import { GestureRoot } from '../../platform/GestureRoot';
import { useKeyboardHeight } from '../../platform/keyboard';
import { Pressable } from '../../platform/Pressable';
import { systemBar } from '../../platform/systemBar';
import Animated from '../animation/animated';
import { BackButton } from '../BackButton';
import { Colors } from '../Colors';
import { Layer } from '../Layer';
import { Medium } from '../letters';
import { DragArea } from './DragArea';
import { useDrag } from './useDrag';

interface BottomSheetProps {
  visible?: boolean;
  title: string;
  /** of what fills it: as far as there is room, the sheet opens on all of it */
  contentHeight?: number;
  /** the arrow beside the title, and Back */
  onClose: () => void;
  children: (sheet: OpenSheet) => ReactNode;
}

export interface OpenSheet {
  /** for the list or scroll view that fills the sheet */
  scroll: Pick<ScrollViewProps, 'scrollEnabled' | 'contentContainerStyle' | 'keyboardShouldPersistTaps'>;
  /** Drags the sheet up, as a field in it does that brings up the keyboard. */
  raise: () => void;
}

/**
 * Lies over the lower part of the screen, and is dragged up for the whole of its content:
 *
 *     <BottomSheet visible={isOpen} title="Select Bank" onClose={close}>
 *       {({ scroll }) => <FlatList {...scroll} data={banks} renderItem={…} />}
 *     </BottomSheet>
 */
export function BottomSheet({ visible, ...sheet }: BottomSheetProps) {
  if (!visible) return null;
  return (
    <Layer label={sheet.title} onBack={sheet.onClose} animationType="none">
      <GestureRoot style={styles.screen}>
        <Sheet {...sheet} />
      </GestureRoot>
    </Layer>
  );
}

function Sheet({ title, contentHeight = 0, onClose, children }: Omit<BottomSheetProps, 'visible'>) {
  const { height } = useWindowDimensions();
  const covered = Math.max(systemBar, useKeyboardHeight());
  const usual = height - 325 - systemBar;
  const fitting = height - TOP - HEADER_HEIGHT - contentHeight - END - systemBar;
  const isLong = fitting <= 0;
  const low = isLong ? usual : Math.min(usual, fitting);
  const { isRaised, raise, drag, shift } = useDrag(low, isLong);
  const scroll: OpenSheet['scroll'] = {
    scrollEnabled: isRaised || isBrowser,
    // While the sheet is low, its end lies under the screen's edge.
    contentContainerStyle: { paddingBottom: isRaised ? END + covered : low },
    keyboardShouldPersistTaps: 'handled',
  };
  const content = <View style={styles.content}>{children({ scroll, raise })}</View>;
  return (
    <Animated.View style={[styles.body, { height: height - TOP }, shift]}>
      <DragArea gesture={drag()}>
        <View>
          <Pressable role="button" aria-label="Show the whole list" style={styles.handle} onPress={raise}>
            <View style={styles.bar} />
          </Pressable>
          <View style={styles.header}>
            <BackButton size={31} style={styles.back} onPress={onClose} />
            <Text role="heading" numberOfLines={2} style={styles.title}>
              {title}
            </Text>
          </View>
        </View>
      </DragArea>
      {isBrowser ? content : <DragArea gesture={drag().enabled(!isRaised)}>{content}</DragArea>}
    </Animated.View>
  );
}

// On a phone, a drag on the content raises the sheet before it scrolls. A wheel scrolls at once.
const isBrowser = Platform.OS === 'web';

/** What stays free above a raised sheet, and below the end of its content. */
const TOP = 100;
const END = 24;
const HEADER_HEIGHT = 75;

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: Colors.backdrop },
  body: {
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  // A thumb finds more than the bar, down into the title.
  handle: { position: 'absolute', zIndex: 1, width: 120, height: 44, paddingTop: 10, alignSelf: 'center' },
  bar: { width: 35, height: 5, alignSelf: 'center', borderRadius: 5, backgroundColor: Colors.bg13 },
  header: { height: HEADER_HEIGHT - 15, marginTop: 15, justifyContent: 'center' },
  back: { position: 'absolute', left: 6, zIndex: 1 },
  title: {
    marginHorizontal: 68,
    ...Medium.title,
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.yellow1,
  },
  content: { flex: 1 },
});
