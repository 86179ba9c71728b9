import { useEffect, useState } from 'react';

import { Button } from '../../../../components/Button';
import { CancelButton } from '../../../../components/CancelButton';
import { Colors } from '../../../../components/Colors';
import { FormFields, type FormField } from '../../../../components/inputs/FormFields';
import { InputDropdown } from '../../../../components/inputs/InputDropdown';
import { useForm } from '../../../../components/inputs/useForm';
import { SectionHeading } from '../../../../components/SectionHeading';
import { SheetScreen } from '../../../../components/SheetScreen';
import type { RemittanceClient } from '../../../../flows/clients/RemittanceClient';
import { listed, RowDropdown } from '../../../../flows/clients/RowDropdown';
import { heldPassword } from '../../../../flows/payment/heldPassword';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useStore } from '../../../../store/store';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { required } from '../../../../validators';
import { useActions } from '../../requests';
import type { ActiveBank, SenderBankId } from '../../requests/bank';
import { navigate } from '../../routes';
import { amountField } from '../../transfers/amountField';
import { NewBankId } from './NewBankId';

interface BankDetailsProps {
  sender: RemittanceClient;
  beneficiary: RemittanceClient;
}

/** Takes the account and the amount of a credit, and for some banks more about the sender. */
export function BankDetails({ sender, beneficiary }: BankDetailsProps) {
  const member = useSession();
  const { getBank, fetchUserIds, sendCTB } = useActions();
  const isCrediting = useStore(({ sendmoney }) => sendmoney.confirmCTB.isLoad);
  const [isAddingId, setIsAddingId] = useState(false);
  const { values, field, passes } = useForm(blank);

  // What was listed stays while it is asked for anew.
  const [banks, setBanks] = useState<BankRow[]>([]);
  const [ids, setIds] = useState<IdRow[]>([]);
  const bankList = useRequest(getBank, { onReply: ({ data }) => setBanks((data.B_DATA ?? []).map(bankRow)) });
  const idList = useRequest(fetchUserIds, {
    onReply: ({ data }) => setIds((data.T_DATA ?? []).map(idRow)),
    showsRefusal: true, // it only says that there are none
  });
  const refresh = () => {
    idList.ask(member, sender);
    bankList.ask(member);
  };
  useOnOpen(refresh);

  const bank = listed(banks, values.bank);
  const id = listed(ids, values.id);
  const wantsIdentity = bank?.group === 'DIGIBANKER';

  const pricing = useRequest(sendCTB, {
    onReply: (credit) => navigate('TransactionSummary', { credit }),
  });
  useEffect(() => heldPassword.forget, []);

  function next() {
    const { birthplace, nationality, work, sourceOfFund, country, accountno, amount, transpass } = values;
    const isRight = passes({
      bank: required(bank),
      ...(wantsIdentity && {
        birthplace: required(birthplace),
        nationality: required(nationality),
        work: required(work),
        sourceOfFund: required(sourceOfFund),
        country: required(country),
        id: required(id),
      }),
      accountno: required(accountno),
      amount: required(amount),
      transpass: required(transpass),
    });
    if (!isRight || !bank) return;
    heldPassword.hold(transpass);
    const identity =
      wantsIdentity && country && id
        ? { birthplace, nationality, work, sourceOfFund, country: country.code, id }
        : undefined;
    pricing.ask({ sender, beneficiary, amount, bank, accountno, identity }, member, transpass);
  }

  return (
    <>
      <SheetScreen
        heading="Bank Details"
        refresh={{ isRefreshing: bankList.isBusy || idList.isBusy, onRefresh: refresh }}
        foot={
          <>
            <Button label="Next" isLoad={pricing.isBusy || isCrediting} color={Colors.white} onPress={next} />
            <CancelButton onPress={NavigationService.goBack} />
          </>
        }
      >
        <RowDropdown {...field('bank')} placeholder="Select Bank" rows={banks} />
        {wantsIdentity && (
          <>
            <SectionHeading title="Additional Sender Details" />
            <FormFields fields={identityFields} field={field} />
            <InputDropdown
              {...field('country')}
              value={values.country?.name}
              placeholder="Country"
              options={countries}
            />
            <RowDropdown {...field('id')} placeholder="Primary ID" rows={ids} />
            <Button label="Add New ID" onPress={() => setIsAddingId(true)} />
          </>
        )}
        <FormFields fields={creditFields} field={field} />
      </SheetScreen>
      <NewBankId
        sender={sender}
        visible={isAddingId}
        onClose={() => setIsAddingId(false)}
        onRegistered={() => idList.ask(member, sender)}
      />
    </>
  );
}

const bankRow = (bank: ActiveBank) => ({ ...bank, id: bank.BANK_ID, description: bank.BANK_DESCRIPTION });
const idRow = (id: SenderBankId) => ({ ...id, id: id.number });

type BankRow = ReturnType<typeof bankRow>;
type IdRow = ReturnType<typeof idRow>;

const countries = [
  { name: 'Philippines', code: 'PH' },
  { name: 'Singapore', code: 'SG' },
  { name: 'Qatar', code: 'QA' },
];

const blank = {
  bank: undefined as BankRow | undefined,
  birthplace: '',
  nationality: '',
  work: '',
  sourceOfFund: '',
  country: undefined as (typeof countries)[number] | undefined,
  id: undefined as IdRow | undefined,
  accountno: '',
  amount: '',
  transpass: '',
};

const identityFields: FormField<typeof blank>[] = [
  { name: 'birthplace', label: 'Sender Birthplace' },
  { name: 'nationality', label: 'Sender Nationality' },
  { name: 'work', label: 'Sender Work' },
  { name: 'sourceOfFund', label: 'Source of Fund' },
];

const creditFields: FormField<typeof blank>[] = [
  { name: 'accountno', label: 'Account Number' },
  amountField,
  { name: 'transpass', label: 'Transaction Password', kind: 'password', icon: 'translock' },
];
