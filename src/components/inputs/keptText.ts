/** What a field keeps of an edited text, whose new part ends at the caret, and where the caret then stands. */
export const keptText = (text: string, caret: number, filter = (typed: string) => typed) => ({
  text: filter(text),
  caret: filter(text.slice(0, caret)).length,
});
