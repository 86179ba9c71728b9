import type { ImageSourcePropType } from 'react-native';

import { keepsZero, philippines, type Country } from '../../countries';
import { validators } from '../../validators';

/** What an option sheet offers. The screen gets back the very choice that it passed in. */
export type Choice = string | NamedChoice | Country;

export interface NamedChoice {
  name: string;
  picture?: ImageSourcePropType;
}

export function choiceName(choice: Choice): string {
  if (typeof choice === 'string') return choice;
  return typeof choice.name === 'string' ? choice.name : choice.name.common;
}

export const diallingCode = ({ idd }: Pick<Country, 'idd'>): string => Object.values(idd).join('');

/** Filters the field beside a dialling code, with which a number may have been pasted. */
export function withoutDiallingCode(country: Pick<Country, 'cca2' | 'idd'>) {
  if (country.cca2 === philippines.cca2) return validators.mobileDigits;
  return (text: string) => {
    const number = validators.numberOnly(text.replace(/^00/, '+').replace(diallingCode(country), ''));
    return keepsZero(country) ? number : number.replace(/^0/, '');
  };
}

export const isCountry = (choice: Choice): choice is Country => typeof choice === 'object' && 'idd' in choice;

/** The place of the current choice in a list, or -1. Of several that bear its name, it is itself, else the first. */
export function placeOf<T extends Choice>(choice: T | string | undefined, options: readonly T[]): number {
  if (!choice) return -1;
  const place = options.findIndex((option) => option === choice);
  return place >= 0 ? place : options.findIndex((option) => choiceName(option) === choiceName(choice));
}
