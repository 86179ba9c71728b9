/** Unlike its display, its visibility waits until it has moved. On a covered screen, which is hidden, it stays so. */
export const presence = (shown: number) => ({ visibility: shown > 0 ? 'inherit' : 'hidden' });
