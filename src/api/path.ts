/** Builds an address path from a template; each value fills exactly one segment, whatever it holds. */
export function path(texts: TemplateStringsArray, ...values: (string | number)[]): string {
  return texts.reduce((built, text, index) => built + encodeURIComponent(values[index - 1] ?? '') + text);
}
