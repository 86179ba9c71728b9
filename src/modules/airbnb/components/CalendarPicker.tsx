import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';

import { Button } from '../../../components/Button';
import { SheetList } from '../../../components/SheetList';
import { SheetScreen } from '../../../components/SheetScreen';
import { navigate } from '../routes';
import { styles } from '../styles';
import { Month } from './Month';

/** Marks a stay in the months of last year and this one. Nobody is told of it yet. */
export default function CalendarPicker() {
  const [stay, setStay] = useState<[start: Dayjs, end?: Dayjs]>([dayjs('2022-07-07'), dayjs('2022-07-07')]);
  const [start, end] = stay;
  const january = dayjs().subtract(1, 'year').startOf('year');
  const months = Array.from({ length: 24 }, (_, index) => january.add(index, 'month'));
  const choose = (day: Dayjs) => setStay(end || day.isBefore(start) ? [day] : [start, day]);
  return (
    <SheetScreen
      list={
        <SheetList
          data={months}
          initialScrollIndex={12 + dayjs().month()}
          renderItem={({ item }) => <Month month={item} start={start} end={end} onChoose={choose} />}
        />
      }
    >
      <Button
        label="Close Calendar"
        style={styles.fullbtn1}
        onPress={() => navigate('AirBnb', { note: 'test' })}
      />
    </SheetScreen>
  );
}
