import { useState } from 'react';

import { Button } from '../../../../components/Button';
import { AnimatedInput } from '../../../../components/inputs/AnimatedInput';
import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { SheetScreen } from '../../../../components/SheetScreen';
import { Total } from '../../../../flows/payment/Total';
import { moneyText, pesos } from '../../../../money';
import { useParams } from '../../../../navigation/useParams';
import { outletFee, withOutletFee } from '../../outletFee';
import { type CashInRoutes, navigate } from '../../routes';
import { FeeNote } from './FeeNote';
import { OutletBalance } from './OutletBalance';

export default function OutletSummary() {
  const { amount, total } = withOutletFee(useParams<CashInRoutes['OutletSummary']>().amount);
  const [password, setPassword] = useState('');
  const open = () => navigate('OutletSuccess', { amount: moneyText(total) });
  return (
    <SheetScreen
      heading="Transaction Summary"
      foot={
        <>
          <Total fees={[['Transaction Fee', pesos(outletFee)]]} total={pesos(total)} />
          <Button label="Proceed" onPress={open} />
        </>
      }
    >
      <OutletBalance />
      <ReadOnlyField label="Transaction Type" value="Cash In via Velmora Outlet" />
      <ReadOnlyField label="Amount" value={pesos(amount)} />
      <AnimatedInput
        label="Transaction Password"
        icon="lockicon"
        secureTextEntry
        value={password}
        onChangeText={setPassword}
      />
      <FeeNote />
    </SheetScreen>
  );
}
