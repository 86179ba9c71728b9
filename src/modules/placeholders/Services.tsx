import type { ImageSourcePropType } from 'react-native';

import { ServiceGrid } from '../../flows/services/ServiceGrid';
import { SheetScreen } from '../../components/SheetScreen';

interface ServicesProps {
  labels: string[];
  icon: (label: string) => ImageSourcePropType | undefined;
}

export function Services({ labels, icon }: ServicesProps) {
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid services={labels.map((name) => ({ name }))} icon={icon} />
    </SheetScreen>
  );
}
