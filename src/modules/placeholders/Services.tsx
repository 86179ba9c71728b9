import type { ImageSourcePropType } from 'react-native';

import { ServiceGrid } from '../../flows/services/ServiceGrid';
import { SheetScreen } from '../../components/SheetScreen';

interface ServicesProps<Label extends string> {
  labels: Label[];
  icon: (label: Label) => ImageSourcePropType | undefined;
}

export function Services<Label extends string>({ labels, icon }: ServicesProps<Label>) {
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid services={labels.map((name) => ({ name }))} icon={icon} />
    </SheetScreen>
  );
}
