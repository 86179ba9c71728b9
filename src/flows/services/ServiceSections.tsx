import { View } from 'react-native';

import { SectionHeading } from '../../components/SectionHeading';
import { sentenceCase } from '../../sentenceCase';
import { ServiceGrid, type Service, type ServiceGridProps } from './ServiceGrid';

interface ServiceSectionsProps extends ServiceGridProps {
  services: readonly (Service & { category: string })[];
}

/** A menu with its services under their categories. One whose services are all left out stays, empty. */
export function ServiceSections({ services, ...grid }: ServiceSectionsProps) {
  const categories = [...new Set(services.map(({ category }) => category))];
  return categories.map((category) => (
    <View key={category}>
      <SectionHeading title={sentenceCase(category)} />
      <ServiceGrid {...grid} services={services.filter((service) => service.category === category)} />
    </View>
  ));
}
