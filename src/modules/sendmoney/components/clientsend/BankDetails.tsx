import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '../../../../components/Button';
import { answerAll } from '../../../../components/inputs/answerAll';
import { FormFields, type FieldTable } from '../../../../components/inputs/FormFields';
import { FloatingDropdown } from '../../../../components/inputs/FloatingDropdown';
import { useDraft } from '../../../../forms/Draft';
import { useForm } from '../../../../forms/useForm';
import { SectionHeading } from '../../../../components/SectionHeading';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { ownerOf } from '../../../../flows/clients/ownerOf';
import type { ForBoth } from '../../../../flows/clients/routes';
import { listed, RowDropdown } from '../../../../flows/clients/RowDropdown';
import { reloadMissing, useChoices } from '../../../../flows/useChoices';
import { useRegisteredIds } from '../../../../flows/clients/useRegisteredIds';
import { useQuote } from '../../../../flows/payment/useQuote';
import { NavigationService } from '../../../../navigation/NavigationService';
import { usePasswordEnd } from '../../../../store/draft';
import { amountRules, required, validators } from '../../../../validators';
import type { SenderDetails } from '../../records/bank';
import { useActions } from '../../requests';
import { navigate } from '../../routes';
import { amountField } from '../../transfers/amountField';
import { bankOrder, bankRow, countries, idRow } from './bankOrder';
import { NewBankId } from './NewBankId';

/** Takes the account and the amount of a credit, and for some banks more about the sender. */
export function BankDetails({ sender, beneficiary }: ForBoth) {
  const { getBank, fetchUserIds, sendCTB } = useActions();
  const [isAddingId, setIsAddingId] = useState(false);
  const { values, field, passes } = useForm(bankOrder);
  usePasswordEnd(useDraft(bankOrder), 'transpass');

  const banks = useChoices(getBank, ({ data }) => data.B_DATA?.map(bankRow));
  const { options, ...ids } = useRegisteredIds(fetchUserIds, ownerOf(sender));
  const idRows = options.map(idRow);
  const refresh = () => {
    ids.reload();
    banks.reload();
  };

  const bank = listed(banks.options, values.bank);
  const id = listed(idRows, values.id);
  const wantsIdentity = bank?.group === 'DIGIBANKER';

  const pricing = useQuote(sendCTB, (credit) => navigate('TransactionSummary', { credit }));

  function next() {
    const { bank: _, id: __, country, birthplace, nationality, work, sourceOfFund, ...told } = values;
    const { transpass, ...asked } = told;
    reloadMissing(banks);
    const isRight = passes({
      bank: required(bank),
      ...(wantsIdentity && {
        ...answerAll(identityFields, values),
        country: required(country),
        id: required(id),
      }),
      ...answerAll(creditFields, values),
      amount: amountRules(asked.amount),
    });
    if (!isRight || !bank) return;
    const details = { birthplace, nationality, work, sourceOfFund };
    const identity = wantsIdentity && country && id ? { ...details, country: country.code, id } : undefined;
    pricing.ask({ sender, beneficiary, bank, identity, ...asked }, transpass);
  }

  return (
    <>
      <SheetScreen
        heading="Bank Details"
        isLocked={pricing.isBusy}
        refresh={{ isRefreshing: banks.isLoading || ids.isLoading, onRefresh: refresh }}
        foot={<StepButtons isBusy={pricing.isBusy} onNext={next} onCancel={NavigationService.goBack} />}
      >
        <RowDropdown {...field('bank')} label="Bank" icon="bankicon" placeholder="Select Bank" {...banks} />
        {wantsIdentity && (
          <>
            <SectionHeading title="Additional Sender Details" />
            <FormFields fields={identityFields} field={field} />
            <FloatingDropdown {...field('country')} label="Country" icon="place" options={countries} />
            <RowDropdown {...field('id')} label="Primary ID" icon="ic_client" {...ids} options={idRows} />
            <Button label="Add New ID" isPale style={styles.add} onPress={() => setIsAddingId(true)} />
          </>
        )}
        <FormFields fields={creditFields} field={field} />
      </SheetScreen>
      <NewBankId sender={sender} visible={isAddingId} onClose={() => setIsAddingId(false)} />
    </>
  );
}

const identityFields: FieldTable<SenderDetails> = {
  birthplace: { label: 'Sender Birthplace', icon: 'place' },
  nationality: { label: 'Sender Nationality', icon: 'user' },
  work: { label: 'Sender Work', icon: 'occu' },
  sourceOfFund: { label: 'Source of Fund', icon: 'amount' },
};

const creditFields: Partial<FieldTable<typeof bankOrder.initial>> = {
  accountno: { label: 'Account Number', icon: 'hashtag', filter: validators.numberWithLetters },
  amount: amountField,
  transpass: { label: 'Transaction Password', kind: 'password', icon: 'translock' },
};

const styles = StyleSheet.create({ add: { marginVertical: 8 } });
