import type { ReactNode } from 'react';

/** Browsers have this by themselves, for the keyboard too. */
export function Inert({ isOn = false, children }: { isOn?: boolean; children: ReactNode }) {
  return (
    <div inert={isOn} style={{ display: 'contents' }}>
      {children}
    </div>
  );
}
