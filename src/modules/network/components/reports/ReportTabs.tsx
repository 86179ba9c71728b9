import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Sheet } from '../../../../components/Sheet';
import { TabStrip } from '../../../../components/TabStrip';
import { useParams } from '../../../../navigation/useParams';
import type { Report } from '../../reports/Report';
import type { ReportRow } from '../../requests/reports';
import type { Tabbed } from '../../routes';
import { ReportPage } from './ReportPage';

/** One of several reports at a time, first the one whose tile was pressed. */
export function ReportTabs({ reports }: { reports: readonly Report[] }) {
  const { type = 0 } = useParams<Tabbed>();
  const [active, setActive] = useState(reports[type]);
  const [marked, setMarked] = useState<Partial<Record<string, ReportRow>>>({});
  return (
    <Sheet>
      <View style={styles.tabs}>
        <TabStrip tabs={reports} active={active} onChange={setActive} />
      </View>
      {active && (
        <ReportPage
          key={active.title}
          report={active}
          marked={marked[active.title]}
          onMark={(row) => setMarked({ ...marked, [active.title]: row })}
        />
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({ tabs: { paddingTop: 20, paddingHorizontal: 20 } });
