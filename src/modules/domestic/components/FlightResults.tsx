import { carrierLogo } from '../../../components/flight/carrierLogo';
import { FlightFacts } from '../../../components/flight/FlightFacts';
import { FlightWay } from '../../../components/flight/FlightWay';
import { isRoundTrip, type FlightSearch } from '../../../flows/flights/allInfo';
import type { FlightOption } from '../../../flows/flights/records';
import { FlightList } from '../../../flows/flights/results/FlightList';
import { moneyText } from '../../../money';
import { withParams } from '../../../navigation/withParams';
import { canReturn } from '../canReturn';
import { navigate, type DomesticRoutes } from '../routes';

export const FlightResults = withParams(WaysThere, 'allInfo', 'result');
export const FlightReturn = withParams(WaysBack, 'allInfo', 'result');

/** The flights there. For a round trip, those back are chosen next. */
function WaysThere({ allInfo, result }: DomesticRoutes['FlightResults']) {
  const go = (chosen: FlightOption) => {
    const withFlight = { ...allInfo, selected: [chosen] as const };
    if (isRoundTrip(allInfo.param)) navigate('FlightReturn', { allInfo: withFlight, result });
    else navigate('FlightSummary', { allInfo: withFlight });
  };

  const provider = result.onward[0]?.Pricing.provider;
  return <Flights param={allInfo.param} options={result.onward} provider={provider} onGo={go} />;
}

/** The flights back that leave late enough. */
function WaysBack({ allInfo, result }: DomesticRoutes['FlightReturn']) {
  const [onward] = allInfo.selected;
  const landing = onward.ways[0][0].ArrivalTimeStamp;
  return (
    <Flights
      param={allInfo.param}
      options={result.return.filter(({ ways: [[leg]] }) => canReturn(landing, leg.DepartureTimeStamp))}
      provider={result.return[0]?.Pricing.provider}
      isReturn
      emptyText={result.return.length > 0 ? tooSoon : undefined}
      onGo={(chosen) => navigate('FlightSummary', { allInfo: { ...allInfo, selected: [onward, chosen] } })}
    />
  );
}

const tooSoon = 'All flights back leave too soon after you land. Please choose an earlier flight there.';

interface FlightsProps {
  param: FlightSearch;
  options: readonly FlightOption[];
  provider?: string;
  isReturn?: boolean;
  emptyText?: string;
  onGo: (chosen: FlightOption) => void;
}

function Flights({ provider = '', isReturn, emptyText = 'No flight found!', ...list }: FlightsProps) {
  return (
    <FlightList
      {...list}
      note={`Provider: ${provider.toUpperCase()}`}
      emptyText={emptyText}
      buttonLabel="Book Flight"
    >
      {({ ways: [way], Pricing }) => (
        <>
          <FlightWay legs={way} logo={carrierLogo(way[0].Carrier)} isReturn={isReturn} hasDates />
          <FlightFacts leg={way[0]} price={moneyText(Pricing.TotalFee)} />
        </>
      )}
    </FlightList>
  );
}
