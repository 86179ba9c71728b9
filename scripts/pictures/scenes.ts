/*
 * Composes the illustrations for messages, forms and cards from people, icons and simple shapes.
 * `scene` joins the fragments from back to front; `onBlue` and `slip` put a shared setting around
 * what they are given. Small helpers such as `coin`, `bubble` and `outcome` return fragments, not
 * pictures, so that they can be placed in any scene. The pictures are built as the module loads,
 * so a constant that another one uses has to stand above it.
 */
import { icon, palette, type Picture } from './drawing';
import { person } from './people';
import {
  box,
  cloud,
  confetti,
  disc,
  oval,
  paper,
  phone,
  place,
  shape,
  stroke,
  trail,
  within,
} from './shapes';
import { text } from './text';

const { blue, bright, coral, green, grey, mist, navy, pale, red, sun, white } = palette;

/**
 * Discs are placed by their centre but icons by their upper left corner: the tick of 42 starts at
 * 129, 51 so that its middle falls on 150, 72.
 */
export const done = scene(
  300,
  140,
  place(0, 5, confetti(300, 130, 46)),
  disc(150, 72, 62, pale) + disc(150, 72, 48, mist),
  banknote(76, 92, -18) + banknote(224, 60, 14),
  coin(222, 102) + coin(84, 44, 9),
  disc(150, 72, 35, blue),
  icon('ph:check-bold', 129, 51, 42, white),
);

export const completed = slip('check', green, banknote(44, 100, -16), coin(182, 62), coin(40, 62, 9));
export const pending = slip('clock', sun, icon('emoji:hourglass-not-done', 22, 62, 54), coin(186, 54));
export const rejected = slip('x', red, icon('color:warning', 22, 72, 44), cloud(158, 30, 0.9));
export const cancelled = slip('prohibit', grey, cloud(20, 46), cloud(164, 34, 0.8), coin(40, 118, 10));

/**
 * The welcome card reuses this drawing's body at 1.2 times its size, so a change here shows there
 * as well. Its 200 points become 240 and sit centred in the card's width of 320.
 */
export const allset = scene(
  200,
  200,
  disc(100, 100, 88, pale),
  confetti(200, 200, 50),
  floor(100, 180, 130),
  person('woman-medium', bright, 14, 78, 100) + person('man-light', sun, 88, 78, 100),
  outcome(100, 52, 26, 'check', green),
);

/** The card that ends a registration. */
export const welcomeCard = scene(
  320,
  640,
  box(20, 20, 280, 600, 40, white),
  place(40, 190, allset.body, 0, 1.2),
);

/**
 * The contents of the phone are measured from the corner of its screen. The yellow bar lies on a
 * pale track of the same height and covers 46 of its 68 points, so the progress looks about two
 * thirds complete.
 */
export const update = scene(
  300,
  280,
  oval(150, 140, 276, 236, pale),
  cloud(24, 60, 1.2) + cloud(222, 92, 1.1),
  floor(150, 262, 190),
  phone(
    94,
    40,
    112,
    216,
    box(0, 0, 104, 208, 14, blue) +
      disc(52, 76, 38, '#FFFFFF22') +
      icon('emoji:rocket', 22, 46, 60) +
      box(18, 138, 68, 8, 4, '#FFFFFF44') +
      box(18, 138, 46, 8, 4, sun) +
      box(30, 160, 44, 6, 3, '#FFFFFF88'),
  ),
  icon('color:settings', 28, 148, 56) + icon('color:checkmark-circle', 52, 206, 34),
  icon('color:star', 222, 150, 44) + icon('color:arrow-sync', 216, 206, 40),
);

export const forgot = scene(
  320,
  240,
  oval(160, 126, 292, 200, pale),
  floor(160, 228, 220),
  icon('color:lock-closed', 156, 66, 150),
  person('woman-light', bright, 28, 86, 140),
  bubble(44, 26, 64, 42, sun),
  icon('ph:question-mark-bold', 62, 33, 28, white),
  icon('color:person-key', 258, 30, 38),
);

/**
 * The figures are 146 high and start at 226, so they end at 372, the middle of the floor's oval.
 */
export const verifyEmail = scene(
  300,
  400,
  oval(150, 210, 292, 332, pale),
  cloud(20, 90, 1.3) + cloud(224, 130),
  floor(150, 372, 220),
  icon('color:mail', 50, 96, 200),
  outcome(222, 120, 26, 'check', green),
  person('man-medium', blue, 26, 226, 146) + person('woman-light', sun, 134, 226, 146),
  trail('M40 60Q96 22 150 56'),
  icon('color:send', 150, 34, 46),
);

/**
 * The four boxes for digits are 21 wide and 26 apart, which leaves gaps of 5, and each dot sits
 * half a box in, at 10.5. The three dots at 179, 195 and 211 are centred in the bubble, which runs
 * from 160 to 230.
 */
export const verifyMobile = scene(
  250,
  400,
  oval(125, 210, 244, 332, pale),
  cloud(6, 96, 1.1),
  floor(125, 374, 190),
  phone(
    66,
    70,
    136,
    276,
    box(14, 40, 100, 8, 4, mist) +
      box(14, 56, 68, 8, 4, mist) +
      [14, 40, 66, 92].map((x) => box(x, 84, 21, 28, 6, pale) + disc(x + 10.5, 98, 4, blue)).join('') +
      box(14, 128, 100, 26, 8, blue) +
      box(44, 138, 40, 6, 3, white),
  ),
  person('woman-curly-hair-medium', coral, 2, 246, 130),
  icon('color:shield-checkmark', 168, 232, 72),
  bubble(160, 40, 70, 40, sun) + dots(179, 60, 16),
);

/**
 * The sheet comes first, so that the glass and the people overlap it. The small portrait on it is
 * placed apart and does not share its turn.
 */
export const processing = scene(
  300,
  320,
  oval(150, 164, 284, 264, pale),
  cloud(14, 74, 1.1) + cloud(228, 58),
  floor(150, 298, 230),
  place(70, 44, paper(0, 0, 150, 206), -4),
  disc(110, 196, 20, mist) + icon('ph:user-fill', 98, 184, 24),
  icon('emoji:magnifying-glass-tilted-left', 156, 84, 100),
  person('woman-medium', sun, 14, 182, 116) + person('man-light', blue, 174, 182, 116),
  icon('emoji:hourglass-not-done', 130, 246, 44),
);

/**
 * The card and its lines are two pieces with the same origin and turn. Change both alike, or the
 * lines slide off the card.
 */
export const verification = scene(
  234,
  195,
  oval(117, 102, 222, 164, pale),
  cloud(4, 48) + cloud(182, 34, 0.9),
  floor(117, 184, 170),
  place(96, 44, box(0, 0, 108, 74, 10, white) + disc(26, 30, 15, mist) + icon('ph:user-fill', 16, 20, 20), 5),
  place(96, 44, box(50, 20, 44, 7, 3.5, blue) + box(50, 36, 34, 6, 3, mist) + box(12, 56, 82, 6, 3, mist), 5),
  person('woman-medium', sun, 18, 74, 108),
  icon('color:shield-checkmark', 138, 108, 66),
);

/**
 * The middle figure is larger and comes last, so it stands in front. All three end at y 168: 72
 * and 96 for the outer ones, 56 and 112 for this one.
 */
export const newMember = scene(
  240,
  180,
  oval(120, 96, 224, 152, pale),
  trail('M56 72Q120 8 184 72'),
  floor(120, 170, 200),
  person('woman-medium', bright, 6, 72, 96) + person('man-light', coral, 138, 72, 96),
  person('man-beard-medium', blue, 66, 56, 112),
  icon('color:add-circle', 100, 4, 40),
);

/**
 * The second bubble overlaps the first and has to follow it.
 */
export const conversation = scene(
  272,
  170,
  oval(136, 92, 260, 144, pale),
  floor(136, 162, 220),
  person('woman-curly-hair-light', coral, 10, 62, 98) + person('man-medium', blue, 164, 62, 98),
  bubble(76, 14, 84, 40, bright) + box(90, 26, 54, 5, 2.5, white) + box(90, 38, 34, 5, 2.5, '#FFFFFF99'),
  bubble(134, 50, 66, 30, sun) + dots(154, 65, 13),
);

/**
 * The long roads start and end outside the picture, so that no stroke's end shows within it.
 */
export const outlets = scene(
  340,
  150,
  within(
    box(0, 0, 340, 150, 16, white),
    box(0, 0, 340, 150, 0, '#E4F3E6'),
    shape('M210 0H340V62Q280 80 236 44Q214 24 210 0z', '#BFE0F8'),
    stroke('M-10 116L120 60L190 90L350 70M84 -10L120 60L96 160M190 90L214 160', white, 12),
    box(20, 20, 44, 30, 6, '#CFE6D2') + box(236, 100, 60, 30, 6, '#CFE6D2'),
    box(132, 14, 40, 26, 6, '#F4E3C1') + box(128, 110, 52, 26, 6, '#F4E3C1'),
    icon('color:building-store', 30, 74, 36) + icon('color:building-store', 262, 70, 32),
    icon('color:location-ripple', 130, 34, 70),
  ),
);

/**
 * The trail ends at 120, 96, beneath the plane, which is painted over it.
 */
export const flightBooked = scene(
  260,
  170,
  oval(130, 88, 244, 148, pale),
  confetti(260, 160, 30),
  cloud(20, 84, 1.2) + cloud(186, 40, 1.1),
  trail('M26 146Q92 150 120 96'),
  icon('emoji:airplane', 86, 26, 104),
  icon('emoji:luggage', 30, 98, 54),
  icon('color:checkmark-circle', 176, 104, 46),
);

/**
 * Each setting is a bar 10 high with its knob 5 below the top, at half its height.
 */
export const accountSettings = onBlue(
  phone(
    82,
    12,
    76,
    140,
    disc(34, 36, 15, mist) +
      icon('ph:user-fill', 24, 26, 20) +
      box(16, 60, 36, 5, 2.5, blue) +
      [76, 92, 108].map((y) => box(10, y, 48, 10, 4, pale) + disc(52, y + 5, 3, sun)).join(''),
  ),
  icon('color:settings', 24, 86, 50) + icon('color:lock-shield', 168, 82, 50),
);

export const contactChange = onBlue(
  icon('color:mail', 34, 30, 118),
  phone(
    146,
    40,
    58,
    108,
    box(9, 32, 32, 5, 2.5, mist) + box(9, 44, 22, 5, 2.5, mist) + box(9, 72, 32, 12, 4, blue),
  ),
  icon('color:edit', 36, 104, 42),
);

/**
 * The five signs are 18 wide and 23 apart, from 64 to 174, inside a field that runs from 52 to
 * 188.
 */
export const passwordChange = onBlue(
  icon('color:lock-closed', 74, 2, 92),
  box(52, 104, 136, 36, 10, white),
  [64, 87, 110, 133, 156].map((x) => icon('ph:asterisk-bold', x, 113, 18)).join(''),
  icon('color:arrow-sync', 178, 70, 38),
);

/**
 * A stroke lies half on each side of its edge: with a width of 3 and an inset of 1.5 the border
 * just reaches the picture's edge without being cut.
 */
export const qrCode = scene(
  120,
  120,
  box(1.5, 1.5, 117, 117, 20, white, `stroke="${mist}" stroke-width="3"`),
  icon('ph:qr-code-bold', 12, 12, 96, navy),
);

/**
 * With its white rim the seal reaches 62 + 12 + 4 = 78, just inside the 80 of the pictures that
 * share it.
 */
const taken = outcome(62, 62, 12, 'check', green);
export const documentTaken = scene(80, 80, icon('color:contact-card', 2, 2, 70), taken);
export const faceTaken = scene(80, 80, icon('color:scan-person', 2, 2, 70), taken);
export const faceScan = scene(80, 80, icon('color:scan-person', 2, 2, 76));

export const swap = scene(
  40,
  40,
  disc(20, 20, 19, blue, `stroke="${white}" stroke-width="2"`),
  icon('ph:arrows-down-up-bold', 10, 10, 20, white),
);

/** A product's card, in the colour of the metal that names it. */
export const planCard = (name: string, metal: string, colour: string) =>
  scene(
    280,
    176,
    within(
      box(0, 0, 280, 176, 18, white),
      box(0, 0, 280, 176, 0, colour),
      [170, 115, 64].map((radius) => disc(250, 20, radius, '#FFFFFF1C')).join(''),
    ),
    icon('ph:heartbeat-fill', 222, 20, 38, white),
    text(name, 22, 44, 20, white),
    text(metal, 22, 152, 24, white),
    box(22, 72, 36, 27, 6, '#FFE3A3') + stroke('M22 85.5H58M40 72V99', colour, 1.5),
  );

/**
 * Without a scale of its own, a scene is rendered at three pixels to a point.
 */
function scene(width: number, height: number, ...parts: string[]): Picture {
  return { width, height, body: parts.join('') };
}

/** A scene for a screen's blue ground. */
function onBlue(...parts: string[]): Picture {
  // Where the smaller disc lies on the larger, the two veils add up and the middle looks brighter.
  const halo = disc(120, 84, 74, '#FFFFFF14') + disc(120, 84, 54, '#FFFFFF14');
  return scene(240, 160, halo, cloud(6, 58, 1, '#FFFFFF33'), cloud(190, 30, 0.9, '#FFFFFF33'), ...parts);
}

/** A payment's slip, with what became of the payment. */
function slip(symbol: string, colour: string, ...around: string[]): Picture {
  // What is passed in `around` lies behind the paper and the seal, so coins and notes may reach
  // under them.
  return scene(
    220,
    160,
    oval(110, 84, 192, 136, pale),
    floor(110, 150, 130),
    ...around,
    paper(74, 18, 76, 112, colour) + box(85, 102, 34, 8, 4, pale),
    outcome(150, 116, 19, symbol, colour),
  );
}

function outcome(x: number, y: number, radius: number, symbol: string, colour: string): string {
  // The symbol is 1.2 radii wide and starts 0.6 before the centre, which keeps it in the middle:
  // for a radius of 26, 31.2 wide and 15.6 back.
  const [corner, size] = [radius * 0.6, radius * 1.2];
  return (
    disc(x, y, radius + 4, white) +
    disc(x, y, radius, colour) +
    icon(`ph:${symbol}-bold`, x - corner, y - corner, size, white)
  );
}

/**
 * Drawn around 0, 0, so that it turns about its own middle and `x` and `y` name its centre.
 */
function banknote(x: number, y: number, turn: number): string {
  const paper = box(-24, -13, 48, 26, 4, '#3FBF8A') + box(-20, -9, 40, 18, 2, '#7BDDB3');
  return place(x, y, paper + disc(0, 0, 6, '#2B9E6E'), turn);
}

function coin(x: number, y: number, radius = 11): string {
  const [edge, face] = ['#F59E0B', sun];
  // The bar is 0.8 radii high, 8.8 for the usual 11, and shorter than the face, so a rim of yellow
  // remains around it.
  const mark = box(x - 1.5, y - radius * 0.4, 3, radius * 0.8, 1.5, edge);
  return disc(x, y, radius, edge) + disc(x, y, radius * 0.78, face) + mark;
}

/**
 * The tail starts 6 above the lower edge, which leaves no seam, and its tip hangs 10 below it.
 * Leave room for that, since `height` does not include it.
 */
function bubble(x: number, y: number, width: number, height: number, fill: string): string {
  return box(x, y, width, height, 11, fill) + shape(`M${x + 12} ${y + height - 6}h20l-14 16z`, fill);
}

/**
 * `x` is the centre of the first dot, so the row is centred on `x + step`.
 */
function dots(x: number, y: number, step: number): string {
  return [0, 1, 2].map((at) => disc(x + at * step, y, 4, white)).join('');
}

/**
 * A flat oval for figures to stand on; a width of 220 makes it 20 high.
 */
function floor(x: number, y: number, width: number): string {
  return oval(x, y, width, width / 11, mist);
}
