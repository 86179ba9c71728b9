import { View } from 'react-native';

import { BuyLoadIcon } from '../../../components/icons';
import { SectionHeading } from '../../../components/SectionHeading';
import { SheetScreen } from '../../../components/SheetScreen';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import type { Route } from '../../../navigation/routes';
import { Buyload as services } from '../../home/catalogue';

/** The menu of the airtime that the member may sell. */
export default function Buyloads() {
  return (
    <SheetScreen>
      {['Local', 'International'].map((section) => (
        <View key={section}>
          <SectionHeading title={section} />
          <ServiceGrid
            services={services.filter(({ category }) => category === section)}
            icon={BuyLoadIcon}
            routes={routes}
            refused="leftOut"
          />
        </View>
      ))}
    </SheetScreen>
  );
}

const routes: Record<string, Route> = {
  'Regular Load': ['Regular'],
  Special: ['Special'],
  Prepaid: ['Prepaid'],
  Etisalat: ['Etisalat'],
  UAE: ['UAE'],
  QATAR: ['QATAR'],
  SGD: ['SGD'],
  HKD: ['HKD'],
  'International/UAE': ['Ding'],
};
