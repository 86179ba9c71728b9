import { ReadOnlyField } from '../../../components/ReadOnlyField';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import { moneyText, pesos } from '../../../money';
import { Total } from '../../payment/Total';
import type { ChosenFlights } from '../allInfo';
import { fareOf } from '../fares';
import type { StepProps } from '../Market';
import { Itinerary } from './Itinerary';
import { withPassengers } from './withPassengers';

/** What the chosen flights cost, before anybody is named. */
export function FlightSummary({ market, allInfo }: StepProps<ChosenFlights>) {
  const { barefare, taxfee, total } = fareOf(allInfo.selected);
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
      <Itinerary market={market} allInfo={allInfo} />
      <ReadOnlyField label="Bare Fare Fee" value={`P ${moneyText(barefare)}`} />
    </SheetScreen>
  );
}
