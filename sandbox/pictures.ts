import { readFileSync } from 'node:fs';

import { Resvg } from '@resvg/resvg-js';

import { Reply } from './http';
import { Refusal } from './Refusal';

type IconSet = 'circle-flags' | 'fluent-emoji-flat' | 'ph';

interface Icons {
  width: number;
  icons: Record<string, { body: string } | undefined>;
}

const loaded = new Map<IconSet, Icons>();

/** Draws an icon as a picture that phones can show, on a coloured tile if one is given. */
export function iconPicture(set: IconSet, name: string, tile?: string): Reply {
  const { width, icons } = load(set);
  const icon = Object.hasOwn(icons, name) ? icons[name] : undefined;
  if (!icon) throw new Refusal('Not found', 404);
  const margin = tile ? width / 3 : 0;
  const size = width + 2 * margin;
  const box = `0 0 ${size} ${size}`;
  const background = tile ? `<rect width="${size}" height="${size}" rx="${size / 5}" fill="${tile}"/>` : '';
  const content = `<g transform="translate(${margin} ${margin})" color="#fff">${icon.body}</g>`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}">${background}${content}</svg>`;
  return new Reply('image/png', new Resvg(svg, { fitTo: { mode: 'width', value: 240 } }).render().asPng());
}

function load(set: IconSet): Icons {
  const known = loaded.get(set);
  if (known) return known;
  const icons: Icons = JSON.parse(readFileSync(require.resolve(`@iconify-json/${set}/icons.json`), 'utf8'));
  loaded.set(set, icons);
  return icons;
}
