/**
 * What a field says of a text that is longer than it takes. Nothing is cut off: without its last digits, a number may be
 * somebody else's.
 */
export const tooLong = (text = '', maxLength = Infinity) =>
  text.length > maxLength ? `Too long: ${maxLength} characters at most.` : undefined;
