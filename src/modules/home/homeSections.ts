import { Category, DefaultService, type ServiceEntry, type ServiceSection } from './catalogue';

/** What Home shows: the money services, then the network's own. The drawer's labels name the sections. */
export const HomeSections: ServiceSection[] = [
  {
    title: 'VelmoraPay',
    data: [
      [
        ...entriesOf('Send Money', 'Cash In', 'Buy Load', 'Remittance', 'Bills', 'Insurance'),
        { name: 'All Services', category: 'VelmoraPay', icon: 'allservice' },
      ],
    ],
  },
  ...DefaultService.map(({ title, data: [rows] }): ServiceSection => {
    return { title, data: [[...rows, ...entriesOf('Velmora Shop')]] };
  }),
];

function entriesOf(...names: string[]): ServiceEntry[] {
  return names.flatMap((name) => Category.filter((entry) => entry.name === name));
}
