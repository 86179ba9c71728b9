import zips from './zips.json';

/** By their code: the one area that it serves, or several. Keys that begin with a 0 come last. */
const areas: Record<string, string | string[] | undefined> = zips;

export const zipCodes = {
  find: (code: string) => areas[code] ?? null,

  /** Guesses a town's code: that of the first area whose name stands in the town's. */
  reverse(town: string) {
    const name = town.toLowerCase();
    const serves = (area: string | string[] = []) =>
      typeof area === 'string' ? name.includes(area.toLowerCase()) : area.includes(town);
    return Object.keys(areas).find((code) => town && serves(areas[code])) ?? null;
  },
};
