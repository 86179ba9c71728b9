import { View } from 'react-native';

import { ReadOnlyField } from '../../../components/ReadOnlyField';
import { SectionHeading } from '../../../components/SectionHeading';
import { useArrival } from '../../../forms/sight';
import { moneyText } from '../../../money';

interface CostsProps {
  barefare: number;
  baggage: number;
}

/** What a booking costs beside its fees. The page's foot comes with it, and would lie over it and the password beneath. */
export function Costs({ barefare, baggage }: CostsProps) {
  // With its end, the password comes into sight, and as much above as there is room for.
  const end = useArrival(true);
  return (
    <>
      <SectionHeading title="Transaction Summary" />
      <ReadOnlyField label="Barefare" value={`P ${moneyText(barefare)}`} />
      <ReadOnlyField label="Total Baggage Price" value={`P ${moneyText(baggage)}`} />
      <View ref={end} />
    </>
  );
}
