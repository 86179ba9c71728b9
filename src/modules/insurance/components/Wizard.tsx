import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isSessionLost } from '../../../api/RequestError';
import { Colors } from '../../../components/Colors';
import { PageHeading } from '../../../components/PageHeading';
import { Sheet } from '../../../components/Sheet';
import { TabStrip } from '../../../components/TabStrip';
import { useDraft } from '../../../forms/Draft';
import { useForm } from '../../../forms/useForm';
import { useKept } from '../../../forms/useKept';
import { useSteps } from '../../../components/useSteps';
import { useDraftEnd } from '../../../store/draft';
import { useErrorHandler } from '../../../store/reportError';
import { useRequest } from '../../../store/useRequest';
import type { Choice, Insurer } from '../Insurer';
import { entered, insuredBy } from '../order';
import { useActions } from '../requests';
import { AssuredDetails } from './AssuredDetails';
import { BeneficiaryDetails } from './BeneficiaryDetails';
import { CoveragePage } from './CoveragePage';
import { PolicyOption } from './PolicyOption';

type Step = 'policy' | 'coverage' | 'assured' | 'beneficiary';

const tabs = [{ title: 'Policy Option' }, { title: 'Assured Details' }, { title: 'Beneficiary Details' }];

/** The steps of a purchase, all on one screen: Back leaves them, and what was entered is forgotten. */
export function Wizard<Terms extends object>({ insurer }: { insurer: Insurer<Terms> }) {
  const [step, go] = useState<Step>('policy');
  const [choice, setChoice] = useKept<Choice>('choice', {});
  const [columns, setColumns] = useState(2);
  const actions = useActions();
  const handleError = useErrorHandler();
  const listing = useRequest(() => insurer.ask(actions), {
    onFailure: (error) => (!insurer.isKnown || isSessionLost(error)) && handleError(error),
  });
  const settling = useRequest(async () => insurer.askTerms?.(actions, choice.id ?? ''));
  const { values } = useForm(entered);
  useDraftEnd(useDraft(entered));

  const offers = insurer.offers(listing.reply);
  const offer = offers.find(({ id }) => id === choice.id);
  const coverages = choice.id === undefined ? undefined : insurer.coverages?.(choice.id, listing.reply);
  const terms = insurer.terms(choice, listing.reply, settling.reply);
  const openSummary = () => terms && insurer.openSummary({ ...insuredBy(values), ...terms });

  const { page, row } = useSteps(
    {
      policy: {
        tab: 0,
        show: () => (
          <PolicyOption
            insurer={insurer}
            offers={offers}
            asking={listing}
            chosen={offer}
            // Another policy has coverages and prices of its own.
            onChoose={({ id }) => id !== choice.id && setChoice({ id })}
            columns={columns}
            onChangeColumns={setColumns}
            onNext={() => go(coverages ? 'coverage' : 'assured')}
          />
        ),
      },
      coverage: {
        tab: 0,
        name: 'Choose Coverage',
        back() {
          setChoice({});
          go('policy');
        },
        show: (way) => (
          <CoveragePage
            {...way}
            policy={choice.id}
            coverages={coverages}
            chosen={coverages?.find(({ id }) => id === choice.coverage)}
            onChoose={({ id }) => setChoice({ ...choice, coverage: id })}
          />
        ),
      },
      assured: {
        tab: 1,
        back() {
          // What was told of this offer holds for no other.
          settling.cancel();
          if (!insurer.keepsChoice) setChoice({});
          go('policy');
        },
        show: ({ onNext, onBack }) =>
          offer && (
            <AssuredDetails
              insurer={insurer}
              offer={offer}
              asking={settling}
              isSettled={terms !== undefined}
              onNext={insurer.middleNames ? onNext : openSummary}
              onBack={onBack}
            />
          ),
      },
      beneficiary: {
        tab: 2,
        show: ({ onBack }) => (
          <BeneficiaryDetails middleNames={insurer.middleNames} onNext={openSummary} onBack={onBack} />
        ),
      },
    },
    [step, go],
  );

  return (
    <Sheet>
      {insurer.middleNames && (
        <View style={styles.top}>
          <PageHeading title={insurer.name} name={`${insurer.name}, ${row.name ?? tabs[row.tab]?.title}`} />
          <TabStrip isUnderHeading tabs={tabs} active={tabs[row.tab]} />
        </View>
      )}
      {page}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  // The step's page scrolls under it.
  top: {
    paddingTop: 20,
    paddingHorizontal: 20,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.border2,
  },
});
