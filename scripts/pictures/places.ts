/*
 * Draws small landscapes, hotels and bedrooms as flat layers from back to front. The outdoor
 * pictures list their layers for `view` themselves, while the rooms share one composition in
 * `bedroom` and differ in colours and decoration. `windows` fills the night hotel's walls with lit
 * panes. Since the order of the layers is the only depth there is, moving one changes what hides
 * what.
 */
import { icon, palette, type Picture } from './drawing';
import { box, cloud, disc, shape, stroke } from './shapes';

const { coral, navy, sun, white } = palette;

/**
 * The sea begins at y 96 and hides the foot of the green land, which reaches 100. The white strip
 * repeats the upper curve of the sand, so the two paths must change together to keep the foam on
 * the waterline.
 */
export const beach = view(
  box(0, 0, 300, 200, 0, '#9EDCF7'),
  disc(228, 44, 22, '#FFE08A'),
  cloud(30, 20, 1.2, white) + cloud(130, 40, 0.9, white),
  shape('M0 96Q40 74 92 92T180 90L210 100H0z', '#5FB58B'),
  box(0, 96, 300, 60, 0, '#1FA8D8'),
  shape('M0 118Q75 108 150 118T300 116V156H0z', '#45C3E6'),
  shape('M0 146Q80 128 170 146T300 140V200H0z', '#FBE6B8'),
  shape('M0 146Q80 128 170 146T300 140V146Q250 138 170 152T0 152z', white),
  icon('emoji:sailboat', 190, 82, 36),
  shape('M30 136L62 112L94 136z', '#B9783F'),
  box(38, 136, 48, 26, 2, '#F1C58B') + box(56, 143, 13, 19, 2, '#8A5A2E'),
  icon('emoji:palm-tree', 84, 60, 104),
  icon('emoji:palm-tree', -16, 74, 90),
  icon('emoji:umbrella-on-ground', 206, 132, 52),
);

/**
 * The moon is a crescent because a second disc in the colour of the sky covers part of the first.
 * The star heights cycle through 22, 36 and 50. The ground comes after the buildings, which end at
 * 180, and covers their last two points.
 */
export const grandHotel = view(
  box(0, 0, 300, 200, 0, '#25366F'),
  box(0, 90, 300, 60, 0, '#6C5BA7') + box(0, 128, 300, 40, 0, '#F08A7B'),
  disc(240, 44, 17, '#FFF1C2') + disc(233, 40, 14, '#25366F'),
  [24, 62, 110, 178, 270].map((x, index) => disc(x, 22 + (index % 3) * 14, 1.4, white)).join(''),
  box(12, 96, 52, 84, 3, '#3B3F7E') + windows(20, 104, 3, 4, '#FFD98A'),
  box(236, 84, 52, 96, 3, '#3B3F7E') + windows(244, 94, 3, 5, '#FFD98A'),
  box(78, 48, 144, 132, 6, '#F6EFE4') + box(70, 42, 160, 12, 4, coral),
  windows(92, 66, 9, 5, '#FFB84A') + box(126, 146, 48, 34, 3, navy) + box(116, 138, 68, 9, 3, coral),
  box(132, 152, 17, 28, 1, '#FFD98A') + box(151, 152, 17, 28, 1, '#FFD98A'),
  box(0, 178, 300, 22, 0, '#2B2F5E'),
  icon('emoji:palm-tree', 32, 116, 66) + icon('emoji:palm-tree', 202, 116, 66),
);

/**
 * The roof overlaps the top of the wall by four points, which leaves no gap, and the attic window
 * follows it so as not to be hidden.
 */
export const hostel = view(
  box(0, 0, 300, 200, 0, '#CDEBFA'),
  disc(52, 42, 20, sun),
  cloud(170, 18, 1.3, white) + cloud(96, 40, 0.9, white),
  shape('M0 130Q80 86 160 124T300 112V200H0z', '#9BD3A0') + shape('M0 152Q120 128 300 150V200H0z', '#6DBB7A'),
  box(92, 86, 124, 82, 4, '#FFF3DC') + shape('M80 90L154 42L228 90z', '#E4684F'),
  box(104, 100, 26, 24, 3, '#3AA0DA') + box(178, 100, 26, 24, 3, '#3AA0DA'),
  box(141, 60, 26, 18, 3, '#3AA0DA') + box(140, 116, 28, 52, 3, '#8A5A2E') + disc(162, 143, 2, sun),
  box(104, 138, 26, 20, 3, '#3AA0DA') + box(178, 138, 26, 20, 3, '#3AA0DA'),
  icon('emoji:deciduous-tree', 6, 84, 92) + icon('emoji:deciduous-tree', 216, 96, 80),
  icon('emoji:bicycle', 202, 146, 42),
);

/**
 * In the three rooms the decoration ends left of x 84, where the bed begins; it is painted after
 * the bed and would cover it.
 */
export const deluxeRoom = bedroom(
  '#DCEBFA',
  '#F3DDBF',
  '#2F80ED',
  '#8FD3F4',
  icon('emoji:potted-plant', 8, 112, 60),
);
export const premierRoom = bedroom(
  '#FBE9DC',
  '#D9B08C',
  coral,
  '#F9C58D',
  icon('emoji:couch-and-lamp', -10, 96, 84),
);
export const cornerSuite = bedroom(
  '#E3EFE4',
  '#C89F76',
  '#2E8B6F',
  '#6D7FC4',
  icon('emoji:framed-picture', 22, 34, 44) + icon('emoji:potted-plant', 12, 112, 60),
);

/** A hotel's surroundings, as a map has them. */
export const surroundings = view(
  box(0, 0, 300, 200, 0, '#F1EFE9'),
  shape('M196 0H300V74Q262 92 226 62Q200 38 196 0z', '#A9D6F0'),
  box(22, 22, 64, 40, 6, '#CDE8C9') + box(150, 138, 74, 44, 6, '#CDE8C9'),
  stroke(
    'M-10 84L110 84L190 96L310 88M110 -10V210M-10 150L110 132L240 128L310 140M190 96L176 210',
    white,
    11,
  ),
  stroke('M-10 84L110 84L190 96L310 88', '#FBD98B', 7),
  box(30, 98, 26, 18, 3, '#E2DED4') + box(66, 98, 30, 18, 3, '#E2DED4') + box(126, 20, 40, 26, 3, '#E2DED4'),
  box(124, 104, 40, 16, 3, '#E2DED4') +
    box(206, 106, 52, 12, 3, '#E2DED4') +
    box(30, 164, 56, 20, 3, '#E2DED4'),
  icon('color:location-ripple', 118, 40, 64),
);

/** A made bed under a window. */
function bedroom(wall: string, floor: string, cover: string, sky: string, decoration: string): Picture {
  // The pane leaves a frame of 5 on each side, and the hill ends at 79, the pane's lower edge. The
  // cover comes after the pillows and laps over their lower edge. Two digits of opacity are
  // appended to its colour for the curtains, so `cover` must be a hex colour of six digits.
  return view(
    box(0, 0, 300, 200, 0, wall) + box(0, 160, 300, 40, 0, floor) + box(0, 156, 300, 5, 0, white),
    box(112, 18, 120, 66, 5, white) + box(117, 23, 110, 56, 2, sky),
    disc(204, 42, 9, '#FFF1C2') + shape('M117 79V66Q150 48 178 62T227 58V79z', '#5FB58B'),
    box(170, 23, 4, 56, 0, white),
    shape('M104 14H132Q130 60 110 96H98Q106 50 104 14z', `${cover}B0`),
    shape('M240 14H212Q214 60 234 96H246Q238 50 240 14z', `${cover}B0`),
    box(88, 92, 172, 62, 12, '#8A5A2E') + box(84, 126, 180, 46, 8, white),
    box(102, 112, 62, 26, 11, white) + box(184, 112, 62, 26, 11, white),
    shape('M84 142Q174 128 264 142V172Q264 180 256 180H92Q84 180 84 172z', cover),
    shape('M84 142Q174 128 264 142V150Q174 136 84 150z', '#FFFFFF66'),
    decoration,
    box(272, 130, 26, 36, 3, '#8A5A2E') +
      box(282, 112, 5, 18, 1, navy) +
      shape('M274 112L279 94H290L295 112z', sun),
  );
}

/**
 * Anything beyond 300 by 200 is cut off, which the palm at x -16 and the roads from -10 rely on.
 */
function view(...parts: string[]): Picture {
  return { width: 300, height: 200, body: parts.join('') };
}

/**
 * Panes are 7 by 9 and repeat every 13 across and 15 down. Three columns from x 20 therefore end
 * at 53, inside a tower that ends at 64.
 */
function windows(x: number, y: number, columns: number, rows: number, light: string): string {
  const panes = Array.from({ length: columns * rows }, (_, index) => {
    // Panes count along the rows: with three columns, index 5 is column 2 of row 1.
    const [column, row] = [index % columns, Math.floor(index / columns)];
    // One pane in five is dimmed to about a third by an appended opacity, so `light` too needs six
    // hex digits. Of twelve panes these are 2 and 7.
    return box(x + column * 13, y + row * 15, 7, 9, 1.5, index % 5 === 2 ? `${light}59` : light);
  });
  return panes.join('');
}
