import { Fragment } from 'react';
import { Image, StyleSheet } from 'react-native';

import { DetailRow } from '../../../components/DetailRow';
import { DialogButton } from '../../../components/dialogs/DialogButton';
import { DialogButtons } from '../../../components/dialogs/DialogButtons';
import { DialogCard } from '../../../components/dialogs/DialogCard';
import { SectionHeading } from '../../../components/SectionHeading';
import { AirlineLogos } from '../../../flows/flights/AirlineLogos';
import type { FlightSearch } from '../../../flows/flights/allInfo';
import { fareOf } from '../../../flows/flights/fares';
import type { FlightLeg, FlightOption } from '../../../flows/flights/records';
import { moneyText } from '../../../money';

interface FlightConfirmationProps {
  option?: FlightOption;
  param: FlightSearch;
  isBusy: boolean;
  onClose: () => void;
  onProceed: (option: FlightOption) => void;
}

/** The chosen flights and their fare, before the provider is asked for the final price. */
export function FlightConfirmation({ option, param, isBusy, onClose, onProceed }: FlightConfirmationProps) {
  if (!option) return null;
  const { provider, BaseFareFee, TotalFee } = option.Pricing;
  return (
    <DialogCard
      visible
      title="Flight Details"
      onBack={onClose}
      foot={
        <DialogButtons>
          <DialogButton label="Cancel" onPress={onClose} />
          <DialogButton label="Proceed" isLoad={isBusy} onPress={() => onProceed(option)} />
        </DialogButtons>
      }
    >
      {option.ways.map((way, index) => {
        const direction = index ? 'Return' : 'Onward';
        return (
          <Fragment key={index}>
            <Flight title={`${direction} Flight`} leg={way[0]} />
            {way.length === 2 && way[1] && <Flight title={`${direction} Connecting Flight`} leg={way[1]} />}
          </Fragment>
        );
      })}
      <SectionHeading title="Payment Details" />
      <DetailRow label="Total Passenger:" value={String(param.totalPassenger)} />
      <DetailRow label="Provider:" value={provider} />
      <DetailRow label="Base Fare:" value={`P${moneyText(BaseFareFee)}`} />
      <DetailRow label="Taxes & Fees:" value={`P${moneyText(fareOf([option]).taxfee)}`} />
      <DetailRow label="Total Amount:" value={`P${moneyText(TotalFee)}`} />
    </DialogCard>
  );
}

function Flight({ title, leg }: { title: string; leg: FlightLeg }) {
  return (
    <>
      <SectionHeading title={title} />
      <DetailRow label="Carrier:">
        <Image source={AirlineLogos.get(leg.CarrierID)} style={styles.logo} resizeMode="contain" />
      </DetailRow>
      <DetailRow label="Flight No:" value={`${leg.CarrierID}-${leg.FlightNumber}`} />
      <DetailRow label="Source:" value={leg.Source} />
      <DetailRow label="Destination:" value={leg.Destination} />
      <DetailRow label="Class:" value={leg.Class} />
    </>
  );
}

const styles = StyleSheet.create({
  logo: { width: 50, height: 20 },
});
