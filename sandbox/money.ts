import { Refusal } from './Refusal';

/** Reads an amount of pesos into centavos. Sums that were made in binary fractions are refused. */
export function toCentavos(pesos: string): number {
  if (!/^\d{1,9}(\.\d{0,2})?$/.test(pesos)) throw new Refusal('Invalid amount');
  return Math.round(Number(pesos) * 100);
}

export const toPesos = (centavos: number) => centavos / 100;

/** "1500.00" */
export const pesoText = (centavos: number) => toPesos(Math.round(centavos)).toFixed(2);
