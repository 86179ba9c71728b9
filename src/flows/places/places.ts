import { number } from 'valibot';

import { maybe, read, record, rows, text } from '../../api/answers';
import { AppConfig } from '../../AppConfig';
import type { Position } from '../../platform/position';
import { publicAnswer } from '../../store/publicAnswer';
import type { Answer } from '../../store/request';

/** A place as the search suggests it; its terms go from the street to the country. */
export interface Place {
  description: string;
  place_id: string;
  terms: { value: string }[];
}

const suggestions = record({
  predictions: rows({ description: text, place_id: text, terms: rows({ value: text }) }),
});

const whereabouts = record({ geometry: record({ location: record({ lat: number(), lng: number() }) }) });

/** Places in the Philippines that a typed text may mean. Each use of the search has a key of its own. */
export const suggestPlaces = (input: string, key: string): Answer<Place[]> =>
  ask(
    'autocomplete',
    { input, key, language: 'en', components: 'country:ph' },
    (answer) => read(suggestions, answer).predictions,
  );

/** Finds where a place lies, which the search doesn't know of every one. */
export const locatePlace = ({ place_id, description }: Place, key: string): Answer<Position> =>
  ask('details', { place_id, key, language: 'en', fields: 'geometry' }, (answer) => {
    const { result } = read(record({ result: maybe(whereabouts) }), answer);
    if (!result) throw { message: `The map doesn’t know where “${description}” lies.` };
    const { lat, lng } = result.geometry.location;
    return { latitude: lat, longitude: lng };
  });

function ask<Reply>(service: string, query: Record<string, string>, readReply: (answer: unknown) => Reply) {
  const fields = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return publicAnswer(`${AppConfig.googleurl}/place/${service}/json?${fields.join('&')}`, (answer) => {
    // A refusal comes with a good status.
    const { status, error_message } = read(reason, answer);
    const isRefused = status !== undefined && !['OK', 'ZERO_RESULTS', 'NOT_FOUND'].includes(status);
    if (isRefused) throw { message: error_message ?? 'The search for places is out of order.' };
    return readReply(answer);
  });
}

const reason = record({ status: maybe(text), error_message: maybe(text) });
