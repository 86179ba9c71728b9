import { useState } from 'react';

import { BasicInfo } from '../../../../components/dialogs/BasicInfo';
import { FloatingDropdown } from '../../../../components/inputs/FloatingDropdown';
import { answerAll } from '../../../../components/inputs/answerAll';
import { FormFields } from '../../../../components/inputs/FormFields';
import { PhotoField } from '../../../../components/inputs/PhotoField';
import { photoPasses } from '../../../../components/inputs/photoPasses';
import { SectionHeading } from '../../../../components/SectionHeading';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { toLastStep } from '../../../../components/toLastStep';
import { reloadMissing, useChoices } from '../../../../flows/useChoices';
import { useForm } from '../../../../forms/useForm';
import { notPast } from '../../../../manila';
import { useRequest } from '../../../../store/useRequest';
import { required, validators } from '../../../../validators';
import { useActions } from '../../requests';
import { navigate } from '../../routes';
import { usePayoutCountries } from '../../usePayoutCountries';
import {
  additionalFields,
  blankAccount,
  blankFunds,
  fundsFields,
  idFields,
  personFields,
} from './accountFields';

/** Registers whoever collects cash for the first time, with an ID. */
export function TarvoAddId() {
  const { FetchIdType, TarvoSubmitId } = useActions();
  const [message, setMessage] = useState<string>();

  const types = useChoices(FetchIdType, ({ data }) => data.T_DATA);
  const { countries } = usePayoutCountries();

  const person = personFields(countries);
  const additional = additionalFields(countries);
  const id = idFields(types);

  const { values, field, passes, empty } = useForm(blankAccount);
  const funds = useForm(blankFunds);
  const asked = fundsFields[values.sourceFund] ?? {};
  const registration = useRequest(TarvoSubmitId, {
    onDone: () => {
      empty();
      funds.empty();
    },
    onReply: setMessage,
  });

  function register() {
    reloadMissing(types, countries);
    const { sourceFund, photo, email, idExpiration } = values;
    const results = [
      photoPasses(photo),
      funds.passes(answerAll(asked, funds.values)),
      passes({
        ...answerAll({ ...person, ...additional }, values),
        sourceFund: required(sourceFund),
        photo: required(photo),
        ...answerAll(id, values),
        mname: false,
        email: [required(email), !validators.emailChecker(email) && 'Invalid Email'],
        idExpiration: [required(idExpiration), notPast(idExpiration)],
      }),
    ];
    if (photo && results.every(Boolean)) {
      registration.ask({ ...values, ...funds.values }, photo.uri);
    }
  }

  return (
    <>
      <SheetScreen
        heading="Account Form"
        isLocked={registration.isBusy}
        foot={<StepButtons label="Register" isBusy={registration.isBusy} onNext={register} {...toLastStep} />}
      >
        <FormFields fields={person} field={field} />
        <SectionHeading title="Additional Information" />
        <FormFields fields={additional} field={field} />
        <FloatingDropdown
          {...field('sourceFund')}
          label="Source of fund"
          icon="amount"
          options={Object.keys(fundsFields)}
          onChangeText={(source) => {
            field('sourceFund').onChangeText(source);
            funds.empty();
          }}
        />
        <FormFields fields={asked} field={funds.field} />
        <PhotoField {...field('photo')} label="Upload Image of Id" />
        <FormFields fields={id} field={field} />
      </SheetScreen>
      <BasicInfo
        visible={message !== undefined}
        message={message}
        onClose={() => {
          setMessage(undefined);
          navigate('TarvoId');
        }}
      />
    </>
  );
}
