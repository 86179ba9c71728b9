import { AirlineLogos } from '../../flows/flights/AirlineLogos';
import { needsPassport } from '../../flows/flights/bookingStrings';
import { flightScreens } from '../../flows/flights/flightScreens';
import { infant } from '../../flows/flights/passengers';
import { statusLook } from '../../flows/flights/tickets/statusLook';
import { required } from '../../validators';
import { AirportChoice } from './components/AirportChoice';
import { FlightResults } from './components/FlightResults';
import { Stops } from './components/Stops';
import { useActions } from './requests';
import { navigate, to } from './routes';

/** Flights abroad: airports by country and city, one price for the whole trip, and passengers with passports. */
export const screens = {
  FlightResults,
  ...flightScreens({
    hub: to('International'),
    search: to('BookFlight'),
    navigate,
    useActions() {
      const actions = useActions();
      return {
        ...actions,
        FetchTickets: actions.FetchIssueTicket,
        FetchMarkup: actions.FetchInternationalMarkup,
        UpdateMarkup: actions.UpdateInternationalMarkup,
      };
    },

    tripTypes: [
      { title: 'One-way', id: '1' },
      { title: 'Round-trip', id: '2' },
    ],
    hasSession: false,
    rebookingFee: '150Php',
    airlines: 'intl',
    Places: AirportChoice,
    placeRules: (values) => ({
      originCountry: required(values.originCountry),
      originCity: required(values.originCity),
      origin: required(values.origin),
      destinationCountry: required(values.destinationCountry),
      destinationCity: required(values.destinationCity),
      destination: required(values.destination),
    }),
    hasSeniors: false,
    nothingFound: 'No flight available!',

    logoOf: ({ CarrierID }) => AirlineLogos.get(CarrierID),
    WayDetails: Stops,
    needsPassport,
    bringsBaggage: (kind) => kind !== infant,

    tickets: {
      receipt: 'ticketing_international_receipt',
      lookOf: statusLook,
      timeRows: ({ departure }) => [['Date', departure]],
    },
    markup: { limit: 'International Flight is P1,000.00', hasLabelAbove: true },
  }),
};
