import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { ImgResource } from '../../../components/ImgResource';
import { Regular } from '../../../components/letters';
import { ServiceNotice } from '../../../components/ServiceNotice';
import { Strong } from '../../../components/Strong';

/** What a member tells the customers at the counter. */
export function BillsInfo() {
  return (
    <ServiceNotice
      title="IMPORTANT REMINDERS"
      picture={ImgResource.get('bills')}
      reminders={{
        children: (
          <View style={styles.reminders}>
            {[statement, posting, cash, receipt].map((reminder, index) => (
              <Text key={index} style={styles.reminder}>
                {reminder}
              </Text>
            ))}
          </View>
        ),
      }}
    >
      {statement}
      {posting}
    </ServiceNotice>
  );
}

const statement = (
  <>
    • Customer needs to present their <Strong>Statement of Account (SOA)</Strong> over-the-counter.
  </>
);

const posting = (
  <>
    • Inform the customers of the <Strong>Three (3) days</Strong> posting of bills payment transaction.
  </>
);

const cash = (
  <>
    • Accept Cash payments from customers or subscribers if a Statement of Account/Billing from specific
    biller institution is presented provided such payment is in
    <Strong>
      {' Full (No partial), Exact amount (No rounding off), Not overdue and Without any arrears such as with ' +
        'Disconnection notice and/or Unpaid previous bill.'}
    </Strong>
  </>
);

const receipt = (
  <>
    • After every transaction,<Strong> download and print Acknowledgement Receipt. </Strong>Original copy of
    the acknowledgement receipt will be issued to the customer as proof of payment.
  </>
);

const styles = StyleSheet.create({
  reminders: { gap: 10, marginTop: 8, marginBottom: 16 },
  reminder: { ...Regular.text, lineHeight: 22, color: Colors.text9 },
});
