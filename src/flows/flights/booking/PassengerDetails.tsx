import { useRef } from 'react';

import { showDate } from '../../../components/datepicker/dates';
import { photoPasses } from '../../../components/inputs/photoPasses';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import { useForms } from '../../../forms/useForms';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { useRequest } from '../../../store/useRequest';
import { isRoundTrip, type ChosenFlights } from '../allInfo';
import type { StepProps } from '../Market';
import { passengersOf, senior, type Baggage, type PassengerDetails as Values } from '../passengers';
import type { PricingReply } from '../records';
import { useLostFlight } from '../useLostFlight';
import { passengerRules, stillOffered, type Asked } from './passengerFields';
import { PassengerForm } from './PassengerForm';

/** A form for each passenger. Where the flights have no final price yet, it asks for that as it opens. */
export function PassengerDetails({ market, allInfo }: StepProps<ChosenFlights>) {
  const { param, selected } = allInfo;
  const { provider } = selected[0].Pricing;
  const passengers = passengersOf(param);
  const { forms, resize, passes } = useForms(market.passengers);
  const pricing = useRequest(market.requests.ChooseFlight, {
    onReply: ({ data }) => chooseAgain(data),
    onFailure: useLostFlight(market.search),
  });
  const askPrice = () => pricing.ask(allInfo);

  const before = useRef<readonly Values[]>([]);
  function chooseAgain(price: PricingReply) {
    before.current.forEach((values, index) =>
      market.passengers.list[index]?.set(stillOffered(price, values)),
    );
  }
  useOnOpen(() => {
    before.current = market.passengers.list.map(({ values }) => values);
    resize(passengers.length);
    // Another provider's lists are others.
    for (const form of market.passengers.list) {
      form.empty('baggageOnward', 'baggageReturn', 'countryPassport', 'countryVisa');
    }
    if (allInfo.price) chooseAgain(allInfo.price);
    else askPrice();
  });

  const price = pricing.reply?.data ?? allInfo.price;
  const baggage = (options?: readonly Baggage[]) => ({
    options,
    isLoading: pricing.isBusy,
    reload: askPrice,
    failure: pricing.error?.message,
  });
  const asked: Asked = {
    isRoundTrip: isRoundTrip(param),
    needsPassport: market.needsPassport(provider),
    needsGender: provider === 'scoot',
    countries: price?.country,
    bringsBaggage: market.bringsBaggage,
    onward: baggage(price?.OB),
    back: baggage(price?.RB),
  };

  const seats = passengers.flatMap((passenger, index) => {
    const form = forms[index];
    return form ? { ...passenger, form } : [];
  });

  function submit() {
    const isComplete = passes((values, index) => {
      const seat = seats[index];
      return seat ? passengerRules(seat.kind, asked, values) : {};
    });
    const hasPhotos = seats.every(({ kind, form }) => kind !== senior || photoPasses(form.values.seniorFile));
    if (!isComplete || !hasPhotos) return;
    const passengerDetails = seats.map(({ kind, number, form: { values } }) => ({
      ...values,
      pass: kind.pass + number,
      // Who was taken for a senior may have one.
      seniorNo: kind === senior ? values.seniorNo : '',
      date: showDate(values.date, 'DD/MM/YYYY'),
      passportExp: showDate(values.passportExp, 'YYYY/MM/DD'),
      visaExp: showDate(values.visaExp, 'YYYY/MM/DD'),
    }));
    market.navigate('ReviewPassenger', { allInfo: { ...allInfo, passengerDetails } });
  }

  return (
    <SheetScreen heading="Input Passenger Details" foot={<StepButtons onNext={submit} />}>
      {seats.map((seat, index) => (
        <PassengerForm key={index} {...seat} asked={asked} />
      ))}
    </SheetScreen>
  );
}
