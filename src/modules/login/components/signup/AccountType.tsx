import { use } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { AccountCard } from './AccountCard';
import { HEADER_HEIGHT } from './HeaderBar';
import { SignupContext } from './SignupContext';

const types = ['Retailer', 'Dealer'] as const;

/** Lets a visitor choose between the kinds of account. */
export function AccountType() {
  const { indexScreen, setIndexScreen, acctype, setAcctype, viewmore, setViewMore } = use(SignupContext);

  function onSubmit() {
    setIndexScreen(indexScreen + 1);
    setViewMore('');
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
            onPress={() => setAcctype(type)}
            onShowMore={() => {
              setAcctype(type);
              setViewMore(type);
            }}
          />
        ))}
      <Button label={`Create ${acctype} Account`} style={styles.create} onPress={onSubmit} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, paddingTop: HEADER_HEIGHT + 30, gap: 50 },
  create: { backgroundColor: Colors.black },
});
