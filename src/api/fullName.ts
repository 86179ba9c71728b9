import { shown, type Carried } from './answers';

/** A person's name from its parts, any of which may be missing. */
export const fullName = (...parts: Carried[]) => parts.map(shown).filter(Boolean).join(' ');
