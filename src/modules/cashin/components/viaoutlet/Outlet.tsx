import { StyleSheet } from 'react-native';

import { Button } from '../../../../components/Button';
import { AnimatedInput } from '../../../../components/inputs/AnimatedInput';
import { Picture } from '../../../../components/Picture';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useForm } from '../../../../forms/useForm';
import { navigate } from '../../routes';
import { FeeNote } from './FeeNote';
import { OutletBalance } from './OutletBalance';

export default function Outlet() {
  const { values, field } = useForm({ amount: '' });
  return (
    <SheetScreen
      heading="Cash In via Outlet"
      foot={<Button label="Proceed" onPress={() => navigate('OutletSummary', values)} />}
    >
      <Picture name="velmoralogo" style={styles.logo} />
      <OutletBalance />
      <AnimatedInput
        {...field('amount')}
        label="Enter Amount to Cash In"
        icon="moneyicon"
        keyboardType="decimal-pad"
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
