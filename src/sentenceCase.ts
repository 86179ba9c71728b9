/** Writes a text with its first letter large and all others small, whatever it came as. */
export function sentenceCase(text: string) {
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}
