import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { IconButton } from '../../../../components/IconButton';
import { InputDropdown } from '../../../../components/inputs/InputDropdown';
import { useForm } from '../../../../forms/useForm';
import { textScale } from '../../../../platform/textScale';
import { required } from '../../../../validators';
import type { Search } from '../../requests/reports';
import { DayField } from './DayField';

interface ReportSearchProps {
  /** The member says whose sales count. */
  asksForSales: boolean;
  isBusy: boolean;
  onSearch: (search: Search) => void;
  /** Forgets the report: it is for other days. */
  onChange: () => void;
}

/** Says for which days a report is. */
export function ReportSearch({ asksForSales, isBusy, onSearch, onChange }: ReportSearchProps) {
  const { values, field, passes } = useForm(blank);
  const { startdate, enddate, type } = values;
  const change = useEffectEvent(onChange);
  useEffect(() => {
    change();
  }, [startdate, enddate, type]);

  function search() {
    const isComplete = passes({
      startdate: required(startdate),
      enddate: required(enddate),
      type: asksForSales && required(type),
    });
    if (isComplete) onSearch({ startdate, enddate, type: asksForSales ? types[type] : undefined });
  }

  return (
    <>
      <View style={styles.days}>
        <DayField {...field('startdate')} label="Start Date" style={styles.day} />
        <DayField {...field('enddate')} label="End Date" style={styles.day} />
      </View>
      <View style={styles.last}>
        {asksForSales && (
          <InputDropdown
            {...field('type')}
            label="Type"
            isLabelHidden
            placeholder="Please Type"
            options={['Personal', 'Group']}
            style={styles.type}
          />
        )}
        <IconButton
          label="Search"
          logo="search"
          isLoad={isBusy}
          color={Colors.white}
          style={styles.button}
          onPress={search}
        />
      </View>
    </>
  );
}

const types = { Personal: 1, Group: 2, '': undefined } as const;

const blank: { startdate: Date | undefined; enddate: Date | undefined; type: keyof typeof types } = {
  startdate: undefined,
  enddate: undefined,
  type: '',
};

const styles = StyleSheet.create({
  days: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  // Where two days don't fit side by side, one stands below the other.
  day: { flexGrow: 1, flexBasis: 180 * textScale },
  last: { flexDirection: 'row', alignItems: 'flex-start', gap: 10, marginTop: 10 },
  type: { flex: 1, marginTop: 0 },
  button: { flex: 1, height: 50 },
});
