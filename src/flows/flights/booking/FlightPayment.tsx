import { useState } from 'react';

import { CancelConfirmation } from '../../../components/dialogs/CancelConfirmation';
import { MoreLink } from '../../../components/MoreLink';
import { addMoney, pesos } from '../../../money';
import { NavigationService } from '../../../navigation/NavigationService';
import { useRequest } from '../../../store/useRequest';
import { PaymentMethodBox } from '../../payment/PaymentMethodBox';
import { TransactionSummary } from '../../payment/TransactionSummary';
import type { AllInfo } from '../allInfo';
import { baggagePrice, fareOf } from '../fares';
import type { StepProps } from '../Market';
import { useLostFlight } from '../useLostFlight';
import { Costs } from './Costs';
import { Itinerary } from './Itinerary';

/** The whole booking once more. What it costs, and how it is paid, shows once the wallet is ticked. */
export function FlightPayment({ market, allInfo }: StepProps<AllInfo>) {
  const [isTicked, setIsTicked] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const booking = useRequest(market.requests.ProceedFlight, {
    onFailure: useLostFlight(market.search),
  });
  const { barefare, taxfee, total } = fareOf(allInfo.selected);
  const baggage = baggagePrice(allInfo.passengerDetails);
  return (
    <>
      <TransactionSummary
        heading="Booking Summary & Payment"
        missingPassword={isTicked ? 'This field is required.' : undefined}
        hasEye
        buttonLabel={isTicked ? 'Confirm Payment' : undefined}
        fees={[['Transaction Fee', pesos(taxfee)]]}
        total={pesos(addMoney(total, baggage))}
        request={booking}
        onConfirm={(password) => booking.ask(allInfo, password)}
        onCancel={() => setIsLeaving(true)}
      >
        <Itinerary market={market} allInfo={allInfo} />
        <MoreLink
          label="View Passenger Details"
          onPress={() => market.navigate('FinalPassengerDetails', { allInfo })}
        />
        <MoreLink
          label="View Contact & Delivery Details"
          onPress={() => market.navigate('FinalContactDetails', { allInfo })}
        />
        <PaymentMethodBox tick={{ value: isTicked, onChange: setIsTicked }} />
        {isTicked && <Costs barefare={barefare} baggage={baggage} />}
      </TransactionSummary>
      <CancelConfirmation
        visible={isLeaving}
        message="Are you sure you want to cancel?"
        onClose={() => {
          setIsLeaving(false);
          NavigationService.navigate(...market.hub);
        }}
        onReturn={() => setIsLeaving(false)}
      />
    </>
  );
}
