export const scrollPadding = (top: number, bottom: number) => ({
  scrollPaddingTop: top,
  scrollPaddingBottom: bottom,
});
