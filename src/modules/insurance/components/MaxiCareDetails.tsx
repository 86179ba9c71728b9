import { StyleSheet, Text, View } from 'react-native';

import { shown } from '../../../api/answers';
import { Colors } from '../../../components/Colors';
import { Medium, Regular } from '../../../components/letters';
import { useRefilledList } from '../../../components/useRefilledList';
import { useParams } from '../../../navigation/useParams';
import { useRequest } from '../../../store/useRequest';
import { pictureOf } from '../insurers/maxiCare';
import { useActions } from '../requests';
import type { Described } from '../routes';
import { DetailsPage } from './DetailsPage';

/** What a product of MaxiCare covers. */
export default function MaxiCareDetails() {
  const { details = '' } = useParams<Described>();
  const asking = useRequest(useActions().FetchMaxiCareDetails);
  const rows = useRefilledList(asking.reply);
  return (
    <DetailsPage
      picture={pictureOf(details)}
      name={shown(asking.reply?.[0].name)}
      request={asking}
      onAsk={() => asking.ask(details)}
    >
      {rows?.map((product, index) => (
        <View key={index}>
          {sections.map(([key, title]) => {
            const text = product[key];
            return (
              text !== '' && (
                <View key={key} style={styles.section}>
                  <Text role="heading" style={styles.title}>
                    {title}
                  </Text>
                  <Text style={styles.text}>{text.replaceAll('\\n', '\n').replaceAll('\\t', '\t')}</Text>
                </View>
              )
            );
          })}
        </View>
      ))}
    </DetailsPage>
  );
}

const sections = [
  ['highlights', 'Highlights'],
  ['coverage', 'Coverage'],
  ['includes', 'Includes'],
  ['inpatient_coverage', 'Inpatient Coverage'],
  ['excludes', 'Excludes'],
  ['additional_benefits', 'Additional Benefits'],
  ['exclusions_and_limitations', 'Exclusions and Limitations'],
] as const;

const styles = StyleSheet.create({
  section: { marginBottom: 20 },
  title: { ...Medium.text, color: Colors.text12 },
  text: { marginTop: 4, paddingLeft: 12, ...Regular.text, lineHeight: 22, color: Colors.text9 },
});
