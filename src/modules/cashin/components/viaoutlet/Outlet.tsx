import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { Button } from '../../../../components/Button';
import { ImgResource } from '../../../../components/ImgResource';
import { AnimatedInput } from '../../../../components/inputs/AnimatedInput';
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
      <Image source={ImgResource.get('velmoralogo')} style={styles.logo} resizeMode="contain" />
      <OutletBalance />
      <AnimatedInput
        label="Enter Amount to Cash In"
        icon="moneyicon"
        keyboardType="decimal-pad"
        value={amount}
        onChangeText={setAmount}
      />
      <Image source={ImgResource.get('searchneaby')} style={styles.search} resizeMode="contain" />
      <FeeNote />
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  logo: { width: 120, height: 50, alignSelf: 'center' },
  search: { width: '100%', height: 120, marginTop: 20 },
});
