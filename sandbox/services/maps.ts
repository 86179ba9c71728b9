import { Resvg } from '@resvg/resvg-js';

import { Reply } from '../http';
import { open } from '../rest';
import type { Service } from '../Service';

/** Places and maps, as their own services answer. */
export const maps: Service = {
  routes: {
    'GET /maps/api/place/autocomplete/json': open(['input', 'key', 'language'], ({ fields }) => {
      const words = fields.input.toLowerCase().split(/[\s,]+/);
      const found = places.filter(([...terms]) => {
        const told = terms.slice(0, 2).join(' ').toLowerCase();
        return words.every((word) => told.includes(word));
      });
      return {
        status: found.length ? 'OK' : 'ZERO_RESULTS',
        predictions: found.map(([name, town]) => ({
          description: `${name}, ${town}, Philippines`,
          place_id: `${name}, ${town}`,
          terms: [name, town, 'Philippines'].map((value) => ({ value })),
        })),
      };
    }),
    'GET /maps/api/place/details/json': open(['place_id', 'key', 'fields'], ({ fields }) => {
      const place = places.find(([name, town]) => fields.place_id === `${name}, ${town}`);
      if (!place) return { status: 'NOT_FOUND' };
      const [, , lat, lng] = place;
      return { status: 'OK', result: { geometry: { location: { lat, lng } } } };
    }),
    'GET /tiles/:zoom/:x/:y': open(['zoom', 'x', 'y'], ({ fields: { x, y } }) =>
      drawTile(Number(x), Number.parseInt(y, 10)),
    ),
  },
};

const places: [name: string, town: string, latitude: number, longitude: number][] = [
  ['Rizal Park', 'Manila', 14.5826, 120.9787],
  ['Ayala Triangle', 'Makati', 14.5566, 121.0233],
  ['Session Road', 'Baguio', 16.4124, 120.5966],
  ['Fuente Osmeña Circle', 'Cebu City', 10.3098, 123.8933],
  ['Roxas Avenue', 'Davao City', 7.0716, 125.6128],
  ['Cloud 9 Boardwalk', 'General Luna', 9.8137, 126.1665],
];

const size = 256;

/** A square of streets, which go on in its neighbours: each crosses an edge where the square beyond has it too. */
function drawTile(x: number, y: number): Reply {
  const lanes = [0.28, 0.74];
  const down = lanes.map((lane) => {
    const [top, bottom] = [crossing(x, y, lane), crossing(x, y + 1, lane)];
    return `M${top} 0C${top} 90 ${bottom} 166 ${bottom} ${size}`;
  });
  const across = lanes.map((lane) => {
    const [left, right] = [crossing(y, x, lane), crossing(y, x + 1, lane)];
    return `M0 ${left}C90 ${left} 166 ${right} ${size} ${right}`;
  });
  const streets = [...down, ...across];
  const avenues = [...(x % 3 === 0 ? down.slice(1) : []), ...(y % 3 === 0 ? across.slice(1) : [])];
  const park =
    (x + 2 * y) % 4 === 0 ? '<rect x="92" y="92" width="78" height="78" rx="10" fill="#cde8c9"/>' : '';
  const river = x % 8 === 5 ? stroke(down.slice(0, 1), '#a9d6f0', 46) : '';
  const drawing = [
    `<rect width="${size}" height="${size}" fill="#f1efe9"/>`,
    park,
    river,
    stroke(streets, '#dcd8cd', 13),
    stroke(avenues, '#e8bf6a', 17),
    stroke(streets, '#ffffff', 10),
    stroke(avenues, '#fbdf9d', 14),
  ].join('');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}">${drawing}</svg>`;
  return new Reply('image/png', new Resvg(svg).render().asPng());
}

/** Where a street crosses an edge; none runs quite straight. */
const crossing = (row: number, edge: number, lane: number) =>
  Math.round(size * lane + 22 * Math.sin(row * 1.7 + edge * 2.3 + lane * 9));

const stroke = (paths: string[], colour: string, width: number) =>
  `<path d="${paths.join('')}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
