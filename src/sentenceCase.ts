/** Writes a text with its first letter large and all others small, whatever it came as, and null as nothing. */
export function sentenceCase(name?: string | null) {
  const text = name ?? '';
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}
