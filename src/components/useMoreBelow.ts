import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** For a scroll view: whether more of it lies below, and what it needs to tell so. */
export function useMoreBelow() {
  const [hasMore, setHasMore] = useState(false);
  const measured = useRef({ height: 0, content: 0, offset: 0 });
  const note = (part: Partial<typeof measured.current>) => {
    measured.current = { ...measured.current, ...part };
    const { height, content, offset } = measured.current;
    setHasMore(height > 0 && content - offset - height > 16);
  };
  return {
    hasMore,
    scrolling: {
      scrollEventThrottle: 100,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => note({ height: nativeEvent.layout.height }),
      onContentSizeChange: (_width: number, content: number) => note({ content }),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        note({ offset: nativeEvent.contentOffset.y }),
    },
  };
}
