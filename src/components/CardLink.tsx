import { createContext, useContext, useId, useLayoutEffect, useRef, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

interface Link {
  /** names it to screen readers */
  label: string;
  onPress: () => void;
}

export interface SeenLink extends Link {
  seen: View;
}

/** Takes a card's links, by their ids, and lays each over what is seen of it. */
export const CardLinks = createContext<(id: string, link?: SeenLink) => void>(() => {});

interface CardLinkProps extends Link {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A link on a card that can be chosen. Readers reach no control within another: so here it is only seen. */
export function CardLink({ label, onPress, style, children }: CardLinkProps) {
  const id = useId();
  const seen = useRef<View>(null);
  const give = useContext(CardLinks);
  useLayoutEffect(() => {
    if (seen.current) give(id, { label, onPress, seen: seen.current });
    return () => give(id);
  }, [id, give, label, onPress]);
  return (
    <View ref={seen} aria-hidden collapsable={false} style={style}>
      {children}
    </View>
  );
}
