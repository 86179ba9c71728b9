import { addMoney } from '../../money';
import type { FlightPassenger } from './passengers';
import type { FlightOption } from './records';

/** What the chosen flights cost: their base fares, all that is added to them, and both together. */
export function fareOf(selected: readonly FlightOption[]) {
  const pricings = selected.map(({ Pricing }) => Pricing);
  const barefare = addMoney(...pricings.map(({ BaseFareFee }) => BaseFareFee));
  const taxfee = addMoney(
    ...pricings.flatMap(({ SystemFee, TaxFee, MarkupFee }) => [SystemFee, TaxFee, MarkupFee]),
  );
  return { barefare, taxfee, total: addMoney(barefare, taxfee) };
}

/** The passengers' checked baggage, as far as it is booked. */
export const baggagePrice = (passengers: readonly FlightPassenger[]) =>
  addMoney(
    ...passengers.flatMap(({ baggageOnward, baggageReturn }) => [baggageOnward?.price, baggageReturn?.price]),
  );
