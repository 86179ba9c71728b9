import { shown } from '../../../../api/answers';
import { showDate } from '../../../../components/datepicker/dates';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { TextLink } from '../../../../components/TextLink';
import { ownerOf } from '../../../../flows/clients/ownerOf';
import type { ForBoth } from '../../../../flows/clients/routes';
import { listed, RowDropdown } from '../../../../flows/clients/RowDropdown';
import { useRegisteredIds } from '../../../../flows/clients/useRegisteredIds';
import { IdTabs } from '../../../../flows/westernUnion/IdTabs';
import { UploadId } from '../../../../flows/westernUnion/UploadId';
import { useForm } from '../../../../forms/useForm';
import { required } from '../../../../validators';
import type { SenderId as ChosenId } from '../../records/westernUnion';
import { useActions } from '../../requests';
import { navigate, startAgain } from '../../routes';
import { useSendCountries } from '../../useSendCountries';
import { senderIds } from './westernOrder';

/** Identifies the sender by one document. */
export function SenderId({ sender, beneficiary }: ForBoth) {
  const { FetchApprovedIdType, FetchIdType, WesternUnionSubmitId } = useActions();
  const { countries } = useSendCountries();
  const owner = ownerOf(sender);
  const ids = useRegisteredIds(FetchApprovedIdType, owner);
  const { values, field, passes, set } = useForm(senderIds);
  const { uploaded } = values;
  // The server lists a new one only once it was approved, and never with its country.
  const others = ids.options.filter(({ id }) => id !== uploaded?.id);
  const options = uploaded ? [...others, uploaded] : others;
  const chosen = listed(options, values.idType);

  const goOn = (senderId: ChosenId) =>
    navigate('AddtionalInformation', { order: { sender, beneficiary, senderId } });

  function next() {
    if (passes({ idType: required(chosen) }) && chosen) goOn({ ...chosen, expiry: shown(chosen.expiry) });
  }

  return (
    <IdTabs
      sender={sender}
      choice={(heading, tabs) => (
        <SheetScreen heading={heading} foot={<StepButtons onNext={next} onCancel={closeFlow} />}>
          {tabs}
          <TextLink onPress={ids.reload}>Refresh ID List</TextLink>
          <RowDropdown
            {...field('idType')}
            label="ID Type"
            icon="ic_client"
            placeholder="Please select ID Type"
            {...ids}
            options={options}
          />
        </SheetScreen>
      )}
      upload={(heading, tabs, toChoice) => (
        <UploadId
          heading={heading}
          top={tabs}
          countries={countries}
          fetchTypes={FetchIdType}
          register={(id) => WesternUnionSubmitId(owner, id)}
          onRegistered={({ data }, { type, number, expiry, country }) => {
            const id = data.T_DATA?.id;
            if (id === undefined) return;
            const registered = { ...type, id, number, expiry: showDate(expiry, 'YYYY-MM-DD'), country };
            // Back leads to the known ones: by then it is one of them, and chosen.
            set({ idType: registered, uploaded: registered });
            toChoice();
            goOn(registered);
          }}
          onCancel={closeFlow}
        />
      )}
    />
  );
}

const closeFlow = () => startAgain('SendMoney');
