import { icon, palette, type Picture } from './drawing';
import { disc, shape } from './shapes';

const { blue, coral, mist, white } = palette;

/** The necks that go with the heads of the emoji set. */
const skins: Record<string, string> = {
  light: '#F4C6AD',
  medium: '#BB806E',
};

/** A person from the waist up: a head of the emoji set on shoulders of our own. */
export function person(face: string, shirt: string, x: number, y: number, size: number): string {
  return (
    `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 100 100">` +
    shape('M8 100V92C8 72 24 62 50 62s42 10 42 30v8z', shirt) +
    shape('M38 54h24v10a12 12 0 0 1-24 0z', skins[face.split('-').at(-1) ?? ''] ?? white) +
    icon(`emoji:${face}`, 17, 2, 66) +
    '</svg>'
  );
}

/** A member's portrait. */
export const portrait = (face: string, shirt: string, ground: string) =>
  round(60, ground, person(face, shirt, 3, 7, 54));

/** Whoever has no portrait. */
export const anyone = round(60, mist, disc(30, 23, 11, blue) + disc(30, 58, 20, blue));

/** The two kinds of account, as people at their work. */
export const retailer = trader('woman-medium', coral, '#FFE9C2', 'color:building-store');
export const dealer = trader('man-light', blue, mist, 'color:briefcase');

function trader(face: string, shirt: string, ground: string, trade: string): Picture {
  const portrait = round(84, ground, person(face, shirt, 4, 12, 76));
  return { ...portrait, body: portrait.body + icon(trade, 54, 54, 30) };
}

function round(size: number, ground: string, content: string): Picture {
  const whole = disc(size / 2, size / 2, size / 2, ground);
  return {
    width: size,
    height: size,
    body: `<clipPath id="round">${whole}</clipPath><g clip-path="url(#round)">${whole}${content}</g>`,
  };
}
