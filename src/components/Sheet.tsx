import { HeaderShownContext } from '@react-navigation/elements';
import { createContext, useContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useNews } from '../navigation/headings';
import { useIsInFront } from '../navigation/useIsInFront';
import { clipped } from '../platform/clipped';
import { TranslateYAnimated } from './animation/TranslateYAnimated';
import { Colors } from './Colors';
import { FocusAwareStatusBar } from './FocusAwareStatusBar';

export interface SheetProps {
  /** stands above the panel, on the screen's own colour */
  top?: ReactNode;
  /** the screen's own colour, seen above the panel */
  color?: string;
  children: ReactNode;
}

/** The panel of a screen, which rises when the screen opens. What stands on one already gets no second. */
export function Sheet({ top, color = Colors.colorPrimary, children }: SheetProps) {
  const insets = useSafeAreaInsets();
  const hasHeader = useContext(HeaderShownContext);
  // Steps take turns on the same screen, too.
  useNews(true);
  // The next screen takes a moment to cover this one, which is no longer meant by then.
  const pointerEvents = useIsInFront() ? 'auto' : 'none';
  if (useContext(OnSheetContext)) return <View style={styles.step}>{children}</View>;
  return (
    <View
      style={[
        styles.screen,
        { pointerEvents, backgroundColor: color, paddingTop: hasHeader ? 0 : insets.top },
      ]}
    >
      {!hasHeader && color !== Colors.white && <FocusAwareStatusBar barStyle="light-content" />}
      {top}
      <TranslateYAnimated y={500} duration={400}>
        <View style={styles.panel}>
          <OnSheetContext value>{children}</OnSheetContext>
        </View>
      </TranslateYAnimated>
    </View>
  );
}

const OnSheetContext = createContext(false);

const styles = StyleSheet.create({
  screen: { flex: 1, ...clipped },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: Colors.white,
  },
  step: { flex: 1 },
});
