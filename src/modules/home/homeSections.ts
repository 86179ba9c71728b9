import {
  DefaultService,
  entriesOf,
  type ServiceEntry,
  type ServiceSection,
} from '../../flows/services/catalogue';

/** What Home shows: the money services, then the network's own. The drawer's labels name the sections. */
export const HomeSections = [
  section('VelmoraPay', [
    ...entriesOf('Send Money', 'Cash In', 'Buy Load', 'Remittance', 'Bills', 'Insurance'),
    { name: 'All Services', category: 'VelmoraPay', icon: 'allservice' },
  ]),
  ...DefaultService.map(({ title, data: [rows] }) => section(title, [...rows, ...entriesOf('Velmora Shop')])),
];

function section<Name extends string>(
  title: string,
  rows: ServiceEntry<Name>[],
): ServiceSection<ServiceEntry<Name>> {
  return { title, data: [rows] };
}
