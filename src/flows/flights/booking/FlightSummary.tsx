import { ReadOnlyField } from '../../../components/ReadOnlyField';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import { moneyText, pesos } from '../../../money';
import { useParams } from '../../../navigation/useParams';
import { Total } from '../../payment/Total';
import type { ChosenFlights } from '../allInfo';
import { fareOf } from '../fares';
import type { Market } from '../Market';
import { Itinerary } from './Itinerary';
import { withPassengers } from './withPassengers';

/** What the chosen flights cost, before anybody is named. */
export function FlightSummary({ market }: { market: Market }) {
  const { allInfo } = useParams<{ allInfo: ChosenFlights }>();
  if (!allInfo) return null;
  const { param, selected } = allInfo;
  const { barefare, taxfee, total } = fareOf(selected);
  return (
    <SheetScreen
      heading="Flight Summary"
      foot={
        <>
          <Total fees={[['Transaction Fee', pesos(taxfee)]]} total={pesos(total)} />
          <StepButtons
            label="Proceed"
            onNext={() =>
              withPassengers(market, allInfo, () => market.navigate('PassengerDetails', { allInfo }))
            }
          />
        </>
      }
    >
      <Itinerary market={market} selected={selected} />
      <ReadOnlyField label="Passenger" value={String(param.totalPassenger)} />
      <ReadOnlyField label="Cabin Class" value={param.selectedCabin} />
      <ReadOnlyField label="Bare Fare Fee" value={`P ${moneyText(barefare)}`} />
    </SheetScreen>
  );
}
