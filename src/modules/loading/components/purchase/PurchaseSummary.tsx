import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { shown } from '../../../../api/answers';
import { AnimatedInput } from '../../../../components/inputs/AnimatedInput';
import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { AvailableBalance } from '../../../../flows/payment/AvailableBalance';
import { TransactionSummary } from '../../../../flows/payment/TransactionSummary';
import type { Form } from '../../../../forms/Form';
import { useForm } from '../../../../forms/useForm';
import { centavos } from '../../../../money';
import { deeds } from '../../../../store/deeds';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { useWallet } from '../../../../store/useWallet';
import { required } from '../../../../validators';
import type { Choice, Purchase } from '../../plans';
import { useActions } from '../../requests';
import type { Product } from './Product';

interface PurchaseSummaryProps<Tab extends object, Plan extends object> extends Choice<Tab, Plan> {
  product: Product<Tab, Plan>;
  entered: Form<{ mobile: string; password: string }>;
}

/** Shows the chosen plan, and buys it for a mobile number. */
export function PurchaseSummary<Tab extends object, Plan extends object>({
  product,
  entered,
  cardType,
  loadType,
}: PurchaseSummaryProps<Tab, Plan>) {
  const { wallet, hasCurrency, price, isTested, number } = product;
  const actions = useActions();
  const record = useStore(({ login }) => login.session);
  const { balance } = useWallet(wallet);
  const form = useForm(entered);
  const { key: screen } = useRoute();
  // Whoever comes back approves anew. A load that is on its way has its number: the next may be for somebody else.
  useEffect(
    () => () => (deeds.isSendingFrom(screen) ? entered.empty() : entered.empty('password')),
    [entered, screen],
  );
  const { mobile } = form.values;
  const buying = useRequest((purchase: Purchase<Tab, Plan>) => product.buy(actions, purchase, record));
  const isTooDear = isTested && centavos(price(loadType)) > centavos(balance);
  return (
    <TransactionSummary
      form={form}
      rules={[{ mobile: [required(mobile), number.isInvalid(mobile) && number.message] }, 'first']}
      missingPassword="This field is required."
      obstacle={isTooDear && 'Insufficient balance'}
      fees={[['Transaction Fee', product.fee]]}
      total={product.total(loadType)}
      buttonLabel="Confirm"
      request={buying}
      onConfirm={(transpass) => buying.ask({ cardType, loadType, mobile, transpass, wallet })}
    >
      <AvailableBalance wallet={wallet} hasCurrency={hasCurrency} />
      {product.summary({ cardType, loadType }, shown(record.EMAIL)).map(([label, value]) => (
        <ReadOnlyField key={label} label={label} value={value} />
      ))}
      {product.amount && <ReadOnlyField label="Amount" value={product.amount(loadType)} isFigure />}
      <AnimatedInput
        {...form.field('mobile')}
        label="Mobile Number"
        icon="hashtag"
        keyboardType="numeric"
        filter={number.filter}
      />
    </TransactionSummary>
  );
}
