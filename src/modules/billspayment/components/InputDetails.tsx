import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { Loading } from '../../../components/Loading';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { withParams } from '../../../navigation/withParams';
import { useRequest } from '../../../store/useRequest';
import type { BillerField } from '../billerFields';
import { useActions } from '../requests';
import { type BillsPaymentRoutes, navigate } from '../routes';
import { BillerForm } from './BillerForm';

export default withParams(InputDetails, 'biller');

/** Asks what a biller wants to know, and takes it. */
function InputDetails({ biller, isForSave, entries: saved = {} }: BillsPaymentRoutes['InputDetails']) {
  const { getBillerFields } = useActions();
  const [fields, setFields] = useState<BillerField[]>();
  const [entries, setEntries] = useState(saved);
  const asking = useRequest(getBillerFields, { onReply: setFields });
  useOnOpen(() => asking.ask(biller));
  const isKnown = fields ?? asking.error;
  return (
    <View style={styles.screen}>
      {isKnown && (
        <BillerForm
          // Other fields make another form; the same ones leave it as it is.
          key={fields?.map(({ fieldName }) => fieldName).join()}
          biller={biller}
          fields={fields ?? []}
          entries={entries}
          message={asking.error?.message}
          isRefreshing={asking.isBusy}
          onRefresh={(typed) => {
            setEntries(typed);
            asking.ask(biller);
          }}
          onProceed={(typed) =>
            navigate('Summary', {
              title: 'Bills Payment',
              bill: { biller, fields: fields ?? [], entries: typed, isForSave },
            })
          }
        />
      )}
      <Loading isLoading={asking.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.colorPrimary },
});
