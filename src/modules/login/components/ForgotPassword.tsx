import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { BasicInfo } from '../../../components/dialogs/BasicInfo';
import { Heading } from '../../../components/Heading';
import { answerAll } from '../../../components/inputs/answerAll';
import { memberCodeField } from '../../../components/inputs/codeField';
import { FormFields, type FieldTable } from '../../../components/inputs/FormFields';
import { Picture } from '../../../components/Picture';
import { StepButtons } from '../../../components/StepButtons';
import { WizardScreen } from '../../../flows/registration/WizardScreen';
import { useForm } from '../../../forms/useForm';
import { NavigationService } from '../../../navigation/NavigationService';
import { Inert } from '../../../platform/Inert';
import { KeyboardAwareScrollView } from '../../../platform/keyboard';
import { useRequest } from '../../../store/useRequest';
import { useActions } from '../requests';

/** Has a new login password sent to a member who can name the account. */
export default function ForgotPassword() {
  const { forgot } = useActions();
  const [visible, setVisible] = useState(false);
  const { values, field, passes } = useForm(blank);
  const forgetting = useRequest(forgot, { onReply: () => setVisible(true) });

  function onSubmit() {
    const { username, regcode, email } = values;
    if (passes(answerAll(fields, values), 'first')) {
      forgetting.ask({ regcode, username, email_address: email });
    }
  }

  return (
    <WizardScreen>
      <KeyboardAwareScrollView
        bottomOffset={24}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Heading style={styles.title}>Forgot Password?</Heading>
        <Text style={styles.note}>
          Don&apos;t worry! It happens. Please provide us with the details associated with your account.
        </Text>
        <Picture name="forgot" style={styles.picture} />
        <View>
          <Inert isOn={forgetting.isBusy}>
            <FormFields isPlain fields={fields} field={field} />
          </Inert>
        </View>
      </KeyboardAwareScrollView>
      <View style={styles.foot}>
        <StepButtons
          label="Submit"
          isBusy={forgetting.isBusy}
          onNext={onSubmit}
          onCancel={NavigationService.goBack}
        />
      </View>
      <BasicInfo visible={visible} onClose={() => setVisible(false)} />
    </WizardScreen>
  );
}

const blank = { username: '', regcode: '', email: '' };

const fields: FieldTable<typeof blank> = {
  username: { icon: 'user', label: 'Username', autoCapitalize: 'none' },
  regcode: { ...memberCodeField, icon: 'code', label: 'Regcode' },
  email: { icon: 'email', label: 'Email Address', keyboardType: 'email-address' },
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 20, paddingTop: 48 },
  title: {
    fontFamily: 'Poppins-Bold',
    fontSize: 26,
    lineHeight: 39,
    textAlign: 'center',
    color: Colors.text11,
  },
  note: {
    marginTop: 6,
    fontFamily: 'Poppins',
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.text9,
  },
  // On a small phone it leaves the room to the fields.
  picture: {
    width: '90%',
    flexGrow: 1,
    flexBasis: 40,
    maxHeight: 240,
    marginVertical: 12,
    alignSelf: 'center',
  },
  foot: { paddingHorizontal: 20, paddingBottom: 8 },
});
