import { palette, type Picture } from './drawing';
import { box, disc, place, stroke } from './shapes';
import { text, textWidth } from './text';

const { blue, sun, white } = palette;

/** The marks, each in a square of 100: an initial drawn as one stroke that ends in the sun. */
const strokes = {
  S: { path: 'M50 16.5A17 17 0 0 0 50 50.5A17 17 0 1 1 35.3 76', x: 70.5, y: 25 },
  V: { path: 'M22.5 19L48 81L62 47', x: 73.5, y: 23 },
};

type Initial = keyof typeof strokes;

export function mark(initial: Initial, colour = blue, end = sun): string {
  const { path, x, y } = strokes[initial];
  return stroke(path, colour, 15.5) + disc(x, y, 9.8, end);
}

/** The app's mark alone in white, as high as its share of the square. */
export function whiteMark(size: number, share: number, end?: string): Picture {
  const scale = (size * share) / 84;
  const body = place(size / 2 - 53 * scale, size / 2 - 50 * scale, mark('S', white, end), 0, scale);
  return { width: size, height: size, body };
}

/** The mark on a blue tile, as phones show an app. */
export function appTile(initial: Initial, size: number, radius = 25): Picture {
  const body = box(0, 0, 100, 100, radius, blue) + place(6, 7, mark(initial, white), 0, 0.88);
  return { width: size, height: size, body: place(0, 0, body, 0, size / 100) };
}

/** The name with the mark for its initial. */
export function wordMark(name: string, height: number, colour = blue): Picture {
  const [initial, left, start] = name.startsWith('S') ? (['S', -21, 52] as const) : (['V', -11, 58] as const);
  const rest = name.slice(1);
  const scale = height / 100;
  const body = place(left, 6, mark(initial, colour), 0, 0.88) + text(rest, start, 83, 100, colour);
  return { width: (start + textWidth(rest, 100) + 6) * scale, height, body: place(0, 0, body, 0, scale) };
}

/** The tile above the name, for the places where the app introduces itself. */
export function emblem(size: number): Picture {
  const body = place(38, 0, appTile('S', 124).body) + text('Solvano', 100, 184, 48, blue, 'middle');
  return { width: size, height: size, body: place(0, 0, body, 0, size / 200) };
}
