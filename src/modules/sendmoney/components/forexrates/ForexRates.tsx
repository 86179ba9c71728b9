import { StyleSheet, Text } from 'react-native';

import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { ImgResource } from '../../../../components/ImgResource';
import { Regular } from '../../../../components/letters';
import { Loading } from '../../../../components/Loading';
import { RecordCard } from '../../../../components/RecordCard';
import { ServiceNotice } from '../../../../components/ServiceNotice';
import { Strong } from '../../../../components/Strong';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useRefilledList } from '../../../../components/useRefilledList';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { isFilled } from '../../../../store/reducers';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';

/** The network's exchange rates against the peso. */
export default function ForexRates() {
  const { isLoad, data, error } = useStore(({ sendmoney }) => sendmoney.FetchForexRatesResponse);
  const fetching = useRequest(useActions().FetchForexRates);
  const rates = useRefilledList(data.data?.T_DATA);

  const refresh = () => fetching.ask();
  useOnOpen(refresh);

  const reason = isFilled(error) ? 'The rates could not be loaded. Please refresh.' : 'No record yet';
  return (
    <>
      <SheetScreen foot={<Button label="Refresh" onPress={refresh} />}>
        <ServiceNotice title="Forex Rates" picture={ImgResource.get('forex')}>
          <>
            Currency amount is updated regularly, click <Strong>Refresh</Strong> button to update.
          </>
        </ServiceNotice>
        {rates?.map(({ currency, rate, datetime }) => (
          <RecordCard
            key={currency}
            title={currency}
            rows={[
              ['Rate ', `PHP ${rate}`],
              ['Date Time ', datetime],
            ]}
          />
        ))}
        {!rates?.length && <Text style={styles.empty}>{isLoad || !rates ? 'Refreshing' : reason}</Text>}
      </SheetScreen>
      <Loading isLoading={isLoad} />
    </>
  );
}

const styles = StyleSheet.create({
  empty: { paddingVertical: 40, ...Regular.text, textAlign: 'center', color: Colors.text13 },
});
