import { useEffect } from 'react';

import { Button } from '../../../../components/Button';
import { CancelButton } from '../../../../components/CancelButton';
import { Colors } from '../../../../components/Colors';
import { FormFields, type FormField } from '../../../../components/inputs/FormFields';
import { useForm } from '../../../../components/inputs/useForm';
import { SheetScreen } from '../../../../components/SheetScreen';
import type { IdType } from '../../../../flows/clients/idRequests';
import type { RemittanceClient } from '../../../../flows/clients/RemittanceClient';
import { listed, RowDropdown } from '../../../../flows/clients/RowDropdown';
import { heldPassword } from '../../../../flows/payment/heldPassword';
import { useShowError } from '../../../../flows/payment/useShowError';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useStore } from '../../../../store/store';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { required } from '../../../../validators';
import { useActions } from '../../requests';
import { navigate } from '../../routes';
import { amountField } from '../../transfers/amountField';

interface PadalaDetailsProps {
  sender: RemittanceClient;
  beneficiary: RemittanceClient;
}

/** Takes the amount of a padala, and notes the ID that the sender has shown at the counter. */
export function PadalaDetails({ sender, beneficiary }: PadalaDetailsProps) {
  const member = useSession();
  const { FetchIdType, sendVudevPadala } = useActions();
  const isSending = useStore(({ sendmoney }) => sendmoney.SendVudevPadalaConfirmResponse.isLoad);
  const { values, field, passes } = useForm(blank);
  const showError = useShowError();

  const typeList = useRequest(FetchIdType, { onFailure: showError });
  useOnOpen(() => typeList.ask(member));
  const types = typeList.reply?.data.T_DATA ?? [];

  const pricing = useRequest(sendVudevPadala, {
    onReply: (padala) => navigate('FinalSummary', { padala }),
    onFailure: showError,
  });
  useEffect(() => heldPassword.forget, []);

  function next() {
    const { idNumber, amount, transpass } = values;
    const isRight = passes({
      idType: required(listed(types, values.idType)),
      idNumber: required(idNumber),
      amount: required(amount),
      transpass: required(transpass),
    });
    if (!isRight) return;
    heldPassword.hold(transpass);
    pricing.ask({ sender, beneficiary, amount }, member, transpass);
  }

  return (
    <SheetScreen
      heading={`${sender.fullname} ID`}
      foot={
        <>
          <Button label="Next" isLoad={pricing.isBusy || isSending} color={Colors.white} onPress={next} />
          <CancelButton onPress={() => navigate('SendMoney')} />
        </>
      }
    >
      <RowDropdown {...field('idType')} label="ID Type" placeholder="Please select ID Type" rows={types} />
      <FormFields fields={fields} field={field} />
    </SheetScreen>
  );
}

const blank = { idType: undefined as IdType | undefined, idNumber: '', amount: '', transpass: '' };

const fields: FormField<typeof blank>[] = [
  { name: 'idNumber', label: 'ID Number' },
  amountField,
  { name: 'transpass', label: 'Transaction Password', kind: 'password', icon: 'translock' },
];
