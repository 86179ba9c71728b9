import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { SectionHeading } from '../../../../components/SectionHeading';
import { TextLink } from '../../../../components/TextLink';
import { beneficiaryName, type FoundRemittance } from '../../../../flows/clients/cebuana';
import type { IdOwner, RegisteredId } from '../../../../flows/clients/idRequests';
import { listed, RowDropdown } from '../../../../flows/clients/RowDropdown';
import { useRegisteredIds } from '../../../../flows/clients/useRegisteredIds';
import { Subject } from '../../../../flows/payment/Subject';
import { TransactionSummary } from '../../../../flows/payment/TransactionSummary';
import { useForm } from '../../../../forms/useForm';
import { moneyText, pesos } from '../../../../money';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useRequest } from '../../../../store/useRequest';
import { required } from '../../../../validators';
import { useActions } from '../../requests';

interface ChooseIdProps {
  remittance: FoundRemittance;
  /** the beneficiary */
  owner: IdOwner;
  top: ReactNode;
}

/** Pays the remittance out for one of the beneficiary's IDs. */
export function ChooseId({ remittance, owner, top }: ChooseIdProps) {
  const { Rates = {} } = remittance;
  const { CebuanaFetchAvailableId, SubmitCebuanaRemittancePayout } = useActions();
  const paying = useRequest(SubmitCebuanaRemittancePayout);
  const ids = useRegisteredIds(CebuanaFetchAvailableId, owner);
  const form = useForm(blank);
  const id = listed(ids.options, form.values.id);

  return (
    <TransactionSummary
      heading={null}
      missingPassword="This field is required."
      total={pesos(Rates.PA)}
      buttonLabel="Register"
      request={paying}
      form={form}
      rules={[{ id: required(id) }]}
      hasEye
      onConfirm={(password) => id && paying.ask(remittance, id, password)}
      onCancel={NavigationService.goBack}
    >
      {top}
      <Subject style={styles.subject}>
        {[remittance.refNo, beneficiaryName(remittance.Beneficiary ?? {})].join('\n')}
      </Subject>
      <SectionHeading title="Identification Details">
        <TextLink onPress={ids.reload}>Refresh ID List</TextLink>
      </SectionHeading>
      <RowDropdown
        {...form.field('id')}
        label="ID Type"
        icon="ic_client"
        placeholder="Please select ID"
        {...ids}
      />
      <ReadOnlyField label="Currency" value={Rates.CUR_CODE} />
      <ReadOnlyField label="Principal Amount" value={moneyText(Rates.PA)} />
    </TransactionSummary>
  );
}

const blank = { id: undefined as RegisteredId | undefined, password: '' };

const styles = StyleSheet.create({ subject: { marginTop: 16 } });
