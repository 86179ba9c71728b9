import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TranslateYAnimated } from '../../../components/animation/TranslateYAnimated';
import { Button } from '../../../components/Button';
import { CancelButton } from '../../../components/CancelButton';
import { Colors } from '../../../components/Colors';
import { AnimatedInputAccSetting } from '../../../components/inputs/AnimatedInputAccSetting';
import { InputField } from '../../../components/inputs/InputField';
import { Regular } from '../../../components/letters';
import { Loading } from '../../../components/Loading';
import { SheetScreen } from '../../../components/SheetScreen';
import { useForm } from '../../../forms/useForm';
import { NavigationService } from '../../../navigation/NavigationService';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { useRequest } from '../../../store/useRequest';
import { required } from '../../../validators';
import type { Market } from '../Market';
import { NumberPad } from './NumberPad';

/** Sets what the agent adds to each fare of the market. */
export function Markup({ market }: { market: Market }) {
  const { markup: look } = market;
  const { FetchMarkup, UpdateMarkup } = market.requests;
  const [step, setStep] = useState<'Edit' | 'Proceed' | 'Save'>('Edit');
  /** the markup that holds, as far as it is known */
  const [current, setCurrent] = useState('');
  const { values, field, set, passes, clear } = useForm({ markup: '', transpass: '' });

  const fetching = useRequest(FetchMarkup, { onReply: ({ data }) => hold(data.MU) });
  const saving = useRequest(UpdateMarkup, {
    onTold: ({ data }) => hold(data.markup),
    onUnclear: () => {
      hold('');
      fetching.ask();
    },
  });
  useOnOpen(() => fetching.ask());

  function hold(markup: string) {
    setCurrent(markup);
    set({ markup, transpass: '' });
    setStep('Edit');
  }

  function enterAmount() {
    set({ markup: '' });
    setStep('Proceed');
  }

  function goOn() {
    if (step === 'Edit') enterAmount();
    else if (step === 'Proceed') {
      if (passes({ markup: required(/\d/.test(values.markup)) })) setStep('Save');
    } else if (passes({ transpass: required(values.transpass) })) {
      saving.ask(values.markup, values.transpass);
    }
  }

  function goBack() {
    clear();
    if (step === 'Edit') NavigationService.goBack();
    else if (step === 'Save') enterAmount();
    else {
      set({ markup: current });
      setStep('Edit');
    }
  }

  const MarkupField = look.hasLabelAbove ? InputField : AnimatedInputAccSetting;
  return (
    <>
      <SheetScreen
        isLocked={saving.isBusy}
        foot={
          <>
            {/* Each step has its own: a second tap on the last one presses nothing. */}
            <Button key={step} label={step} isLoad={saving.isBusy} color={Colors.white} onPress={goOn} />
            <CancelButton onPress={goBack} />
          </>
        }
      >
        <MarkupField {...field('markup')} label="Markup Price" icon="amount" disabled />
        <Text style={styles.note}>
          <Text style={styles.strong}>Note:</Text>
          {` The maximum markup price for ${look.limit}`}
        </Text>
        {step !== 'Edit' && (
          <TranslateYAnimated key={step} y={400} duration={400}>
            <View style={styles.entry}>
              {step === 'Proceed' ? (
                <NumberPad value={values.markup} onChange={field('markup').onChangeText} />
              ) : (
                <AnimatedInputAccSetting
                  {...field('transpass')}
                  label="Enter Transaction Password"
                  icon="lock"
                  hasPassword
                />
              )}
            </View>
          </TranslateYAnimated>
        )}
      </SheetScreen>
      <Loading isLoading={fetching.isBusy} />
    </>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: 12, ...Regular.note, lineHeight: 18, textAlign: 'center', color: Colors.text9 },
  strong: { fontFamily: 'Poppins-Medium' },
  entry: { paddingTop: 24 },
});
