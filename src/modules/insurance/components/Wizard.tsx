import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useForm } from '../../../forms/useForm';
import { PageHeading } from '../../../components/PageHeading';
import { Sheet } from '../../../components/Sheet';
import { TabStrip } from '../../../components/TabStrip';
import { useDraftEnd } from '../../../store/draft';
import { useStore } from '../../../store/store';
import type { Choice, Insurer } from '../Insurer';
import { entered, insuredBy } from '../order';
import { AssuredDetails } from './AssuredDetails';
import { BeneficiaryDetails } from './BeneficiaryDetails';
import { CoveragePage } from './CoveragePage';
import { PolicyOption } from './PolicyOption';

const steps = {
  policy: { title: 'Policy Option' },
  assured: { title: 'Assured Details' },
  beneficiary: { title: 'Beneficiary Details' },
};

/** The steps of a purchase, all on one screen: Back leaves them, and what was entered is forgotten. */
export function Wizard<Terms extends object>({ insurer }: { insurer: Insurer<Terms> }) {
  const [step, setStep] = useState<keyof typeof steps | 'coverage'>('policy');
  const [choice, setChoice] = useState<Choice>({});
  const [columns, setColumns] = useState(2);
  const slots = useStore(({ insurance }) => insurance);
  const { values } = useForm(entered);
  useDraftEnd(entered);

  const offer = insurer.offers(slots).find(({ id }) => id === choice.id);
  const coverages = choice.id === undefined ? undefined : insurer.coverages?.(choice.id, slots);
  const terms = insurer.terms(choice, slots);
  const openSummary = () => terms && insurer.openSummary({ ...insuredBy(values), ...terms });

  return (
    <Sheet>
      {insurer.middleNames && (
        <View style={styles.top}>
          <PageHeading title={insurer.name} />
          <TabStrip tabs={Object.values(steps)} active={steps[step === 'coverage' ? 'policy' : step]} />
        </View>
      )}
      {step === 'policy' && (
        <PolicyOption
          insurer={insurer}
          offers={insurer.offers(slots)}
          chosen={offer}
          // Another policy has coverages and prices of its own.
          onChoose={({ id }) => id !== choice.id && setChoice({ id })}
          columns={columns}
          onChangeColumns={setColumns}
          onNext={() => setStep(coverages ? 'coverage' : 'assured')}
        />
      )}
      {step === 'coverage' && (
        <CoveragePage
          policy={choice.id}
          coverages={coverages}
          chosen={coverages?.find(({ id }) => id === choice.coverage)}
          onChoose={({ id }) => setChoice({ ...choice, coverage: id })}
          onNext={() => setStep('assured')}
          onCancel={() => {
            setChoice({});
            setStep('policy');
          }}
        />
      )}
      {step === 'assured' && offer && (
        <AssuredDetails
          insurer={insurer}
          offer={offer}
          isSettled={terms !== undefined}
          onNext={insurer.middleNames ? () => setStep('beneficiary') : openSummary}
          onCancel={() => {
            if (!insurer.keepsChoice) setChoice({});
            setStep('policy');
          }}
        />
      )}
      {step === 'beneficiary' && (
        <BeneficiaryDetails
          middleNames={insurer.middleNames}
          onNext={openSummary}
          onCancel={() => setStep('assured')}
        />
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  top: { paddingTop: 20, paddingHorizontal: 20 },
});
