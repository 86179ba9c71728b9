import { icon, palette, type Picture } from './drawing';
import { box, disc } from './shapes';
import { text, textWidth } from './text';

/** A menu's picture: a colourful subject, told apart from its like by a small sign in its corner. */
export function tile(subject: string, sign?: string): Picture {
  if (!sign) return { width: 40, height: 40, body: icon(subject, 1, 1, 38) };
  const cut = `<mask id="cut">${box(0, 0, 40, 40, 0, '#fff')}${disc(30, 30, 10.5, '#000')}</mask>`;
  const body = `${cut}<g mask="url(#cut)">${icon(subject, 0, 0, 35)}</g>${icon(sign, 20.5, 20.5, 19)}`;
  return { width: 40, height: 40, body };
}

/** An icon of one colour. */
export function mono(name: string, colour = palette.blue, size = 24): Picture {
  return { width: size, height: size, body: icon(`ph:${name}`, 0, 0, size, colour) };
}

/** The icon of a form's field. */
export const field = (name: string, colour?: string) => mono(`${name}-duotone`, colour);

export function flag(country: string): Picture {
  return { width: 30, height: 30, body: icon(`flag:${country}`, 0, 0, 30) };
}

/** A partner's sign, on a colour of its own: its initials, since a whole name couldn't be read on a tile. */
export function badge(name: string, colour: string): Picture {
  const initials =
    name.length > 3
      ? name
          .split(' ')
          .map(([initial]) => initial)
          .join('')
      : name;
  const size = Math.min(28, 36 / textWidth(initials, 1));
  const letters = text(initials, 24, 24 + size * 0.35, size, palette.white, 'middle');
  return { width: 48, height: 48, body: box(0, 0, 48, 48, 12, colour) + letters };
}

/** A partner's name as a wide sign, with an icon of its trade before it. */
export function sign(name: string, colour: string, trade = 'airplane-tilt'): Picture {
  const size = Math.min(26, 138 / textWidth(name, 1));
  const body = icon(`ph:${trade}-fill`, 0, 8, 32, colour) + text(name, 40, 24 + size * 0.35, size, colour);
  return { width: 42 + textWidth(name, size), height: 48, body };
}
