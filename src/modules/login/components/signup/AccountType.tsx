import { ScrollView, StyleSheet } from 'react-native';

import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { useForm } from '../../../../forms/useForm';
import { visitor } from '../../visitor';
import { AccountCard } from './AccountCard';

const types = ['Retailer', 'Dealer'] as const;

/** Lets a visitor choose between the kinds of account. */
export function AccountType({ onNext }: { onNext: () => void }) {
  const { values, set } = useForm(visitor);
  const { acctype, viewmore } = values;

  function onSubmit() {
    onNext();
    set({ viewmore: '' });
  }

  return (
    <ScrollView role="radiogroup" aria-label="Account type" contentContainerStyle={styles.page}>
      {types
        .filter((type) => !viewmore || type === viewmore)
        .map((type) => (
          <AccountCard
            key={type}
            type={type}
            active={type === acctype && !viewmore}
            isOpen={type === viewmore}
            onPress={() => set({ acctype: type })}
            onShowMore={() => set({ acctype: type, viewmore: type })}
          />
        ))}
      <Button label={`Create ${acctype} Account`} style={styles.create} onPress={onSubmit} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, paddingTop: 40, gap: 50 },
  create: { backgroundColor: Colors.black },
});
