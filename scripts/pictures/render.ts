/*
 * Draws each listed picture as SVG, has resvg turn it into pixels and writes a PNG under the
 * assets, replacing one of the same name.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { Resvg } from '@resvg/resvg-js';

import { toSvg } from './drawing';
import { pictures } from './pictures';
import { toPng } from './png';
import { font } from './text';

const assets = join(__dirname, '../../src/assets');

for (const [folder, files] of Object.entries(pictures)) {
  mkdirSync(join(assets, folder), { recursive: true });
  for (const [name, picture] of Object.entries(files)) {
    // By default 40 points become 120 pixels.
    const fitTo = { mode: 'zoom', value: picture.scale ?? 3 } as const;
    const { pixels, width, height } = new Resvg(toSvg(picture), { font, fitTo }).render();
    writeFileSync(join(assets, folder, `${name}.png`), toPng(pixels, width, height));
  }
}
