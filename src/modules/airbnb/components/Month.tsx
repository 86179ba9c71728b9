import dayjs, { type Dayjs } from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';

import { centred } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { Regular } from '../../../components/letters';
import { Pressable } from '../../../platform/Pressable';

interface MonthProps {
  /** its first day */
  month: Dayjs;
  start: Dayjs;
  end?: Dayjs;
  onChoose: (day: Dayjs) => void;
}

export function Month({ month, start, end = start, onChoose }: MonthProps) {
  const today = dayjs().startOf('day');
  const days = Array.from({ length: month.daysInMonth() }, (_, index) => month.add(index, 'day'));
  return (
    <View style={styles.month}>
      <Text style={styles.name}>{month.format('MMMM YYYY')}</Text>
      <View style={styles.days}>
        {/* The first day stands under its weekday. */}
        <View style={{ width: `${(month.day() * 100) / 7}%` }} />
        {days.map((day) => {
          const isPast = day.isBefore(today);
          const isEnd = day.isSame(start, 'day') || day.isSame(end, 'day');
          const isWithin = !isEnd && day.isAfter(start) && day.isBefore(end);
          return (
            <Pressable
              key={day.date()}
              role="button"
              aria-label={day.format('MMMM D, YYYY')}
              aria-pressed={isEnd}
              disabled={isPast}
              style={[styles.day, isWithin && styles.within, isEnd && styles.end]}
              onPress={() => onChoose(day)}
            >
              <Text style={[styles.date, isPast && styles.past, isEnd && styles.endDate]}>{day.date()}</Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  month: { paddingBottom: 20 },
  name: {
    paddingVertical: 8,
    fontFamily: 'Poppins-Medium',
    fontSize: 15,
    textAlign: 'center',
    color: Colors.text12,
  },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  day: { width: `${100 / 7}%`, height: 44, ...centred },
  within: { backgroundColor: '#3AB0FF' },
  end: { borderRadius: 22, backgroundColor: '#3330E4' },
  date: { ...Regular.text, color: '#555' },
  past: { color: Colors.text8 },
  endDate: { color: '#eee' },
});
