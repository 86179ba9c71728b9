import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { DetailRow } from '../../../components/DetailRow';
import { useRefilledList } from '../../../components/useRefilledList';
import { pesos, type Amount } from '../../../money';
import { useParams } from '../../../navigation/useParams';
import { useRequest } from '../../../store/useRequest';
import { useActions } from '../requests';
import type { Described } from '../routes';
import { DetailsPage } from './DetailsPage';

/** What a policy of FPG pays and costs, by how often it is paid for. */
export default function FPGDetails() {
  const { details = '' } = useParams<Described>();
  const rates = useRequest(useActions().FetchFederalDetails);
  const rows = useRefilledList(rates.reply?.data.T_DATA);
  return (
    <DetailsPage
      picture="fpgicon"
      name={`Policy # ${details}`}
      request={rates}
      onAsk={() => rates.ask(details)}
    >
      {rows?.map(({ coverage_id, inclusion_name, amount, ...prices }, index) => {
        const names = inclusion_name.split(' - ');
        const amounts = amount.split(' - ');
        return (
          <View key={index} style={styles.rate}>
            <Text role="heading" style={styles.period}>
              {periods[coverage_id]}
            </Text>
            {[0, 1, 2, 3].map((place) => (
              <DetailRow key={place} label={names[place] ?? ''} value={pesos(amounts[place] ?? 0)} />
            ))}
            <DetailRow label="Selling Price" value={price(prices.selling_price)} />
            <DetailRow label="Discount" value={pesos(prices.discount)} />
            <DetailRow label="Amount Due" value={price(prices.amount_due)} />
          </View>
        );
      })}
    </DetailsPage>
  );
}

/** None is not the same as nothing to pay. */
const price = (told?: Amount) => (told === undefined ? '' : pesos(told));

const periods: Record<string, string> = { 1: 'Annual', 2: 'Semi Annual', 3: 'Quarterly' };

const styles = StyleSheet.create({
  rate: { paddingVertical: 16, borderBottomWidth: 1, borderBottomColor: Colors.border2 },
  period: {
    marginBottom: 4,
    fontFamily: 'Poppins-Medium',
    fontSize: 15,
    textAlign: 'center',
    color: Colors.text12,
  },
});
