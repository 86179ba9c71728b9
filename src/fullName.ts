/** A person's name from its parts, of which servers send null for any that is missing. */
export const fullName = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(' ');
