import { useState } from 'react';

import { AnimatedInputAccSetting } from '../../../../components/inputs/AnimatedInputAccSetting';
import { FormFields } from '../../../../components/inputs/FormFields';
import { SectionHeading } from '../../../../components/SectionHeading';
import { useForm } from '../../../../forms/useForm';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useScreenBack } from '../../../../navigation/useScreenBack';
import { showAlert } from '../../../../platform/alert';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { required } from '../../../../validators';
import { details } from '../../application';
import { placeCodes, townCode } from '../../places/placeCodes';
import { zipCodes } from '../../places/zipCodes';
import { useActions } from '../../requests';
import { navigate } from '../../routes';
import { ProceedButton } from '../activation/ProceedButton';
import { StepScreen } from '../activation/StepScreen';
import { addressFields, identificationFields, workFields } from './fields';
import { PlaceFields } from './PlaceFields';

/** Asks for the rest that an application needs, and sends it. */
export default function AboutSelf() {
  const { apply } = useActions();
  const { values, field, set, passes } = useForm(details);
  const member = useStore(({ login }) => login.session);
  const capture = useStore(({ kyc }) => kyc.editProfileInput);
  const idNumber = field('idNumber');
  const [isBarred, setIsBarred] = useState(false);
  const applying = useRequest(apply);

  function enterIdNumber(text: string) {
    const hasBarred = barred.test(text);
    setIsBarred(hasBarred);
    if (!hasBarred) idNumber.onChangeText(text);
  }

  const leave = () => NavigationService.navigate('TabsWithDrawer');
  // What is being sent can't be changed any more.
  useScreenBack(leave, applying.isBusy);

  useOnOpen(() => {
    if (values.addressCity && !values.addressZip) set(withZip(values.addressCity));
  });

  function submit() {
    const { idName: _, mname: __, bbrgy: ___, birthCityCode: ____, ...wanted } = values;
    // The photo has no field here: without one, nothing passes.
    const answers = Object.entries({ ...wanted, idType: capture.idType });
    const rules = answers.map(([name, value]) => [name, required(value, 'This field is required')]);
    if (passes(Object.fromEntries(rules))) applying.ask(values, placeCodes(values), capture, member);
    else showAlert('Error', 'Please check your information.');
  }

  return (
    <StepScreen
      step={2}
      onBack={applying.isBusy ? leave : () => navigate('ScanFace')}
      title={'Tell us more about\nyourself'}
      note={'We need to know you more, please\ncomplete your personal information.'}
      isLocked={applying.isBusy}
      foot={<ProceedButton label="Submit" isBusy={applying.isBusy} onPress={submit} />}
    >
      <SectionHeading title="ID INFORMATION" />
      <AnimatedInputAccSetting label="ID Type" value={capture.idName} onChangeText={() => {}} disabled />
      <AnimatedInputAccSetting
        {...idNumber}
        label="ID Number"
        filter={withoutBlanks}
        error={isBarred ? 'Please enter letters, digits and hyphens only.' : idNumber.error}
        onChangeText={enterIdNumber}
      />
      <FormFields fields={identificationFields} field={field} />

      <SectionHeading title="PLACE OF BIRTH" />
      <PlaceFields
        names={['bprovince', 'bcity', 'bbrgy']}
        labels={['Province', 'City']}
        withTown={(town) => ({ birthCityCode: townCode(values.bprovince, town) || '' })}
      />

      <SectionHeading title="ADDRESS IN THE PHILIPPINES" />
      <PlaceFields
        names={['addressProvince', 'addressCity', 'addressBrgy']}
        labels={['Province', 'City/Municipality', 'Barangay']}
        withTown={withZip}
      />
      <FormFields fields={addressFields} field={field} />

      <SectionHeading title="WORK DETAILS" />
      <FormFields fields={workFields} field={field} />
    </StepScreen>
  );
}

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** what no ID's number holds: one that was pasted with it is refused, not changed */
const barred = /[`"'\\@!#$%^&*()_+=[\]{};:|,.<>/?~]/;

const withZip = (town: string) => ({ addressZip: zipCodes.reverse(town) ?? '' });
