import { icons as flags } from '@iconify-json/circle-flags';
import { icons as colourful } from '@iconify-json/fluent-color';
import { icons as emoji } from '@iconify-json/fluent-emoji-flat';
import { icons as phosphor } from '@iconify-json/ph';

/** A drawing, measured in points. */
export interface Picture {
  width: number;
  height: number;
  body: string;
  /** Pixels to a point: soft backgrounds do with fewer than the three of a sharp screen. */
  scale?: number;
}

export const palette = {
  blue: '#0053A0',
  bright: '#2F80ED',
  sky: '#9CC8F5',
  pale: '#E6F0FB',
  mist: '#CFE2F6',
  navy: '#0B2F5B',
  sun: '#FFB81F',
  coral: '#FF7A59',
  green: '#27AE60',
  red: '#EB5757',
  grey: '#909090',
  ink: '#33312C',
  white: '#FFFFFF',
};

/** Gradients in the manner of the colourful icons, for subjects that their set lacks. */
const gradients: Record<string, [from: string, to: string]> = {
  azure: ['#3BD5FF', '#0078E0'],
  blue: ['#29C3FF', '#2052CB'],
  violet: ['#CB7DF8', '#4E44DB'],
  pink: ['#FB6F7B', '#D7257D'],
  orange: ['#FFCD0F', '#FB5937'],
  green: ['#52D17C', '#22918B'],
  teal: ['#36DFF1', '#0B7F95'],
};

const sets: Record<string, typeof phosphor> = { color: colourful, emoji, flag: flags, ph: phosphor };

/**
 * An icon as a piece of a drawing, named by its set and its name there ("color:send", "ph:lock-fill"), or by
 * a gradient and the Phosphor icon that it fills ("violet:wallet").
 */
export function icon(name: string, x: number, y: number, size: number, colour = palette.blue): string {
  const [set = '', subject = ''] = name.split(':');
  if (set in gradients) return icon(`ph:${subject}-fill`, x, y, size, `url(#${set})`);

  const source = sets[set];
  // The middle sizes of the colourful icons are drawn for about the size at which menus show them.
  const ends = ['', '-32', '-28', '-24', '-48', '-20', '-16'];
  const found = ends.map((end) => source?.icons[subject + end]).find(Boolean);
  if (!found) throw new Error(`There is no icon "${name}".`);
  const { body, width = source?.width ?? 16, height = source?.height ?? 16 } = found;
  const place = `x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 ${width} ${height}"`;
  return `<svg ${place}>${body.replaceAll('currentColor', colour)}</svg>`;
}

export function toSvg({ width, height, body }: Picture): string {
  const fills = Object.entries(gradients).map(
    ([id, [from, to]]) =>
      `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="40" y1="20" x2="200" y2="250">` +
      `<stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`,
  );
  const size = `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size}><defs>${fills.join('')}</defs>${body}</svg>`;
}
