import { useState, type ReactNode } from 'react';

import { TabPage } from '../../components/TabPage';
import { TabStrip } from '../../components/TabStrip';
import { useKept } from '../../forms/useKept';
import { clientName, type RemittanceClient } from '../clients/RemittanceClient';

interface IdTabsProps {
  sender: RemittanceClient;
  /** Both pages are screens, with this heading and these tabs. */
  choice: (heading: string, tabs: ReactNode) => ReactNode;
  upload: (heading: string, tabs: ReactNode, toChoice: () => void) => ReactNode;
}

/** Takes a document of the sender's that the server knows, or registers a new one. */
export function IdTabs({ sender, choice, upload }: IdTabsProps) {
  const [active, setActive] = useKept('tab', 0);
  const [visits, setVisits] = useState(0);

  function change(tab: (typeof tabs)[number]) {
    setActive(tabs.indexOf(tab));
    // What was begun for a new document is gone once the member turns to the known ones.
    if (tab === tabs[0]) setVisits(visits + 1);
  }

  const heading = `Western ${clientName(sender)} ID`;
  const strip = <TabStrip isUnderHeading tabs={tabs} active={tabs[active]} onChange={change} />;
  return (
    <>
      <TabPage isShown={active === 0}>{choice(heading, strip)}</TabPage>
      <TabPage key={visits} isShown={active !== 0}>
        {upload(heading, strip, () => change(tabs[0]))}
      </TabPage>
    </>
  );
}

const tabs = [{ title: 'Choose ID' }, { title: 'Upload ID' }] as const;
