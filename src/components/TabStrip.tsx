import { useEffect, useRef, useState } from 'react';
import {
  Image,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type ImageSourcePropType,
  type LayoutRectangle,
} from 'react-native';

import { Pressable } from '../platform/Pressable';
import { inRow } from './boxes';
import { Colors } from './Colors';
import { shadow } from './shadow';

export interface Tab {
  title: string;
  /** tells tabs apart; without it the title does */
  id?: string | number;
  picture?: ImageSourcePropType;
  /** shown in a badge beside the title */
  count?: number;
}

interface TabStripProps<Row extends Tab> {
  tabs: readonly Row[];
  active?: Row;
  /** Without it, the strip takes no taps: it only marks the step of a flow. */
  onChange?: (tab: Row) => void;
  /** A page's heading stands right above. */
  isUnderHeading?: boolean;
  /** Shows no titles: they only name the pictures to screen readers. */
  hasPicturesOnly?: boolean;
}

/** Tabs side by side. Where they don't all fit, the strip scrolls the active one to its middle. */
export function TabStrip<Row extends Tab>({
  tabs,
  active,
  onChange,
  isUnderHeading,
  hasPicturesOnly,
}: TabStripProps<Row>) {
  const strip = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const [places, setPlaces] = useState<Record<string, LayoutRectangle>>({});
  const place = active && places[keyOf(active)];
  useEffect(() => {
    if (place) strip.current?.scrollTo({ x: Math.max(0, place.x + (place.width - width) / 2) });
  }, [place, width]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.strip, tabs.length === 1 && styles.alone, isUnderHeading && styles.underHeading]}
      contentContainerStyle={styles.tabs}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {tabs.map((tab) => {
        const key = keyOf(tab);
        return (
          <TabButton
            key={key}
            tab={tab}
            isActive={active !== undefined && keyOf(active) === key}
            hasPictureOnly={hasPicturesOnly}
            onPress={onChange && (() => onChange(tab))}
            onPlace={(place) => setPlaces((last) => ({ ...last, [key]: place }))}
          />
        );
      })}
    </ScrollView>
  );
}

interface TabButtonProps {
  tab: Tab;
  isActive: boolean;
  hasPictureOnly?: boolean;
  onPress?: () => void;
  /** Tells where it lies in the strip. */
  onPlace: (place: LayoutRectangle) => void;
}

function TabButton({
  tab: { title, picture, count },
  isActive,
  hasPictureOnly,
  onPress,
  onPlace,
}: TabButtonProps) {
  return (
    <Pressable
      role="tab"
      aria-label={title}
      aria-selected={isActive}
      disabled={!onPress}
      dim={0.8}
      style={[
        styles.tab,
        !onPress && styles.step,
        isActive && (hasPictureOnly ? styles.activePicture : styles.activeTab),
      ]}
      onPress={onPress}
      onLayout={({ nativeEvent }) => onPlace(nativeEvent.layout)}
    >
      {picture && <Image source={picture} style={styles.picture} resizeMode="contain" />}
      {!hasPictureOnly && (
        <Text style={[styles.title, !onPress && styles.stepTitle, isActive && styles.activeTitle]}>
          {title}
        </Text>
      )}
      {count !== undefined && (
        <View style={[styles.badge, isActive && styles.activeBadge]}>
          <Text style={styles.count}>{count}</Text>
        </View>
      )}
    </Pressable>
  );
}

const keyOf = (tab: Tab) => tab.id ?? tab.title;

const styles = StyleSheet.create({
  strip: { flexGrow: 0, borderRadius: 14, backgroundColor: Colors.bg6 },
  // It would look like a button over the whole width.
  alone: { alignSelf: 'flex-start' },
  underHeading: { marginVertical: 8 },
  tabs: { flexGrow: 1, gap: 4, padding: 4 },
  tab: {
    flexGrow: 1,
    minHeight: 44,
    ...inRow,
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 10,
  },
  step: { paddingHorizontal: 2 },
  activeTab: { backgroundColor: Colors.colorPrimary },
  // Pictures have colours of their own.
  activePicture: { backgroundColor: Colors.white, ...shadow('0 1px 4px rgba(0, 0, 0, 0.16)') },
  picture: { width: 22, height: 22 },
  title: { fontFamily: 'Poppins', fontSize: 13, color: Colors.text9 },
  stepTitle: { fontSize: 11 },
  activeTitle: { fontFamily: 'Poppins-Bold', color: Colors.white },
  badge: { minWidth: 22, paddingHorizontal: 6, borderRadius: 11, backgroundColor: Colors.bg7 },
  activeBadge: { backgroundColor: Colors.white },
  count: {
    fontFamily: 'Poppins-Medium',
    fontSize: 11,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.text11,
  },
});
