import { StyleSheet, View } from 'react-native';

import { ChoiceList } from '../../../../components/ChoiceList';
import { SheetList } from '../../../../components/SheetList';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import type { Report } from '../../reports/Report';
import type { ReportRow } from '../../requests/reports';
import { CountLine } from './CountLine';
import { ReportSearch } from './ReportSearch';
import { useReport } from './useReport';

interface ReportPageProps {
  report: Report;
  marked?: ReportRow;
  onMark: (row: ReportRow) => void;
}

/** A report under its tab. It is asked for anew each time it opens. */
export function ReportPage({ report, marked, onMark }: ReportPageProps) {
  const { title, request, search, hasCount = Boolean(search), card, hasMark, foot } = report;
  const { ask, forget, isBusy, count, list } = useReport(request, report.emptyText);
  useOnOpen(() => {
    if (!search) ask();
  });
  return (
    <>
      <View style={styles.head}>
        {search && (
          <ReportSearch
            asksForSales={search === 'daysAndSales'}
            isBusy={isBusy}
            onSearch={ask}
            onChange={forget}
          />
        )}
        {hasCount && count !== undefined && <CountLine count={count} />}
      </View>
      {hasMark ? (
        <ChoiceList
          {...list}
          label={title}
          rows={list.data}
          idOf={({ id, regcode }) => id ?? regcode}
          chosen={marked}
          onChoose={onMark}
        >
          {card}
        </ChoiceList>
      ) : (
        <SheetList {...list} renderItem={({ item }) => <>{card(item)}</>} ListFooterComponent={<>{foot}</>} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ head: { paddingHorizontal: 20 } });
