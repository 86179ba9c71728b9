import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Button } from '../src/components/Button';
import { Colors } from '../src/components/Colors';
import { AnimatedInput } from '../src/components/inputs/AnimatedInput';
import { AnimatedInput1 } from '../src/components/inputs/AnimatedInput1';
import { AnimatedInput2 } from '../src/components/inputs/AnimatedInput2';
import { AnimatedInput3 } from '../src/components/inputs/AnimatedInput3';
import { AnimatedInputAccSetting } from '../src/components/inputs/AnimatedInputAccSetting';
import { AnimatedInputDate } from '../src/components/inputs/AnimatedInputDate';
import { AnimatedInputDateGrayBackground } from '../src/components/inputs/AnimatedInputDateGrayBackground';
import { AnimatedInputOTP } from '../src/components/inputs/AnimatedInputOTP';
import { AnimatedTwoInputs } from '../src/components/inputs/AnimatedTwoInputs';
import { Checkbox } from '../src/components/inputs/Checkbox';
import { FloatingDropdown } from '../src/components/inputs/FloatingDropdown';
import { IconInputDropdown } from '../src/components/inputs/IconInputDropdown';
import { InputDate } from '../src/components/inputs/InputDate';
import { InputDropdown } from '../src/components/inputs/InputDropdown';
import { InputField } from '../src/components/inputs/InputField';
import { PhotoField } from '../src/components/inputs/PhotoField';
import { photoPasses } from '../src/components/inputs/photoPasses';
import { Regular } from '../src/components/letters';
import { diallingCode } from '../src/components/Options/choices';
import { ReadOnlyField } from '../src/components/ReadOnlyField';
import { countries, philippines } from '../src/countries';
import { useForm } from '../src/forms/useForm';
import type { PickedPicture } from '../src/platform/pickPicture';
import { required, validators } from '../src/validators';

/** Every field of the kit in its states. All of them work. */
export function FieldsPage() {
  return (
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      <Section title="A form">
        <TransferForm />
      </Section>
      <Section title="Floating labels">
        <FloatingLabels />
      </Section>
      <Section title="Dates and codes">
        <DatesAndCodes />
      </Section>
      <Section title="Labelled boxes">
        <LabelledBoxes />
      </Section>
    </ScrollView>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

function TransferForm() {
  const [isMonthly, setIsMonthly] = useState(false);
  const [country, setCountry] = useState(philippines);
  const [sent, setSent] = useState('');
  const { values, field, passes } = useForm(blankTransfer);
  const { name, amount, purpose, mobile, birthday, photo } = values;

  function onSend() {
    const hasPhoto = photoPasses(photo);
    const isRight = passes({
      name: required(name),
      amount: [required(amount), Number(amount) > 50000 && 'The limit is PHP 50,000.00.'],
      purpose: required(purpose),
      mobile: required(mobile),
      birthday: required(birthday),
      photo: required(photo),
    });
    const texts = [name, amount, purpose, diallingCode(country) + mobile, birthday?.toDateString()];
    setSent(isRight && hasPhoto ? [...texts, photo.name].join(' · ') : '');
  }

  return (
    <>
      <AnimatedInput {...field('name')} label="Name" icon="user" />
      <AnimatedInput
        {...field('amount')}
        label="Amount"
        icon="amount"
        keyboardType="decimal-pad"
        filter={validators.amount}
      />
      <IconInputDropdown
        {...field('purpose')}
        label="Purpose"
        placeholder="Purpose"
        icon="hashtag"
        options={purposes}
      />
      <View style={styles.row}>
        <InputDropdown
          placeholder="Country"
          style={styles.third}
          borderStyle={styles.tall}
          value={`${country.flag} ${diallingCode(country)}`}
          options={countries}
          onChangeText={setCountry}
          hasFlag
          hasSearch
        />
        <AnimatedInput2
          {...field('mobile')}
          label="Mobile Number"
          style={styles.rest}
          keyboardType="numeric"
          filter={validators.numberOnly}
        />
      </View>
      <AnimatedInputDate {...field('birthday')} label="Birth Date" icon="calendar" maximumDate="today" />
      <PhotoField {...field('photo')} label="Upload Image of Id" note="All four corners should be visible." />
      <PhotoField {...field('photo')} isFilled label="Upload Image" />
      <Checkbox
        label="Send this every month"
        hint="on the same day"
        value={isMonthly}
        onChange={setIsMonthly}
      />
      <Button label="Send" style={styles.button} onPress={onSend} />
      {sent !== '' && <Text style={styles.sent}>{sent}</Text>}
    </>
  );
}

function FloatingLabels() {
  const [text, setText] = useState('Maria');
  const [password, setPassword] = useState('Money#2026');
  const [mobile, setMobile] = useState('');
  const [from, setFrom] = useState('');
  const [to, setTo] = useState('');
  return (
    <>
      <AnimatedInput
        label="With an error"
        icon="user"
        value={text}
        onChangeText={setText}
        error="Invalid name."
      />
      <AnimatedInput1 label="Search" value={from} onChangeText={setFrom} />
      <AnimatedInput2 label="Red without a text" value={text} onChangeText={setText} error2="x" />
      <AnimatedInput3
        label="E-mail"
        icon="email"
        keyboardType="email-address"
        value={to}
        onChangeText={setTo}
      />
      <AnimatedInputAccSetting
        label="Password"
        icon="translock"
        hasPassword
        value={password}
        onChangeText={setPassword}
      />
      <AnimatedInputAccSetting
        label="Number"
        hasLogo="mobile"
        keyboardType="numeric"
        maxLength={10}
        value={mobile}
        onChangeText={setMobile}
        filter={validators.numberOnly}
        error={mobile.length === 10 ? '' : 'Ten digits, please.'}
      />
      <AnimatedInputAccSetting label="Disabled" disabled value="Fixed text" />
      <FloatingDropdown label="Disabled list" disabled value="Allowance" onChangeText={() => {}} />
      <View style={styles.row}>
        <AnimatedTwoInputs
          label="From"
          style={styles.half}
          borderStyle={styles.first}
          value={from}
          onChangeText={setFrom}
        />
        <AnimatedTwoInputs
          label="To"
          style={styles.half}
          borderStyle={styles.second}
          value={to}
          onChangeText={setTo}
        />
      </View>
    </>
  );
}

function DatesAndCodes() {
  const [date, setDate] = useState<Date | undefined>(new Date(2021, 0, 5));
  const [time, setTime] = useState<Date>();
  const [code, setCode] = useState('');
  const codeField = { label: 'Code', icon: 'hashtag', value: code, onChangeText: setCode } as const;
  return (
    <>
      <AnimatedInputDate
        label="Expiry Date"
        icon="calendar"
        format="YYYY/MM/DD"
        value={date}
        onChangeText={setDate}
      />
      <AnimatedInputDate
        label="Time"
        icon="time"
        mode="time"
        format="HH:mm:ss"
        value={time}
        onChangeText={setTime}
        error={time ? '' : 'This field is required.'}
      />
      <AnimatedInputDateGrayBackground
        label="Report Date"
        icon="calendar"
        value={date}
        onChangeText={setDate}
        hasClear={date}
        onClear={() => setDate(undefined)}
        hasSeeMore
      />
      <AnimatedInputOTP {...codeField} codelbl />
      <AnimatedInputOTP {...codeField} error="refused" errMsg="" />
      <AnimatedInputOTP {...codeField} error="refused" errorlbl="Code does not match" />
    </>
  );
}

function LabelledBoxes() {
  const [text, setText] = useState('');
  const [gender, setGender] = useState('Female');
  const [date, setDate] = useState<Date>();
  return (
    <>
      <InputField label="Address" placeholder="Street and number" value={text} onChangeText={setText} />
      <InputField
        label="Login Password"
        placeholder="••••••"
        hasPassword
        value={text}
        onChangeText={setText}
      />
      <InputField label="Email" value="maria@" error="Invalid Email" />
      <InputField label="Member Code" disabled value="F0001234" />
      <InputDropdown
        label="Gender"
        placeholder="Please select"
        value={gender}
        options={['Female', 'Male']}
        onChangeText={setGender}
      />
      <InputDropdown label="Country Code" country="PH" value="63" onChangeText={() => {}} disabled />
      <InputDropdown
        label="Nationality"
        placeholder="Please select"
        options={countries}
        onChangeText={() => {}}
        error="This field is required."
      />
      <InputDropdown label="Bank" placeholder="Its list is on the way" isLoading onChangeText={() => {}} />
      <InputDate label="Date of Birth" placeholder="Please select" value={date} onChangeText={setDate} />
      <ReadOnlyField label="Reference Number" value="SLV-2026-000184" />
      <ReadOnlyField label="Middle Name" value="" />
    </>
  );
}

const purposes = [
  'Allowance',
  'Bills',
  'Business',
  'Education',
  'Family support',
  'Gift',
  'Loan',
  'Medical',
  'Rent',
];

interface Transfer {
  name: string;
  amount: string;
  purpose: string;
  mobile: string;
  birthday: Date | undefined;
  photo: PickedPicture | undefined;
}

const blankTransfer: Transfer = {
  name: '',
  amount: '',
  purpose: '',
  mobile: '',
  birthday: undefined,
  photo: undefined,
};

const styles = StyleSheet.create({
  page: { padding: 20, paddingBottom: 60, backgroundColor: Colors.white },
  section: { marginBottom: 40 },
  title: { marginBottom: 6, fontFamily: 'Poppins-Bold', fontSize: 18, color: Colors.text11 },
  row: { flexDirection: 'row' },
  third: { width: '34%', marginTop: 15, marginRight: 10 },
  tall: { height: 56 },
  rest: { flex: 1 },
  half: { flex: 1 },
  first: { borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  second: {
    borderTopRightRadius: 10,
    borderBottomRightRadius: 10,
    borderLeftWidth: 1,
    borderLeftColor: Colors.border4,
  },
  button: { marginTop: 25 },
  sent: { marginTop: 12, ...Regular.text, textAlign: 'center', color: Colors.text9 },
});
