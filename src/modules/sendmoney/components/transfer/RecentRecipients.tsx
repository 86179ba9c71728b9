import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { Medium, Regular } from '../../../../components/letters';
import { Picture } from '../../../../components/Picture';
import { SectionHeading } from '../../../../components/SectionHeading';
import { Pressable } from '../../../../platform/Pressable';
import { textScale } from '../../../../platform/textScale';

export interface Recipient<Form> {
  /** the member who has sent to them, and alone sees them */
  sender: string;
  name: string;
  /** All that names them in the form: none of it stays from somebody else. */
  form: Form;
}

interface RecentRecipientsProps<Form> {
  title: string;
  recipients: Recipient<Form>[];
  onSelect: (form: Form) => void;
}

/** Those that the member sent to before, newest first. */
export function RecentRecipients<Form>({ title, recipients, onSelect }: RecentRecipientsProps<Form>) {
  return (
    <View style={styles.box}>
      <SectionHeading title={title} />
      {recipients.length === 0 ? (
        <Text style={styles.none}>No record yet</Text>
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {recipients.map(({ name, form }) => (
            <Pressable
              key={name}
              role="button"
              aria-label={name}
              tint={Colors.colorPrimary2}
              style={styles.tile}
              onPress={() => onSelect(form)}
            >
              <Picture name="profile" style={styles.picture} />
              <Text style={styles.name} numberOfLines={1}>
                {name}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Few look here: the form beneath is what the screen is for.
  box: { marginBottom: 8 },
  none: { ...Regular.text, color: Colors.text13 },
  row: { gap: 10 },
  tile: {
    width: 104 * textScale,
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: Colors.border2,
    borderRadius: 14,
  },
  picture: { width: 36, height: 36, marginBottom: 6 },
  name: { ...Medium.note, color: Colors.text12 },
});
