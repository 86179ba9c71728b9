import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors, Regular } from '../../../components/Colors';
import { BasicInfo } from '../../../components/dialogs/BasicInfo';
import { ImgResource } from '../../../components/ImgResource';
import { Bold, ServiceNotice } from '../../../components/ServiceNotice';

/** What a member tells the customers at the counter. */
export function BillsInfo() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ServiceNotice
        title="IMPORTANT REMINDERS"
        picture={ImgResource.get('bills')}
        style={styles.notice}
        onReadAll={() => setIsOpen(true)}
      >
        <StatementReminder />
        <PostingReminder />
      </ServiceNotice>
      <BasicInfo visible={isOpen} onClose={() => setIsOpen(false)}>
        <View style={styles.reminders}>
          {[StatementReminder, PostingReminder, CashReminder, ReceiptReminder].map((Reminder, index) => (
            <Text key={index} style={styles.reminder}>
              <Reminder />
            </Text>
          ))}
        </View>
      </BasicInfo>
    </>
  );
}

function StatementReminder() {
  return (
    <>
      • Customer needs to present their <Bold>Statement of Account (SOA)</Bold> over-the-counter.
    </>
  );
}

function PostingReminder() {
  return (
    <>
      • Inform the customers of the <Bold>Three (3) days</Bold> posting of bills payment transaction.
    </>
  );
}

function CashReminder() {
  return (
    <>
      • Accept Cash payments from customers or subscribers if a Statement of Account/Billing from specific
      biller institution is presented provided such payment is in
      <Bold>
        {' Full (No partial), Exact amount (No rounding off), Not overdue and Without any arrears such as with ' +
          'Disconnection notice and/or Unpaid previous bill.'}
      </Bold>
    </>
  );
}

function ReceiptReminder() {
  return (
    <>
      • After every transaction,<Bold> download and print Acknowledgement Receipt. </Bold>Original copy of the
      acknowledgement receipt will be issued to the customer as proof of payment.
    </>
  );
}

const styles = StyleSheet.create({
  notice: { marginBottom: 8 },
  reminders: { gap: 10, marginTop: 8, marginBottom: 16 },
  reminder: { ...Regular.text, lineHeight: 22, color: Colors.text9 },
});
