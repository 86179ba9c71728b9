import { Receipt } from '../src/flows/payment/Receipt';

/** A receipt whose texts are longer than most. */
export function ReceiptPage() {
  return (
    <Receipt
      badge="GCash"
      headline="Sucessfully sent!!"
      subject="Santa Rosa Cooperative Rural Bank"
      rows={[
        ['Sent to', 'Maria Clara De Los Santos-Villanueva (GCASH)'],
        ['Destination', '09171234567'],
        ['Customer Account Number as Printed on Your Bill', '4408 7710 0034 5512 90'],
        ['Total Amount', 'PHP 1,250,000.00'],
      ]}
      note="New balance: PHP 15,320.75"
      number="VP7299999999"
      newTransaction={['SendMoneyNavigator']}
    />
  );
}
