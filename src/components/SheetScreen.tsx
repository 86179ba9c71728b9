import type { ComponentRef, ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useIsSending } from '../store/deeds';
import { SightContext, useSightOf } from '../forms/sight';
import { Inert } from '../platform/Inert';
import { KeyboardAwareScrollView } from '../platform/keyboard';
import { Shade } from '../platform/Shade';
import { textScale } from '../platform/textScale';
import { FOOT_ROOM, FootContext } from './CancelButton';
import { Colors } from './Colors';
import { PageHeading } from './PageHeading';
import { PullToRefresh } from './PullToRefresh';
import { RefreshButton, type RefreshButtonProps } from './RefreshButton';
import { Sheet, type SheetProps } from './Sheet';
import { useMoreBelow } from './useMoreBelow';

interface SheetScreenProps extends Omit<SheetProps, 'children'> {
  heading?: string;
  /** loads anew what the screen shows: by a pull, or in a browser by a button beside the heading */
  refresh?: RefreshButtonProps;
  /** stays at the foot of the panel while the rest scrolls, unless there is hardly room for both */
  foot?: ReactNode;
  /** The foot is what a member uses most, as a chat's field: it stays in sight also where the list hardly does. */
  keepsFoot?: boolean;
  /** The server thinks about what stands here, as it does while something is being sent: nobody changes it meanwhile. */
  isLocked?: boolean;
  /** laid over the box of the content */
  contentStyle?: StyleProp<ViewStyle>;
  /** a `SheetList` or a `ChoiceList`; it scrolls alone, and the content stays above it */
  list?: ReactNode;
  children?: ReactNode;
}

/** A screen whose content lies on a panel that rises when the screen opens. */
export function SheetScreen({
  top,
  heading,
  refresh,
  foot,
  keepsFoot,
  isLocked: isAsking,
  color,
  contentStyle,
  list,
  children,
}: SheetScreenProps) {
  const insets = useSafeAreaInsets();
  const isSending = useIsSending();
  const isLocked = isAsking || isSending;
  const bottom = { paddingBottom: insets.bottom + 20 };
  const footBottom = { paddingBottom: insets.bottom + FOOT_ROOM };
  const { height } = useWindowDimensions();
  const isLow = !keepsFoot && height < 480 * textScale;
  const { hasMore, scrolling } = useMoreBelow();
  const { scroll, content, bringIntoSight } = useSightOf<ComponentRef<typeof KeyboardAwareScrollView>>();
  const title = heading && (
    <View style={[styles.head, styles.top]}>
      <PageHeading title={heading}>{refresh && <RefreshButton {...refresh} />}</PageHeading>
    </View>
  );
  const standing = foot && (
    <View style={[styles.foot, footBottom]}>
      {hasMore && !isLow && <Shade />}
      <FootContext value>{foot}</FootContext>
    </View>
  );
  return (
    <Sheet top={top} color={color}>
      {list ? (
        // In a low window the list keeps most of it, and all scrolls around the list. The keyboard makes a browser's window
        // low, too: were anything drawn anew for that, its field would lose the keyboard.
        <ScrollView
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={isLow ? styles.scrolled : styles.fitted}
        >
          {title}
          {children && <View style={[styles.head, !title && styles.top, contentStyle]}>{children}</View>}
          {(title || children) && <View style={styles.edge} />}
          <View style={isLow ? [styles.scrolled, { height: height * 0.8 }] : styles.fitted}>
            {/* A foot already keeps the list clear of the phone's own bar. */}
            <SafeAreaInsetsContext value={foot ? { ...insets, bottom: 0 } : insets}>
              <Inert isOn={isLocked}>{list}</Inert>
            </SafeAreaInsetsContext>
          </View>
          {standing}
        </ScrollView>
      ) : (
        <KeyboardAwareScrollView
          {...scrolling}
          ref={scroll}
          bottomOffset={40}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.scrolled}
          refreshControl={refresh && <PullToRefresh {...refresh} />}
        >
          {title}
          <View ref={content} style={[styles.content, !title && styles.top, !foot && bottom, contentStyle]}>
            <Inert isOn={isLocked}>
              <SightContext value={bringIntoSight}>{children}</SightContext>
            </Inert>
          </View>
          {isLow && standing}
        </KeyboardAwareScrollView>
      )}
      {!list && !isLow && standing}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  // Whatever stands first on a panel starts at the same height: the heading, where there is one.
  top: { paddingTop: 20 },
  head: { paddingHorizontal: 20 },
  // Under it, the rows of a list pass.
  edge: { height: 8, borderBottomWidth: 1, borderBottomColor: Colors.border2 },
  scrolled: { flexGrow: 1 },
  fitted: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 20, paddingBottom: 16 },
  foot: { paddingTop: 12, paddingHorizontal: 20, borderTopWidth: 1, borderTopColor: Colors.border2 },
});
