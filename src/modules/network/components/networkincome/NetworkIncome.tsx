import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import type { ButtonProps } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { DialogButton } from '../../../../components/dialogs/DialogButton';
import { Size } from '../../../../components/letters';
import { RecordCard } from '../../../../components/RecordCard';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useForm } from '../../../../forms/useForm';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { useWalletActions } from '../../../../store/wallets';
import { required } from '../../../../validators';
import { useActions } from '../../requests';
import { AmountDialog } from './AmountDialog';
import type { Payout } from './Payout';
import { ReviewDialog } from './ReviewDialog';

/** What the member has earned from the network, which can be converted here. */
export default function NetworkIncome() {
  const actions = useActions();
  const { fetchfund } = useWalletActions();
  const {
    availablebalance,
    cPoints = '',
    availablegc,
  } = useStore(({ network }) => network.FetchNetworkIncomeResponse.data);
  const { avalaible_MLM_fund, current_MLM_fund } = useStore(
    ({ network }) => network.FetchNetworkMlmIncomeResponse.data,
  );
  const income = useRequest(actions.FetchNetworkIncome);
  const mlmIncome = useRequest(actions.FetchNetworkMLMIncome);
  const refresh = () => {
    income.ask();
    mlmIncome.ask();
  };
  useOnOpen(refresh);

  const balances = {
    1: { available: availablebalance, current: cPoints },
    3: { available: avalaible_MLM_fund, current: current_MLM_fund },
  };
  const [payout, setPayout] = useState<Payout>();
  const [isReviewed, setIsReviewed] = useState(false);
  const { values, field, passes, empty } = useForm({ amount: '', transpass: '' });
  const converting = useRequest(actions.NetworkIncomeConvert, {
    onDone() {
      // Whoever has left it may be at another one.
      setPayout((open) => (open === payout ? undefined : open));
      refresh();
      fetchfund();
    },
    onUnclear: refresh,
  });

  function start(next: Payout) {
    setPayout(next);
    setIsReviewed(false);
    empty();
  }

  function review() {
    const { amount } = values;
    const isEnough = Number(amount) >= 100;
    if (passes({ amount: [required(amount), !isEnough && 'You have entered less than 100'] })) {
      setIsReviewed(true);
    }
  }

  function submit({ type }: Payout) {
    const { amount, transpass } = values;
    if (passes({ transpass: required(transpass) })) {
      converting.ask({ amount, payout_type: type }, transpass);
    }
  }

  return (
    <>
      <SheetScreen heading="Network Income">
        <RecordCard
          title="Network Income"
          badge={<PayoutButton label="VelmoraPay" onPress={() => start({ type: 1 })} />}
          rows={[
            ['Available', `PHP ${availablebalance ?? ''}`],
            ['Current', `PHP ${cPoints}`],
          ]}
        />
        <Text style={styles.note}>GC income is for Velmora Shop and Tarvo only.</Text>
        <RecordCard
          title="GC Income"
          badge={<PayoutButton label="Claim" disabled />}
          rows={[
            ['Available', availablegc],
            ['Current', `PHP ${cPoints}`],
          ]}
        />
        <RecordCard
          title="MLM Income"
          badge={<PayoutButton label="Cheque" onPress={() => start({ type: 3 })} />}
          rows={[
            ['Available', avalaible_MLM_fund],
            ['Current', current_MLM_fund],
          ]}
        />
      </SheetScreen>
      {payout && !isReviewed && (
        <AmountDialog
          payout={payout}
          amount={field('amount')}
          onSubmit={review}
          onClose={() => setPayout(undefined)}
        />
      )}
      {payout && isReviewed && (
        <ReviewDialog
          payout={payout}
          balance={balances[payout.type]}
          amount={values.amount}
          password={field('transpass')}
          isBusy={converting.isBusy}
          onSubmit={() => submit(payout)}
          onBack={() => {
            setIsReviewed(false);
            empty('transpass');
          }}
          onClose={() => setPayout(undefined)}
        />
      )}
    </>
  );
}

function PayoutButton(button: ButtonProps) {
  return <DialogButton {...button} style={styles.button} labelStyle={styles.label} />;
}

const styles = StyleSheet.create({
  button: { minWidth: 108, height: 44, paddingHorizontal: 8 },
  label: { fontSize: Size.text },
  note: {
    marginVertical: 8,
    fontFamily: 'Poppins-Italic',
    fontSize: Size.note,
    textAlign: 'right',
    color: Colors.error,
  },
});
