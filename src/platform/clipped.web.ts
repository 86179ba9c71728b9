/** What is only hidden could still be scrolled to, by a field that takes the focus there; and nobody could scroll it back. */
export const clipped = { overflow: 'clip' };
