/**
 * For a list under bars that float over it: what a key gives the focus comes to lie between them. Only browsers have to
 * be told.
 */
export const scrollPadding = (_top: number, _bottom: number) => ({});
