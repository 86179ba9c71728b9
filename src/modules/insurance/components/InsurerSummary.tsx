import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Badge } from '../../../components/Badge';
import { Colors } from '../../../components/Colors';
import { DetailRow } from '../../../components/DetailRow';
import { Regular } from '../../../components/letters';
import { PageHeading } from '../../../components/PageHeading';
import { SectionHeading } from '../../../components/SectionHeading';
import { TransactionSummary } from '../../../flows/payment/TransactionSummary';
import { NavigationService } from '../../../navigation/NavigationService';
import { useRequest } from '../../../store/useRequest';
import { useWalletActions } from '../../../store/wallets';
import type { Insurer } from '../Insurer';
import type { Insured } from '../order';
import { useActions } from '../requests';

interface InsurerSummaryProps<Terms extends object> {
  insurer: Insurer<Terms>;
  order: Insured & Terms;
}

/** Shows what is insured and for whom, and buys it. */
export function InsurerSummary<Terms extends object>({ insurer, order }: InsurerSummaryProps<Terms>) {
  const actions = useActions();
  const { fetchfund } = useWalletActions();
  const buying = useRequest(
    (bought: Insured & Terms, password: string) => insurer.buy(actions, bought, password),
    // No insurer tells the new balance.
    { onDone: fetchfund },
  );
  const amount = insurer.amount?.(order);
  return (
    <TransactionSummary
      heading={null}
      missingPassword="This field is required."
      hasEye
      total={amount}
      buttonLabel="Confirm Payment"
      request={buying}
      onConfirm={(password) => buying.ask(order, password)}
      onCancel={NavigationService.goBack}
    >
      <PageHeading title={insurer.name}>
        <Badge text="INSURANCE" />
      </PageHeading>
      <Text style={styles.kind}>{insurer.kind}</Text>
      {insurer.summary(order).map(([title, rows]) => (
        <Fragment key={title}>
          <SectionHeading title={title} />
          {rows.map(([label, value]) => (
            <DetailRow key={label} label={label} value={value} />
          ))}
        </Fragment>
      ))}
      {amount && (
        <>
          <View style={styles.divider} />
          <DetailRow label="Amount" value={amount} />
        </>
      )}
    </TransactionSummary>
  );
}

const styles = StyleSheet.create({
  kind: { ...Regular.text, color: Colors.text9 },
  divider: { height: 1, marginVertical: 8, backgroundColor: Colors.border2 },
});
