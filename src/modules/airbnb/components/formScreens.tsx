import { useState } from 'react';
import { Text } from 'react-native';

import { Button } from '../../../components/Button';
import { InputDropdown } from '../../../components/inputs/InputDropdown';
import { InputField } from '../../../components/inputs/InputField';
import { SheetScreen } from '../../../components/SheetScreen';
import { useForm } from '../../../forms/useForm';
import { NavigationService } from '../../../navigation/NavigationService';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { showAlert } from '../../../platform/alert';
import { pickFile } from '../../../platform/pickFile';
import { navigate } from '../routes';
import { styles } from '../styles';

const property = {
  heading: 'Enter the Property Information',
  types: ['Hotel', 'Private Property', 'Flights', 'Travel Bundle', 'Activities', 'Events'],
  fields: ['Enter Name', 'Select Location', 'Add Landmarks'],
};

const room = {
  heading: 'Enter the Room Information',
  fields: [
    'Enter Room Name',
    'Enter Quantity',
    'Add Details',
    'Enter Price per Night',
    'Additional Services',
    'Service Fee',
  ],
};

export const AddProperty = formOf(property, [['ADD TO THE LIST', 'fullbtn1', leaveWith('Property Added!')]]);

export const EditProperty = formOf(property, [
  ['MANAGE ROOMS / SERVICES', 'fullbtn1', () => navigate('RoomScreen')],
  ['SET PROPERTY TO UNAVAILABLE', 'fullbtn3', leaveWith('Property was now Deactivated!')],
]);

export const AddRoom = formOf(room, [['ADD TO ROOM/SERVICE LIST', 'fullbtn1', leaveWith('Room Added!')]]);

export const EditRoom = formOf({ ...room, heading: undefined }, [
  ['UPDATE DETAILS', 'fullbtn1', leaveWith('Room Updated!')],
  ['SET PROPERTY TO UNAVAILABLE', 'fullbtn3', leaveWith('Room Deactivated!')],
]);

interface SampleForm {
  heading?: string;
  types?: string[];
  fields: string[];
}

type FormButton = [label: string, look: 'fullbtn1' | 'fullbtn3', onPress: () => void];

/** Makes a form that keeps and sends nothing. */
function formOf({ heading, types, fields }: SampleForm, buttons: FormButton[]) {
  const blank = Object.fromEntries(fields.map((name) => [name, '']));
  return function SampleFormScreen() {
    const { field } = useForm(blank);
    const [type, setType] = useState('');
    const [file, setFile] = useState<string>();
    useOnOpen(() => field(fields[0] ?? '')?.ref.current?.focus());

    async function upload() {
      const picked = await pickFile();
      if (picked) setFile(picked.name);
      else showAlert('Alert', 'Feature on development');
    }

    return (
      <SheetScreen heading={heading}>
        {types && (
          <InputDropdown
            hasSearch
            placeholder="Select item"
            options={types}
            value={type}
            onChangeText={setType}
            borderStyle={styles.input}
          />
        )}
        {fields.map((name) => (
          <InputField
            {...field(name)}
            key={name}
            placeholder={name}
            autoCapitalize="none"
            style={styles.field}
            borderStyle={styles.input}
          />
        ))}
        <Text style={[styles.text2, styles.field]}>Upload Picture: {file}</Text>
        <Button label="File Upload 📑" style={styles.fullbtn2} onPress={upload} />
        {buttons.map(([label, look, onPress]) => (
          <Button key={label} label={label} style={styles[look]} onPress={onPress} />
        ))}
      </SheetScreen>
    );
  };
}

function leaveWith(message: string) {
  return () => {
    showAlert('Alert', message);
    NavigationService.goBack();
  };
}
