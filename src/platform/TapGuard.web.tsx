import { useEffect, type ReactNode } from 'react';

import { noteTap } from './doubleTap';

export function TapGuard({ children }: { children: ReactNode }) {
  useEffect(() => {
    document.addEventListener('click', stopStray, true);
    return () => document.removeEventListener('click', stopStray, true);
  }, []);
  return children;
}

function stopStray(event: PointerEvent) {
  const target = event.target instanceof Element && event.target.closest('button, a, [tabindex]');
  const tap = { target, at: { x: event.clientX, y: event.clientY } };
  // A mouse counts its clicks itself, as fast as its owner has set it.
  const isDouble = event.pointerType === 'touch' ? undefined : event.detail > 1;
  if (!noteTap(tap, isDouble)) return;
  event.stopPropagation();
  event.preventDefault();
}
