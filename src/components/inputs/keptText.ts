interface Limits {
  /** what the field takes of a text */
  filter?: (text: string) => string;
  maxLength?: number;
}

/**
 * What a field keeps of an edited text, whose new part ends at the caret, and where the caret then stands. The
 * length counts after the filter, so that a pasted "0917 555 0101" has room for all its digits. What is too
 * long loses the end of its new part, never what stood behind it.
 */
export function keptText(text: string, caret: number, { filter = same, maxLength = Infinity }: Limits) {
  const wanted = filter(text);
  const newEnd = filter(text.slice(0, caret)).length;
  const surplus = Math.max(0, wanted.length - maxLength);
  const keptEnd = Math.max(0, newEnd - surplus);
  return { text: wanted.slice(0, keptEnd) + wanted.slice(newEnd), caret: keptEnd };
}

const same = (text: string) => text;
