import { AnimatedInputAccSetting } from '../../../../components/inputs/AnimatedInputAccSetting';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { PartnerHeading } from '../../../../flows/clients/PartnerHeading';
import { listed, RowDropdown } from '../../../../flows/clients/RowDropdown';
import { reloadMissing, useChoices } from '../../../../flows/useChoices';
import { useQuote } from '../../../../flows/payment/useQuote';
import { useForm } from '../../../../forms/useForm';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useStore } from '../../../../store/useStore';
import { amountRules, required } from '../../../../validators';
import type { CebuanaClients, CebuanaCurrency } from '../../records/cebuana';
import { useActions } from '../../requests';
import { navigate } from '../../routes';
import { amountField } from '../../transfers/amountField';

/** Takes what shall be sent, and asks what that will cost. */
export function AmountAndCurrency({ sender, beneficiary }: CebuanaClients) {
  const { FetchCebuanaCurrency, FetchCebuanaDomesticRates } = useActions();
  const { values, field, passes, empty } = useForm(blank);

  const currencies = useChoices(
    FetchCebuanaCurrency,
    ({ data }) => data.C_DATA?.map(currencyRow),
    useStore(({ sendmoney }) => sendmoney.CurrencyCebuanaResponse),
  );
  const currency = listed(currencies.options, values.currency);

  const pricing = useQuote(FetchCebuanaDomesticRates, (order) => {
    navigate('CebuanaTotalSummary', { order });
    empty();
  });

  function submit() {
    reloadMissing(currencies);
    const { currency: _, amount, ...others } = values;
    const isRight = passes({ currency: required(currency), amount: amountRules(amount) });
    if (!isRight || !currency) return;
    pricing.ask({ sender, beneficiary, amount, currency, ...(others satisfies Record<string, never>) });
  }

  return (
    <SheetScreen
      isLocked={pricing.isBusy}
      foot={
        <StepButtons
          label="Submit"
          isBusy={pricing.isBusy}
          onNext={submit}
          onCancel={NavigationService.goBack}
        />
      }
    >
      <PartnerHeading title="Velmora to Cebuana" logo="cebuana" />
      <RowDropdown
        {...field('currency')}
        label="Currency"
        icon="amount"
        placeholder="Please select currency"
        {...currencies}
      />
      <AnimatedInputAccSetting {...amountField} {...field('amount')} />
    </SheetScreen>
  );
}

const currencyRow = (currency: CebuanaCurrency) => ({
  ...currency,
  id: currency.CUR_ID,
  description: currency.CUR_DESC,
});

const blank = { currency: undefined as ReturnType<typeof currencyRow> | undefined, amount: '' };
