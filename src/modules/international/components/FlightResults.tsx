import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { FlightWay } from '../../../components/flight/FlightWay';
import { Bold } from '../../../components/letters';
import { Picture } from '../../../components/Picture';
import { AirlineLogos } from '../../../flows/flights/AirlineLogos';
import { isRoundTrip } from '../../../flows/flights/allInfo';
import type { FlightOption } from '../../../flows/flights/records';
import { FlightList } from '../../../flows/flights/results/FlightList';
import { useLostFlight } from '../../../flows/flights/useLostFlight';
import { useQuote } from '../../../flows/payment/useQuote';
import { moneyText } from '../../../money';
import { withParams } from '../../../navigation/withParams';
import { useActions } from '../requests';
import { navigate, to, type InternationalRoutes } from '../routes';
import { FlightConfirmation } from './FlightConfirmation';
import { RouteDetails } from './RouteDetails';
import { Stops } from './Stops';

export const FlightResults = withParams(Results, 'allInfo', 'result');

/** The trips that were found. One is looked at closely, and priced by its provider, before its summary opens. */
function Results({ allInfo, result }: InternationalRoutes['FlightResults']) {
  const [routed, setRouted] = useState<FlightOption>();
  const [viewed, setViewed] = useState<FlightOption>();
  const [asked, setAsked] = useState<FlightOption>();
  const pricing = useQuote(
    useActions().ChooseFlight,
    ({ data: price }) => {
      setViewed(undefined);
      if (asked) navigate('FlightSummary', { allInfo: { ...allInfo, selected: [asked], price } });
    },
    { onFailure: useLostFlight(to('BookFlight')) },
  );

  const proceed = (option: FlightOption) => {
    setAsked(option);
    pricing.ask({ ...allInfo, selected: [option] });
  };

  return (
    <>
      <FlightList
        param={allInfo.param}
        // Nobody who wants to come back is sold the way there alone.
        options={result.onward.filter(({ ways }) => ways.length > 1 || !isRoundTrip(allInfo.param))}
        heading="Onward Flight"
        emptyText="No flight available!"
        buttonLabel="View Flight"
        onGo={setViewed}
      >
        {(option) => (
          <>
            {option.ways.map((way, index) => (
              <View key={index} style={styles.way}>
                <FlightWay legs={way} logo={AirlineLogos.get(way[0].CarrierID)} isReturn={index > 0} />
                <Stops way={way} onShow={() => setRouted(option)} />
              </View>
            ))}
            <View style={styles.price}>
              <Picture name="amount" style={styles.icon} />
              <Text style={styles.amount}>{`P${moneyText(option.Pricing.TotalFee)}`}</Text>
            </View>
          </>
        )}
      </FlightList>
      <RouteDetails option={routed} onClose={() => setRouted(undefined)} />
      <FlightConfirmation
        option={viewed}
        param={allInfo.param}
        isBusy={pricing.isBusy}
        onClose={() => {
          pricing.cancel();
          setViewed(undefined);
        }}
        onProceed={proceed}
      />
    </>
  );
}

const styles = StyleSheet.create({
  way: { gap: 6 },
  price: { ...inRow, justifyContent: 'flex-end', gap: 8 },
  icon: { width: 20, height: 20 },
  amount: { ...Bold.title, color: Colors.colorPrimary },
});
