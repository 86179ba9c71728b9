/*
 * Composes large soft pictures to lie behind screens and cards. Each is a list of SVG fragments
 * that `background` joins in order, so a later fragment covers an earlier one. `hills` supplies
 * the landscape along the lower edge, and `cameraFrame` builds the two overlays for a camera's
 * picture.
 */
import { palette, type Picture } from './drawing';
import { mark } from './marks';
import { box, cloud, confetti, disc, oval, place, shape, stroke, within } from './shapes';

const { blue, bright, mist, pale, sky, sun, white } = palette;

/** Lies on white, on pale blue and on the primary colour alike, so it is drawn in veils. */
export const celebration = background(
  390,
  844,
  disc(330, 60, 150, bright, 'opacity=".13"') + disc(40, 330, 90, bright, 'opacity=".08"'),
  confetti(390, 844, 60),
  `<g opacity=".16">${hills(390, 844, 170, [bright])}</g>`,
);

/** A receipt's paper, with the notches at which its lower part would tear off. */
export const ticket = background(
  332,
  650,
  shape(
    'M40 1H292A39 39 0 0 1 331 40V399A12.5 12.5 0 0 0 331 424V610A39 39 0 0 1 292 649' +
      'H40A39 39 0 0 1 1 610V424A12.5 12.5 0 0 0 1 399V40A39 39 0 0 1 40 1z',
    white,
    `stroke="${mist}" stroke-width="1.5"`,
  ),
  stroke('M22 411.5H310', mist, 2.5, 'stroke-dasharray="6 8"'),
);

export const verification = background(
  390,
  290,
  box(0, 0, 390, 290, 0, pale),
  disc(340, 30, 90, mist) + disc(30, 190, 60, '#DAE8F8'),
  hills(390, 290, 70, ['#D6E6F8', mist]),
);

/**
 * The four hills start at heights 66, 87, 108 and 129, from the palest at the back to the darkest
 * in front.
 */
export const shore = background(
  390,
  150,
  disc(300, 50, 32, sun),
  cloud(56, 18, 1.1) + cloud(196, 6, 0.8),
  hills(390, 150, 84, [mist, sky, bright, blue]),
);

/**
 * The outline is 398 wide and stands on y 140. Scaled by 1.06 from x -6 it reaches about 416, and
 * by 1.14 from -40 about 414, so both rows span the town's 390.
 */
const skyline =
  'M0 140V60h26V34h30v22h14V18h34v44h16V40h26v30h18V28l18-14l18 14v42h20V48h30v16h16V22' +
  'h34v48h14V44h28v20h22V34h34v106z';

/** A town for the primary colour. Behind a greeting its lower half shows. */
export const town = background(
  390,
  200,
  cloud(40, 112, 0.7, '#FFFFFF1F') + cloud(226, 110, 0.6, '#FFFFFF1F'),
  place(-6, 132, shape(skyline, '#FFFFFF14'), 0, 1.06) +
    place(-40, 150, shape(skyline, '#FFFFFF1A'), 0, 1.14),
);

/**
 * The mark is 100 square, so at a scale of 1.6 it takes 160, and its middle falls on 195, 360, the
 * centre of the discs.
 */
export const golden = background(
  390,
  844,
  box(0, 0, 390, 844, 0, '#FFD548'),
  disc(195, 360, 330, '#FFDC66') + disc(195, 360, 230, '#FFE48A') + disc(195, 360, 130, '#FFEDB0'),
  place(115, 280, mark('V'), 0, 1.6),
  hills(390, 844, 150, ['#FFC92E', sun]),
);

export const blueHills = background(
  390,
  240,
  box(0, 0, 390, 240, 0, blue),
  disc(350, 20, 130, '#1062B8') + disc(350, 20, 80, '#1C70C8'),
  hills(390, 240, 60, ['#0B62B5', '#1A70C4']),
);

export const bluePage = background(
  390,
  844,
  box(0, 0, 390, 844, 0, blue),
  disc(350, 60, 190, '#0B5FB0') + disc(350, 60, 110, '#1062B8'),
  hills(390, 844, 150, ['#0B5FB0', '#1A70C4']),
);

/**
 * Just the upper corners are round; outside them the picture stays transparent.
 */
export const sheet = background(
  390,
  600,
  shape('M0 40A40 40 0 0 1 40 0H350A40 40 0 0 1 390 40V600H0z', white),
  hills(390, 600, 80, [pale, mist]),
);

export const plate = background(
  90,
  90,
  within(
    box(0, 0, 90, 90, 16, white),
    box(0, 0, 90, 90, 0, pale),
    disc(80, 12, 34, mist),
    hills(90, 90, 22, ['#D6E6F8', mist]),
  ),
);

export const codeCard = background(
  350,
  100,
  box(0, 0, 350, 100, 0, pale),
  disc(320, 10, 90, mist) + disc(320, 10, 52, '#B9D6F4'),
  place(286, 26, mark('V', white), 0, 0.44),
  hills(350, 100, 24, ['#D6E6F8']),
);

/**
 * The corner strokes trace the window's own edge, from 28 to 362 across and 228 to 432 down. Move
 * them together with the box.
 */
export const documentFrame = cameraFrame(
  box(28, 228, 334, 204, 16, '#000'),
  stroke('M28 262V244A16 16 0 0 1 44 228H66M324 228H346A16 16 0 0 1 362 244V262', white, 4),
  stroke('M362 398V416A16 16 0 0 1 346 432H324M66 432H44A16 16 0 0 1 28 416V398', white, 4),
);

/**
 * The same oval serves twice: black to cut the window, then as a dashed outline along its edge.
 */
export const faceFrame = cameraFrame(
  oval(195, 322, 252, 300, '#000'),
  oval(195, 322, 252, 300, 'none', `stroke="${white}" stroke-width="3.5" stroke-dasharray="14 9"`),
);

/** A white card to lie behind another, a little turned. */
export const card = (turn: number) =>
  background(320, 640, place(160, 320, box(-140, -300, 280, 600, 40, turn ? '#FFFFFFB3' : white), turn));

/** Backgrounds are soft: two pixels to a point are enough. */
function background(width: number, height: number, ...parts: string[]): Picture {
  // A width of 390 points thus becomes 780 pixels.
  return { width, height, scale: 2, body: parts.join('') };
}

/** Hills along the lower edge, one behind the other. */
function hills(width: number, height: number, rise: number, fills: string[]): string {
  const lines = fills.map((fill, index) => {
    // Each hill starts lower than the one behind it by an equal part of the rise: for a height of
    // 290, a rise of 70 and two fills, at 220 and then 255.
    const top = height - rise + (index * rise) / fills.length;
    // The sign alternates, so that one hill's crest lies before a dip in its neighbour.
    const swing = rise * (index % 2 ? -0.35 : 0.35);
    const path =
      `M0 ${top}C${width * 0.25} ${top - swing} ${width * 0.35} ${top + swing} ${width * 0.6} ${top}` +
      `S${width * 0.9} ${top - swing} ${width} ${top}V${height}H0z`;
    return shape(path, fill);
  });
  return lines.join('');
}

/** Veils all of a camera's picture but a window. */
function cameraFrame(window: string, ...edge: string[]): Picture {
  // In a mask white keeps and black hides, so the window has to be drawn in black.
  const mask = `<mask id="window">${box(0, 0, 390, 700, 0, white)}${window}</mask>`;
  // The edge follows the veil and stays outside the mask, which would otherwise cut it too.
  return background(390, 700, mask, box(0, 0, 390, 700, 0, '#0A14209E', 'mask="url(#window)"'), ...edge);
}
