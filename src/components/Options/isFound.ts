import { choiceName, type Choice } from './choices';

/** Whether a choice has all words of a search, in any order, in its name or in what people call it. */
export function isFound(choice: Choice, search: string) {
  const name = plain(choiceName(choice));
  const names = `${name} ${plain(otherNames[name] ?? '')} ${abbreviated(name)}`;
  return plain(search)
    .split(/\W+/)
    .every((word) => names.includes(word));
}

/** As it is typed on most keyboards: "Parañaque" is found by "paranaque". */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** "Sta. Rosa" and "Santa Rosa" are the same to people, and lists have either. */
const abbreviated = (name: string) =>
  name.replace(/\b(santa|santo|sta|sto)\b/g, (word) => saints[word] ?? word);

const saints: Record<string, string> = { santa: 'sta', santo: 'sto', sta: 'santa', sto: 'santo' };

/** Lists name places as their register does, and a nationality by its country. */
const otherNames: Record<string, string> = {
  'ncr, city of manila, first district': 'Metro Manila',
  'ncr, second district': 'Metro Manila, Mandaluyong, Marikina, Pasig, Quezon City, San Juan',
  'ncr, third district': 'Metro Manila, Caloocan, Malabon, Navotas, Valenzuela',
  'ncr, fourth district':
    'Metro Manila, Las Piñas, Makati City, Muntinlupa, Parañaque, Pasay, Pateros, Taguig',
  'davao de oro': 'Compostela Valley',
  australia: 'Australian',
  canada: 'Canadian',
  china: 'Chinese',
  germany: 'German',
  india: 'Indian',
  indonesia: 'Indonesian',
  japan: 'Japanese',
  malaysia: 'Malaysian',
  philippines: 'Filipino, Filipina, Pilipinas',
  'south korea': 'Korean',
  taiwan: 'Taiwanese',
  'united arab emirates': 'UAE',
  'united kingdom': 'British, UK',
  'united states': 'American, USA',
  vietnam: 'Vietnamese',
};
