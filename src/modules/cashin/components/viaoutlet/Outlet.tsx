import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '../../../../components/Button';
import { AnimatedInput } from '../../../../components/inputs/AnimatedInput';
import { Picture } from '../../../../components/Picture';
import { SheetScreen } from '../../../../components/SheetScreen';
import { navigate } from '../../routes';
import { FeeNote } from './FeeNote';
import { OutletBalance } from './OutletBalance';

export default function Outlet() {
  const [amount, setAmount] = useState('');
  return (
    <SheetScreen
      heading="Cash In via Outlet"
      foot={<Button label="Proceed" onPress={() => navigate('OutletSummary', { amount })} />}
    >
      <Picture name="velmoralogo" style={styles.logo} />
      <OutletBalance />
      <AnimatedInput
        label="Enter Amount to Cash In"
        icon="moneyicon"
        keyboardType="decimal-pad"
        value={amount}
        onChangeText={setAmount}
      />
      <Picture name="searchneaby" style={styles.search} />
      <FeeNote />
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  logo: { width: 120, height: 50, alignSelf: 'center' },
  search: { width: '100%', height: 120, marginTop: 20 },
});
