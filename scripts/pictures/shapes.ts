import { palette } from './drawing';

const { blue, bright, coral, mist, navy, sky, sun, white } = palette;

export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  fill: string,
  more = '',
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`;

export const disc = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;

export const oval = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${height / 2}" fill="${fill}" ${more}/>`;

export const shape = (path: string, fill: string, more = '') => `<path d="${path}" fill="${fill}" ${more}/>`;

export const stroke = (path: string, colour: string, width: number, more = 'stroke-linejoin="round"') =>
  shape(path, 'none', `stroke="${colour}" stroke-width="${width}" stroke-linecap="round" ${more}`);

/** A trail of dots. */
export const trail = (path: string) => stroke(path, sky, 3, 'stroke-dasharray="1 9"');

export const place = (x: number, y: number, body: string, turn = 0, scale = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${body}</g>`;

/** Shows only what lies within a form. */
export const within = (form: string, ...content: string[]) =>
  `<clipPath id="within">${form}</clipPath><g clip-path="url(#within)">${content.join('')}</g>`;

/** Paper bits strewn evenly over an area, the middle left free. */
export function confetti(width: number, height: number, count: number): string {
  const colours = [sun, bright, coral, sky];
  const bits = Array.from({ length: count }, (_, index) => {
    const [x, y] = [(0.5 + index * 0.7549) % 1, (0.5 + index * 0.5698) % 1];
    if (Math.hypot(x - 0.5, y - 0.5) < 0.3) return '';
    const size = 4 + (index % 4);
    const colour = colours[index % colours.length] ?? sun;
    const strip = box(-size / 2, -size / 4, size, size / 2, 1, colour);
    return place(x * width, y * height, index % 3 ? strip : disc(0, 0, size / 3, colour), index * 50);
  });
  return bits.join('');
}

export const cloud = (x: number, y: number, scale = 1, fill = mist) =>
  place(x, y, shape('M8 24a8 8 0 0 1 1-16a12 12 0 0 1 23-2a9 9 0 0 1 13 9a5 5 0 0 1-2 9z', fill), 0, scale);

/** A phone that stands upright; its screen's content is drawn from the screen's own corner. */
export const phone = (x: number, y: number, width: number, height: number, content: string) =>
  box(x, y, width, height, width * 0.15, navy) +
  `<svg x="${x + 4}" y="${y + 4}" width="${width - 8}" height="${height - 8}">` +
  box(0, 0, width - 8, height - 8, width * 0.12, white) +
  `${content}</svg>` +
  box(x + width * 0.38, y + 8, width * 0.24, 4, 2, navy);

/** A sheet of paper with lines of text. */
export const paper = (x: number, y: number, width: number, height: number, heading = blue) =>
  box(x, y, width, height, 8, white, `stroke="${mist}" stroke-width="1.5"`) +
  box(x + width * 0.14, y + height * 0.14, width * 0.42, 6, 3, heading) +
  [0.32, 0.45, 0.58].map((at) => box(x + width * 0.14, y + height * at, width * 0.72, 4, 2, mist)).join('');
