import type { AllInfo, WithPassengers } from '../allInfo';
import type { StepProps } from '../Market';
import type { Baggage, FlightPassenger } from '../passengers';
import { ReviewScreen, type Row } from './ReviewScreen';

// The agent reads what was entered right after it, and once more before it is paid.

export function ReviewPassengerDetails({ market, allInfo }: StepProps<WithPassengers>) {
  const { provider } = allInfo.selected[0].Pricing;
  return (
    <ReviewScreen
      heading="Review Passenger Details"
      records={passengerRecords(allInfo, (passenger) => [
        ...(provider === 'scoot' ? [['Gender', passenger.gender] as const] : []),
        ...(market.needsPassport(provider) ? documentRows(passenger) : []),
      ])}
      next={{
        label: 'Proceed',
        open: () => market.navigate('OtherPassengerDetails', { allInfo }),
        editLabel: 'Edit Passenger Details',
      }}
    />
  );
}

export function ReviewContactDetails({ market, allInfo }: StepProps<AllInfo>) {
  return (
    <ReviewScreen
      heading="Input Passenger Details"
      records={contactRecords(allInfo)}
      next={{
        label: 'Proceed to Summary & Payment',
        open: () => market.navigate('FlightPayment', { allInfo }),
        editLabel: 'Edit Contact/Delivery Details',
      }}
    />
  );
}

export function FinalPassengerDetails({ allInfo }: StepProps<AllInfo>) {
  return <ReviewScreen heading="Passenger Details" records={passengerRecords(allInfo)} />;
}

export function FinalContactDetails({ allInfo }: StepProps<AllInfo>) {
  return <ReviewScreen heading="Contact & Delivery Details" records={contactRecords(allInfo)} />;
}

function passengerRecords(
  { param, passengerDetails }: WithPassengers,
  documents: (passenger: FlightPassenger) => readonly Row[] = () => [],
) {
  return passengerDetails.map((passenger) => ({
    title: passenger.pass,
    rows: [
      ['Title', passenger.title],
      ['First Name', passenger.firstname],
      ['Middle Name', passenger.middlename],
      ['Last Name', passenger.lastname],
      ['Birthdate', passenger.date],
      ...documents(passenger),
      ...baggageRow('Onward Baggage', passenger.baggageOnward),
      ...baggageRow('Return Baggage', passenger.baggageReturn),
      ...(param.senior ? [['Senior ID', passenger.seniorNo] as const] : []),
    ] satisfies Row[],
  }));
}

const baggageRow = (label: string, baggage?: Baggage): Row[] => (baggage ? [[label, baggage.name]] : []);

const documentRows = (passenger: FlightPassenger): Row[] => [
  ['Passport Number', passenger.passportNo],
  ['Passport Expiration Date', passenger.passportExp],
  ['Visa Number', passenger.visaNo],
  ['Visa Expiration Date', passenger.visaExp],
  ['Please Visa Issuing Country', passenger.countryVisa?.name],
];

const contactRecords = ({ OtherInfo }: AllInfo) => [
  {
    rows: [
      ['Mobile Number', OtherInfo.mobileno],
      ['Email Address', OtherInfo.emailaddress],
      ['Street', OtherInfo.street],
      ['City', OtherInfo.city],
      ['Zipcode', OtherInfo.zipcode],
    ] satisfies Row[],
  },
];
