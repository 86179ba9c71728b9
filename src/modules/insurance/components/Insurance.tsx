import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Badge } from '../../../components/Badge';
import { Colors } from '../../../components/Colors';
import { Regular } from '../../../components/letters';
import { SheetScreen } from '../../../components/SheetScreen';
import { useRefilledList } from '../../../components/useRefilledList';
import { Insurance as services } from '../../../flows/services/catalogue';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { to } from '../routes';
import { CategoryItem, type Category } from './CategoryItem';

/** Leads to the insurers, by what they insure. */
export default function Insurance() {
  const [chosen, setChosen] = useState<keyof typeof categories>();
  const insurers = useRefilledList<Category>(chosen && categories[chosen]);
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid
        services={services}
        columns={3}
        refused="leftOut"
        chosen={chosen ?? ''}
        onChoose={setChosen}
      />
      {chosen && (
        <View style={styles.panel}>
          <View style={styles.edge}>
            <Badge text="Choose Category" />
          </View>
          <View style={styles.list}>
            {insurers?.map((insurer) => (
              <CategoryItem key={insurer.name} {...insurer} />
            ))}
          </View>
          <Text style={styles.more}>More options here very soon!</Text>
        </View>
      )}
    </SheetScreen>
  );
}

const accident = { title: 'Personal Accident' };

const categories: Record<(typeof services)[number]['name'], readonly Category[]> = {
  'Personal Accident': [
    { name: 'FPG', icon: 'personal', route: to('FPGPAI', accident) },
    { name: 'Malayan', icon: 'personal', route: to('Malayan', accident) },
  ],
  'Prepaid Health': [
    { name: 'MaxiCare', icon: 'prepaid', route: to('MaxiCare', { title: 'Prepaid Health' }) },
  ],
};

const styles = StyleSheet.create({
  panel: {
    marginTop: 32,
    paddingHorizontal: 16,
    paddingBottom: 20,
    borderWidth: 1,
    borderColor: Colors.border2,
    borderRadius: 20,
  },
  edge: { marginTop: -14 },
  // Two insurers high, so that the panel stays as it is while its list is filled.
  list: { minHeight: 128 },
  more: { marginTop: 16, ...Regular.note, textAlign: 'center', color: Colors.text13 },
});
