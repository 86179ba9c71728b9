import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { centred } from '../../../../components/boxes';
import { Colors } from '../../../../components/Colors';
import { Medium } from '../../../../components/letters';
import { Pressable } from '../../../../platform/Pressable';
import { prefixSearch } from '../../prefixSearch';
import { SearchScreen } from '../SearchScreen';
import { defaultdata, DemoSearchPool, isLodging, type DemoRow } from './demoData';
import { FlightCard } from './FlightCard';
import { LodgingCard } from './LodgingCard';

/** A search over sample lodgings and flights. */
export default function DemoSearch() {
  const [showsAll, setShowsAll] = useState(false);
  const shown = (rows: DemoRow[]) =>
    showsAll ? rows : rows.filter((row, index) => !isLodging(row) || index < 2);

  return (
    <SearchScreen
      placeholder="Search Services"
      search={searchSamples}
      above={(title) =>
        title !== 'Available Hotels' && (
          <Pressable role="button" style={styles.link} onPress={() => setShowsAll(!showsAll)}>
            <Text style={styles.linkText}>{`View ${showsAll ? 'less' : 'more'}`}</Text>
          </Pressable>
        )
      }
    >
      {(rows) =>
        shown(rows).map((row, index) =>
          isLodging(row) ? <LodgingCard key={index} item={row} /> : <FlightCard key={index} item={row} />,
        )
      }
    </SearchScreen>
  );
}

function searchSamples(query: string) {
  if (query === '') return defaultdata;
  const textsOf = (row: DemoRow) => (isLodging(row) ? [row.name, row.location] : [row.name ?? '']);
  return prefixSearch(DemoSearchPool, query, textsOf, ({ type = '' }) => type);
}

const styles = StyleSheet.create({
  link: { minHeight: 44, marginTop: 8, ...centred },
  linkText: { ...Medium.text, color: Colors.colorPrimary },
});
