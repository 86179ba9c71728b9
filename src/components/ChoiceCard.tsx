import { useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutRectangle, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '../platform/Pressable';
import { CardLinks, type SeenLink } from './CardLink';
import { Colors } from './Colors';

interface ChoiceCardProps {
  isChosen: boolean;
  onChoose: () => void;
  style?: StyleProp<ViewStyle>;
  /** may hold a `CardLink` */
  children: ReactNode;
}

/** A card that can be chosen. Its links lie beside its control, where readers and keys find them. */
export function ChoiceCard({ isChosen, onChoose, style, children }: ChoiceCardProps) {
  const [card, setCard] = useState<View | null>(null);
  const [layout, setLayout] = useState<LayoutRectangle>();
  const [links, setLinks] = useState<Record<string, SeenLink | undefined>>({});
  const [give] = useState(
    () => (id: string, link?: SeenLink) => setLinks((last) => ({ ...last, [id]: link })),
  );
  return (
    <View
      ref={setCard}
      style={[styles.place, style]}
      onLayout={({ nativeEvent }) => setLayout(nativeEvent.layout)}
    >
      <CardLinks value={give}>
        <Pressable
          role="radio"
          aria-checked={isChosen}
          tint={Colors.colorPrimary2}
          style={[styles.card, isChosen && styles.chosen]}
          onPress={onChoose}
          // An iPhone's reader would press its middle, where a link may lie.
          onAccessibilityTap={onChoose}
        >
          {children}
        </Pressable>
      </CardLinks>
      {Object.entries(links).map(
        ([id, link]) => card && link && <PlacedLink key={id} {...link} card={card} layout={layout} />,
      )}
    </View>
  );
}

interface PlacedLinkProps extends SeenLink {
  card: View;
  /** Whenever it changes, the link may lie elsewhere. */
  layout?: LayoutRectangle;
}

function PlacedLink({ label, onPress, seen, card, layout }: PlacedLinkProps) {
  const [place, setPlace] = useState<ViewStyle>();
  useLayoutEffect(() => {
    seen.measureLayout(card, (left, top, width, height) => setPlace({ left, top, width, height }));
  }, [seen, card, layout, onPress]);
  return (
    <Pressable
      role="link"
      aria-label={label}
      tint={Colors.white1}
      style={[styles.link, place]}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  place: { paddingBottom: 8 },
  card: {
    minHeight: 60,
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderWidth: 2,
    borderColor: Colors.border2,
    borderRadius: 14,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.colorPrimary, backgroundColor: Colors.colorPrimary2 },
  link: { position: 'absolute' },
});
