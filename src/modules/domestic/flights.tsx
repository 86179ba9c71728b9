import { carrierLogo } from '../../components/flight/carrierLogo';
import { FlightFacts } from '../../components/flight/FlightFacts';
import { flightScreens } from '../../flows/flights/flightScreens';
import { statusLook, waiting } from '../../flows/flights/tickets/statusLook';
import { required } from '../../validators';
import { AirportPair } from './components/AirportPair';
import { FlightResults, FlightReturn } from './components/FlightResults';
import { useActions } from './requests';
import { navigate, to } from './routes';

/** Flights at home: an airport on each side, a price for each flight, and fares for seniors. */
export const screens = {
  FlightResults,
  FlightReturn,
  ...flightScreens({
    hub: to('Domestic'),
    search: to('SearchFlight'),
    navigate,
    useActions() {
      const actions = useActions();
      return {
        ...actions,
        FetchTickets: actions.FetcIssueTicket,
        FetchMarkup: actions.FetchDomesticMarkup,
        UpdateMarkup: actions.UpdateDomesticMarkup,
      };
    },

    tripTypes: [
      { title: 'One-way', id: '1' },
      { title: 'Round-trip', id: '2' },
      { title: 'Multi-City', id: '3' },
    ],
    hasSession: true,
    rebookingFee: '75Php',
    airlines: 'domestic',
    Places: AirportPair,
    placeRules: ({ origin, destination }) => ({
      origin: required(origin),
      destination: [
        origin?.code === destination?.code && 'Please select other destination',
        required(destination),
      ],
    }),
    hasSeniors: true,
    nothingFound: 'No flight found!',

    logoOf: ({ Carrier }) => carrierLogo(Carrier),
    WayDetails: ({ way: [leg], option }) => <FlightFacts leg={leg} price={String(option.Pricing.TotalFee)} />,
    needsPassport: () => false,
    bringsBaggage: () => true,

    tickets: {
      receipt: 'ticketing_domestic_receipt',
      lookOf: (status) => {
        if (status === 'Charged') return { ...waiting, text: 'Check Status' };
        return status ? statusLook(status) : undefined;
      },
      timeRows: ({ departure, arrival }) => [
        ['Departure Date', departure],
        ['Arrival Date', arrival],
      ],
    },
    markup: { limit: 'Domestic Flight is P500.00' },
  }),
};
