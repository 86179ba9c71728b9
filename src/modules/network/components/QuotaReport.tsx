import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Colors } from '../../../components/Colors';
import { IconButton } from '../../../components/IconButton';
import { SheetList } from '../../../components/SheetList';
import { SheetScreen } from '../../../components/SheetScreen';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { arrangeQuota } from '../quota';
import { cardOf } from '../reports/Report';
import { CountLine } from './reports/CountLine';
import { DayField } from './reports/DayField';
import { useReport } from './reports/useReport';

/** The member's quota records: all, or those of one day, in either order. */
export default function QuotaReport() {
  const { ask, isBusy, list } = useReport('FetchQuotaReport', 'NO RECORDS FOUND!');
  const [day, setDay] = useState<Date>();
  const [order, setOrder] = useState<'asc' | 'desc'>();
  useOnOpen(() => ask());

  const rows = list.data && arrangeQuota(list.data, { day, isNewestFirst: order === 'desc' });
  return (
    <SheetScreen
      heading="Quota Report"
      list={<SheetList {...list} data={rows} renderItem={({ item }) => <>{card(item)}</>} />}
    >
      <DayField
        label="Search by date"
        value={day}
        onChangeText={setDay}
        hasClear={day}
        onClear={() => setDay(undefined)}
      />
      <IconButton
        label="Sort"
        logo="ic_sort"
        isLoad={isBusy}
        color={Colors.white}
        style={styles.sort}
        onPress={() => setOrder(order === 'asc' ? 'desc' : 'asc')}
      />
      {rows && rows.length > 0 && <CountLine count={rows.length} />}
    </SheetScreen>
  );
}

const card = cardOf(
  ({ trackingno = '' }) => trackingno,
  [
    ['DRCR ', 'drcr'],
    ['Type', 'type'],
    ['Amount', 'amount'],
    ['PV', 'pv'],
    ['Balance Before', 'balance_before'],
    ['Balance After', 'balance_after'],
    ['Created Date', 'createdat'],
    ['Date', 'updatedat'],
  ],
);

const styles = StyleSheet.create({ sort: { height: 48, marginTop: 12 } });
