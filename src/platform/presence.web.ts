/** Unlike its display, its visibility waits until it has moved. */
export const presence = (shown: number) => ({ visibility: shown > 0 ? 'visible' : 'hidden' });
