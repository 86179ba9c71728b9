import { number } from 'valibot';

import { maybe, read, record, rows, text } from '../../api/answers';
import { AppConfig } from '../../api/AppConfig';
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
  error_message: maybe(text),
});

const whereabouts = record({ geometry: record({ location: record({ lat: number(), lng: number() }) }) });

/** Places in the Philippines that a typed text may mean. Each use of the search has a key of its own. */
export const suggestPlaces = (input: string, key: string): Answer<Place[]> =>
  ask('autocomplete', { input, key, language: 'en', components: 'country:ph' }, (answer) => {
    const { predictions, error_message } = read(suggestions, answer);
    if (error_message) throw { message: error_message };
    return predictions;
  });

/** Finds where a place lies, which the search doesn't know of every one. */
export const locatePlace = (place: Place, key: string): Answer<{ place: Place; position?: Position }> =>
  ask('details', { place_id: place.place_id, key, language: 'en', fields: 'geometry' }, (answer) => {
    const { result } = read(record({ result: maybe(whereabouts) }), answer);
    const location = result?.geometry.location;
    return { place, position: location && { latitude: location.lat, longitude: location.lng } };
  });

function ask<Reply>(service: string, query: Record<string, string>, readReply: (answer: unknown) => Reply) {
  const fields = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return publicAnswer(`${AppConfig.googleurl}/place/${service}/json?${fields.join('&')}`, readReply);
}
