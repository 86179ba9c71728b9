/** Hides what a panel shows outside its screen while it still rises. */
export const clipped = { overflow: 'hidden' } as const;
