import type { MouseEvent } from 'react';

/** What a finger holds for its menu, the keyboard's menu key and a mouse's right button open. */
export const menuKey = (open?: ((event: MouseEvent) => void) | null) => ({
  onContextMenu(event: MouseEvent) {
    // A finger's own is taken already.
    if (!open || event.defaultPrevented) return;
    event.preventDefault();
    open(event);
  },
});
