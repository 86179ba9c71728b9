import { StyleSheet, View } from 'react-native';

import { SectionHeading } from '../../components/SectionHeading';
import { sentenceCase } from '../../sentenceCase';
import { ServiceGrid, type Service, type ServiceGridProps } from './ServiceGrid';

interface ServiceSectionsProps<Name extends string> extends ServiceGridProps<Name> {
  services: readonly (Service<Name> & { category: string })[];
}

/** A menu with its services under their categories. One whose services are all left out stays, empty. */
export function ServiceSections<Name extends string>({ services, ...grid }: ServiceSectionsProps<Name>) {
  const categories = [...new Set(services.map(({ category }) => category))];
  return categories.map((category, place) => (
    <View key={category} style={place === 0 && styles.first}>
      <SectionHeading title={sentenceCase(category)} />
      <ServiceGrid {...grid} services={services.filter((service) => service.category === category)} />
    </View>
  ));
}

// As high as any other heading that comes first.
const styles = StyleSheet.create({ first: { marginTop: -12 } });
