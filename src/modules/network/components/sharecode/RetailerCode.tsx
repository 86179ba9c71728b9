import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchField } from '../../../../components/inputs/SearchField';
import { Loading } from '../../../../components/Loading';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';
import { navigate } from '../../routes';
import { CodeCard } from './CodeCard';

/** The member's codes for new retailers. */
export default function RetailerCode() {
  const fetching = useRequest(useActions().FetchRetailCodes);
  const [query, setQuery] = useState('');
  const refresh = { isRefreshing: fetching.isBusy, onRefresh: () => fetching.ask() };
  return (
    <>
      <SheetScreen heading="Dashboard" refresh={refresh}>
        <SearchField query={query} onChangeQuery={setQuery} />
        <View style={styles.cards}>
          {[1, 2, 3].map((card) => (
            <CodeCard key={card} onShare={() => navigate('RetailerCodeDetails')} />
          ))}
        </View>
      </SheetScreen>
      <Loading isLoading={fetching.isBusy} />
    </>
  );
}

const styles = StyleSheet.create({ cards: { marginTop: 16 } });
