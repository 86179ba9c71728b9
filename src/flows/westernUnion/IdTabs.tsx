import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TabStrip } from '../../components/TabStrip';
import type { RemittanceClient } from '../clients/RemittanceClient';

interface IdTabsProps {
  sender: RemittanceClient;
  /** Both pages are screens, with this heading and these tabs. */
  choice: (heading: string, tabs: ReactNode) => ReactNode;
  upload: (heading: string, tabs: ReactNode) => ReactNode;
}

/** Takes a document of the sender's that the server knows, or registers a new one. */
export function IdTabs({ sender, choice, upload }: IdTabsProps) {
  const [active, setActive] = useState(tabs[0]);
  const [visits, setVisits] = useState(0);

  function change(tab: (typeof tabs)[number]) {
    setActive(tab);
    // What was begun for a new document is gone once the member turns to the known ones.
    if (tab === tabs[0]) setVisits(visits + 1);
  }

  const heading = `Western ${sender.fullname} ID`;
  const strip = <TabStrip tabs={tabs} active={active} onChange={change} />;
  const [chosen, uploaded] = tabs.map((tab) => (tab === active ? styles.shown : styles.hidden));
  return (
    <>
      <View style={chosen}>{choice(heading, strip)}</View>
      <View key={visits} style={uploaded}>
        {upload(heading, strip)}
      </View>
    </>
  );
}

const tabs = [{ title: 'Choose ID' }, { title: 'Upload ID' }];

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } });
