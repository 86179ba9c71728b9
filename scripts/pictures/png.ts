/*
 * Counts the distinct colours among the pixels, divides them into groups, and writes each pixel as
 * the number of its group. A group's weighted mean becomes its palette entry, so groups, palette
 * and pixel numbers share one order. The averages work on colours multiplied by opacity, and
 * `mean` undoes that at the end.
 */
import { crc32, deflateSync } from 'node:zlib';

/**
 * A pixel's palette number takes one byte, which allows no more.
 */
const COLOURS = 256;

interface Shade {
  /** red, green, blue and opacity, the colours multiplied by the opacity */
  rgba: number[];
  count: number;
}

/** Packs a drawing's pixels into a PNG of at most 256 colours, a third of the size of one in full colour. */
export function toPng(pixels: Uint8Array, width: number, height: number): Buffer {
  const shades = new Map<number, Shade>();
  const view = new DataView(pixels.buffer, pixels.byteOffset, pixels.byteLength);
  // Read with the high byte first, red is on top and opacity at the bottom.
  const keys = Array.from({ length: width * height }, (_, index) => view.getUint32(index * 4));
  for (const key of keys) {
    const rgba = [key >>> 24, (key >>> 16) & 255, (key >>> 8) & 255, key & 255];
    const shade = shades.get(key) ?? { rgba, count: 0 };
    shade.count++;
    shades.set(key, shade);
  }

  const groups = divide([...shades.values()]);
  // Keyed by the object itself, so `divide` must hand back the same shades, not copies.
  const places = new Map(groups.flatMap((group, place) => group.map((shade) => [shade, place] as const)));
  const rows = Buffer.alloc((width + 1) * height);
  keys.forEach((key, index) => {
    const shade = shades.get(key);
    // Each row opens with a filter byte, left at 0 for none: at width 3, pixel 4 goes to byte 6.
    rows[index + Math.floor(index / width) + 1] = (shade && places.get(shade)) ?? 0;
  });

  const palette = groups.map(mean);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  // Eight bits to a pixel, and colour type 3, a palette.
  header.set([8, 3], 8);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap(([red = 0, green = 0, blue = 0]) => [red, green, blue]))),
    chunk('tRNS', Buffer.from(palette.map(([, , , opacity = 0]) => opacity))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

/** Halves the group whose colours differ most, again and again, until there is one group for each place. */
function divide(all: Shade[]): Shade[][] {
  const groups = [rank(all)];
  while (groups.length < COLOURS) {
    const widest = groups.reduce((most, group) => (group.spread > most.spread ? group : most));
    // Two different shades give at least 0.5, so this stops when each group holds a single shade.
    if (widest.spread < 0.1) break;
    const { shades, channel } = widest;
    // The mean lies between the extremes, so neither half is empty.
    const middle = average(shades, channel);
    const low = shades.filter(({ rgba }) => (rgba[channel] ?? 0) <= middle);
    const high = shades.filter(({ rgba }) => (rgba[channel] ?? 0) > middle);
    groups.splice(groups.indexOf(widest), 1, rank(low), rank(high));
  }
  return groups.map(({ shades }) => shades);
}

/** Finds the channel in which a group's colours differ most, and how much that shows. */
function rank(shades: Shade[]) {
  const spreads = [0, 1, 2, 3].map((channel) => {
    const middle = average(shades, channel);
    // Not divided by the count, so widespread colours are split first.
    return shades.reduce((sum, { rgba, count }) => sum + count * ((rgba[channel] ?? 0) - middle) ** 2, 0);
  });
  const spread = Math.max(...spreads);
  return { shades, spread, channel: spreads.indexOf(spread) };
}

function average(shades: Shade[], channel: number): number {
  const total = shades.reduce((sum, { count }) => sum + count, 0);
  return shades.reduce((sum, { rgba, count }) => sum + count * (rgba[channel] ?? 0), 0) / total;
}

function mean(shades: Shade[]): number[] {
  const opacity = average(shades, 3);
  // At opacity 128 a stored 64 becomes 128 again; at 0 there is nothing to divide by.
  const plain = [0, 1, 2].map((channel) => (opacity ? (average(shades, channel) * 255) / opacity : 0));
  return [...plain, opacity].map((value) => Math.min(255, Math.round(value)));
}

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const [length, checksum] = [Buffer.alloc(4), Buffer.alloc(4)];
  // The length counts the data alone, the checksum also the type.
  length.writeUInt32BE(data.length);
  checksum.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, checksum]);
}
