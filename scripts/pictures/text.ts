import { createRequire } from 'node:module';

import { Resvg, type ResvgRenderOptions } from '@resvg/resvg-js';

const { resolve } = createRequire(__filename);

/** The app's own letters, and none of the machine's: every machine draws the same pictures. */
export const font: ResvgRenderOptions['font'] = {
  fontFiles: [resolve('@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf')],
  loadSystemFonts: false,
  defaultFontFamily: 'Poppins',
};

export const text = (words: string, x: number, y: number, size: number, colour: string, anchor = 'start') =>
  `<text x="${x}" y="${y}" font-size="${size}" text-anchor="${anchor}" fill="${colour}">${words}</text>`;

export function textWidth(words: string, size: number): number {
  // Measured large, because the measure is rounded.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg">${text(words, 0, 0, 100, '#000')}</svg>`;
  return ((new Resvg(svg, { font }).getBBox()?.width ?? 0) * size) / 100;
}
