import { Button } from '../src/components/Button';
import { CancelButton } from '../src/components/CancelButton';
import { Colors } from '../src/components/Colors';
import { DialogButton } from '../src/components/dialogs/DialogButton';
import { IconButton } from '../src/components/IconButton';
import { showAlert } from '../src/platform/alert';
import { Specimen, SpecimenPage } from './Specimen';

const pressed = () => showAlert('Pressed', 'This button works.');

export function ButtonsPage() {
  return (
    <SpecimenPage>
      <Specimen title="Button">
        <Button label="Confirm and Send" onPress={pressed} />
      </Specimen>
      <Specimen title="without a label">
        <Button onPress={pressed} />
      </Specimen>
      <Specimen title="disabled">
        <Button label="Next" disabled onPress={pressed} />
      </Specimen>
      <Specimen title="loading">
        <Button label="Next" isLoad onPress={pressed} />
      </Specimen>
      <Specimen title="loading, white">
        <Button label="Next" isLoad color={Colors.white} onPress={pressed} />
      </Specimen>
      <Specimen title="with a picture after its label">
        <Button label="Email" icon="email2" onPress={pressed} />
      </Specimen>
      <Specimen title="IconButton">
        <IconButton label="Add Beneficiary" onPress={pressed} />
      </Specimen>
      <Specimen title="IconButton without a label">
        <IconButton onPress={pressed} />
      </Specimen>
      <Specimen title="CancelButton">
        <CancelButton onPress={pressed} />
      </Specimen>
      <Specimen title="DialogButton">
        <DialogButton label="Close" onPress={pressed} />
      </Specimen>
    </SpecimenPage>
  );
}
