import { useState } from 'react';

import { ImgResource } from '../src/components/ImgResource';
import { TabStrip, type Tab } from '../src/components/TabStrip';
import { Specimen, SpecimenPage } from './Specimen';

const strips: Record<string, Tab[]> = {
  'two tabs': [{ title: 'Choose ID' }, { title: 'Upload ID' }],
  'three tabs': [{ title: 'Sending' }, { title: 'Pending' }, { title: 'Completed' }],
  'more than fit': ['Smart', 'Globe', 'TNT', 'Touch Mobile', 'Cherry', 'Cignal'].map((title) => ({ title })),
  counted: [
    { title: 'All', count: 214 },
    { title: 'Electric', count: 18 },
    { title: 'Water', count: 31 },
    { title: 'Government', count: 6 },
  ],
  'with pictures': [
    { title: 'Mobile', picture: ImgResource.get('mobile') },
    { title: 'Bills', picture: ImgResource.get('bills') },
  ],
};

const steps: Tab[] = [{ title: 'Policy Option' }, { title: 'Assured Details' }];

const views: Tab[] = [
  { title: 'Tree', picture: ImgResource.get('family_tree') },
  { title: 'List', picture: ImgResource.get('tree_list') },
];

export function TabsPage() {
  return (
    <SpecimenPage>
      {Object.entries(strips).map(([title, tabs]) => (
        <Specimen key={title} title={title}>
          <Strip tabs={tabs} />
        </Specimen>
      ))}
      <Specimen title="pictures only">
        <Strip tabs={views} hasPicturesOnly />
      </Specimen>
      <Specimen title="a step, without taps">
        <TabStrip tabs={steps} active={steps[1]} />
      </Specimen>
    </SpecimenPage>
  );
}

function Strip({ tabs, hasPicturesOnly }: { tabs: Tab[]; hasPicturesOnly?: boolean }) {
  const [active, setActive] = useState(tabs[0]);
  return <TabStrip tabs={tabs} active={active} onChange={setActive} hasPicturesOnly={hasPicturesOnly} />;
}
