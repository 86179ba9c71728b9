/*
 * Turns a block of airline codes into a lookup from each code to a small drawn badge. The list is
 * trimmed and split on white space, so its line breaks and indentation carry no meaning, and a
 * code listed twice would still give one entry. An airline that is not listed has no entry.
 */
import { icon, palette, type Picture } from './drawing';
import { box } from './shapes';
import { text } from './text';

/** The designators of the airlines that fly abroad. */
const designators = `
  2B 3K 3U 4D 4M 4Q 5J 5T 6E 6H 8M 9H 9K 9W A3 A9 AA AB AC AE AF AH AI AK AM AP AR AS AT AV AY AZ B3
  B5 B6 B7 BA BD BE BG BI BL BP BR BT BW CA CG CI CM CO CX CY CZ D7 DD DE DJ DL DN EI EK EN ET EY F9
  FB FD FJ FL FM FT FZ G3 G8 G9 GA GF HA HG HM HP HU HX I7 IA IB IC IG IR IT IX IY IZ J9 JJ JK JL JQ
  JT JU K5 KA KB KC KE KF KL KM KQ KU KW KX LA LG LH LO LR LW LX LY MA MD ME MF MH MI MK MP MS MU MV
  MW NE NH NK NW NX NZ OA OK OS OZ P3 PG PK PR PS PW PX QF QI QR QV QZ RA RB RE RG RJ RO S2 S7 SA SC
  SG SK SN SQ SR SU SV SW T3 TA TC TF TG TK TN TP TR TU UA UL UN UO UP US UX V3 VA VF VG VK VN VS VV
  VW VX W5 WB WF WP WS WY XF XQ XR YV YX Z2 Z5 ZG ZH ZK
`;

/** A neutral badge for each airline: none of them lends its own mark. */
export const airlines: Record<string, Picture> = Object.fromEntries(
  designators
    .trim()
    .split(/\s+/)
    .map((designator) => [designator, badge(designator)]),
);

function badge(designator: string): Picture {
  // Later pieces paint over earlier ones: the ground, then the plane from x 5 to 17, then the code
  // centred on 32.
  const body =
    box(0, 0, 50, 20, 5, palette.pale) +
    icon('ph:airplane-tilt-fill', 5, 4, 12) +
    text(designator, 32, 15, 13, palette.blue, 'middle');
  return { width: 50, height: 20, body };
}
