import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '../../../../components/IconButton';
import { SectionHeading } from '../../../../components/SectionHeading';
import {
  cebuanaBeneficiaries,
  type CebuanaBeneficiary,
  type CebuanaSender,
} from '../../../../flows/clients/cebuana';
import { ClientChoice } from '../../../../flows/clients/ClientChoice';
import { useRequest } from '../../../../store/useRequest';
import { useActions } from '../../requests';

interface BeneficiaryChoiceProps {
  service: string;
  sender: CebuanaSender;
  onNew: () => void;
  /** before all else, also when nobody is chosen */
  onLeave?: () => void;
  onNext: (beneficiary: CebuanaBeneficiary) => void;
  nextLabel?: string;
  /** stands above the search: the sender's lines, and what the choice is for */
  children: ReactNode;
}

/** Lists those to whom the sender may send. */
export function BeneficiaryChoice({ sender, onNew, onLeave, children, ...choice }: BeneficiaryChoiceProps) {
  const { SearchBeneficiaryCebuana } = useActions();
  const search = useRequest(SearchBeneficiaryCebuana);
  const isListed = search.isBusy || search.reply !== undefined;
  return (
    <ClientChoice
      {...choice}
      logo="cebuana"
      person="Beneficiary"
      records={cebuanaBeneficiaries}
      search={search}
      isListed={isListed}
      onLeave={() => {
        search.cancel();
        onLeave?.();
      }}
    >
      {children}
      <View style={styles.row}>
        <IconButton
          logo="search"
          label="Search Beneficiary"
          isPale
          isLoad={search.isBusy}
          style={styles.search}
          onPress={() => search.ask(sender)}
        />
        <IconButton
          label="New"
          isPale
          style={styles.new}
          onPress={() => {
            search.cancel();
            onNew();
          }}
        />
      </View>
      {isListed && <SectionHeading title="Beneficiary Search Result" />}
    </ClientChoice>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginTop: 8 },
  search: { flex: 2, paddingHorizontal: 10 },
  new: { flex: 1 },
});
