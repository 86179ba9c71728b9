import { StyleSheet, Text, View } from 'react-native';

import { Colors, Regular } from '../../../components/Colors';
import { ImgResource } from '../../../components/ImgResource';
import { Bold, ServiceNotice } from '../../../components/ServiceNotice';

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
    • Customer needs to present their <Bold>Statement of Account (SOA)</Bold> over-the-counter.
  </>
);

const posting = (
  <>
    • Inform the customers of the <Bold>Three (3) days</Bold> posting of bills payment transaction.
  </>
);

const cash = (
  <>
    • Accept Cash payments from customers or subscribers if a Statement of Account/Billing from specific
    biller institution is presented provided such payment is in
    <Bold>
      {' Full (No partial), Exact amount (No rounding off), Not overdue and Without any arrears such as with ' +
        'Disconnection notice and/or Unpaid previous bill.'}
    </Bold>
  </>
);

const receipt = (
  <>
    • After every transaction,<Bold> download and print Acknowledgement Receipt. </Bold>Original copy of the
    acknowledgement receipt will be issued to the customer as proof of payment.
  </>
);

const styles = StyleSheet.create({
  reminders: { gap: 10, marginTop: 8, marginBottom: 16 },
  reminder: { ...Regular.text, lineHeight: 22, color: Colors.text9 },
});
