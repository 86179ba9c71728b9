import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { inRow } from '../../../components/boxes';
import { Button } from '../../../components/Button';
import { Colors } from '../../../components/Colors';
import { Regular } from '../../../components/letters';
import { Form } from '../../../forms/Form';
import { useForm } from '../../../forms/useForm';
import { LiveText } from '../../../components/LiveText';
import { PageHeading } from '../../../components/PageHeading';
import { RefreshButton } from '../../../components/RefreshButton';
import { RemotePicture } from '../../../components/RemotePicture';
import { SheetScreen } from '../../../components/SheetScreen';
import { AvailableBalance } from '../../../flows/payment/AvailableBalance';
import { blankEntries, fieldRules, shownKey, type BillerField, type Entries } from '../billerFields';
import { billerTitle, type Biller } from '../billers';
import { logoOf } from '../logo';
import { BillerFieldInput } from './BillerFieldInput';

interface BillerFormProps {
  biller: Biller;
  /** fixed when the form is first drawn, as are the entries that it starts with */
  fields: BillerField[];
  entries: Entries;
  /** in place of the button, when there is nothing to fill in */
  message?: string;
  isRefreshing: boolean;
  /** Asks for the fields again; what was typed so far goes along. */
  onRefresh: (entries: Entries) => void;
  onProceed: (entries: Entries) => void;
}

/** The one form for all billers: each names the fields that it wants. */
export function BillerForm({
  biller,
  fields,
  entries,
  message,
  isRefreshing,
  onRefresh,
  onProceed,
}: BillerFormProps) {
  // What it starts with counts as entered: once it is paid, a saved bill doesn't lie ready to be paid again.
  const [form] = useState(() => {
    const filled = new Form(blankEntries(fields));
    filled.set(entries);
    // What was typed over it comes back, where the app was closed meanwhile.
    filled.editedAt = 0;
    return filled;
  });
  const { values, field, passes, clear } = useForm(form);
  const hasMessages = fields.some(({ fieldName }) => field(fieldName)?.error);
  const refresh = { isRefreshing, onRefresh: () => onRefresh(values) };
  return (
    <SheetScreen
      refresh={refresh}
      foot={
        fields.length > 0 ? (
          <Button
            label="Proceed"
            color={Colors.white}
            onPress={() => passes(fieldRules(fields, values)) && onProceed(values)}
          />
        ) : (
          message && (
            <LiveText role="alert" style={styles.message}>
              {message}
            </LiveText>
          )
        )
      }
    >
      <PageHeading title={billerTitle(biller)}>
        <RemotePicture {...logoOf(biller)} style={styles.logo} />
      </PageHeading>
      <View style={styles.balance}>
        <AvailableBalance />
        <RefreshButton {...refresh} />
      </View>
      {fields.map((definition) => {
        const { fieldName } = definition;
        const entry = field(fieldName);
        return (
          entry && (
            <BillerFieldInput
              key={fieldName}
              definition={definition}
              entry={entry}
              optionName={field(shownKey(definition))}
              // Any change takes all messages away.
              onEdit={hasMessages ? clear : undefined}
            />
          )
        );
      })}
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  logo: { width: 44, height: 44 },
  balance: { minHeight: 44, ...inRow, justifyContent: 'space-between' },
  message: { ...Regular.text, textAlign: 'center', color: Colors.text9 },
});
