import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { DialogButton } from '../../../../components/dialogs/DialogButton';
import { DialogButtons } from '../../../../components/dialogs/DialogButtons';
import { DialogCard } from '../../../../components/dialogs/DialogCard';
import { DialogText } from '../../../../components/dialogs/DialogText';
import { Layer } from '../../../../components/Layer';
import { Loading } from '../../../../components/Loading';
import { registration } from '../../../../flows/registration/registration';
import { useRegistration } from '../../../../flows/registration/requests';
import { useDraft } from '../../../../forms/Draft';
import { useForm } from '../../../../forms/useForm';
import { useIsSending } from '../../../../store/deeds';
import { useSteps } from '../../../../components/useSteps';
import { isRefusal, useErrorHandler } from '../../../../store/reportError';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { useShowError } from '../../../../store/useShowError';
import type { GenealogyNode } from '../../genealogy';
import { AddConfirmation } from './AddConfirmation';
import { FormStep } from './FormStep';
import { code, passwords, person, question } from './memberParts';
import { NetworkDetails } from './NetworkDetails';
import { ReviewDetails } from './ReviewDetails';

interface AddMemberProps {
  /** the free one that was pressed */
  place: GenealogyNode;
  onEnd: () => void;
  /** The tree may be another one by now. */
  onChanged: () => void;
}

type Step = 'start' | 'person' | 'code' | 'passwords' | 'network' | 'question' | 'review';

/** Registers a new member in a free place of the tree, by dialogs over it. */
export function AddMember({ place, onEnd, onChanged }: AddMemberProps) {
  const { values, set, empty } = useForm(registration);
  const { emptySecrets } = useDraft(registration);
  const [step, go] = useState<Step>('start');
  const [isLeaving, setIsLeaving] = useState(false);
  /** by somebody else, since the registration was refused */
  const [mayBeTaken, setMayBeTaken] = useState(false);
  const isSending = useIsSending();
  const { regcode } = useSession();
  const { newRegUsernameValidation, VerifyRegCode, VerifyNetwork } = useRegistration();
  const showError = useShowError('Error!');
  const handleError = useErrorHandler();
  const checking = useRequest(VerifyNetwork, {
    onReply: () => go('question'),
    onFailure(error) {
      onEnd();
      handleError(error);
      if (!isRefusal(error)) return;
      // The same member may still stand elsewhere.
      empty('placement');
      onChanged();
    },
  });

  function begin() {
    const { upline_reg_code, pos: position } = place;
    const placement = String(upline_reg_code);
    const isSamePlace = placement === values.placement && position === values.position;
    // Whoever is to stand elsewhere is somebody else.
    if (values.placement && !isSamePlace) empty();
    set({ directReferral: regcode, placement, position });
    go('person');
  }

  /** All else stays for this place. */
  function leave() {
    emptySecrets();
    onEnd();
  }

  function giveUp() {
    // Then the next place is for the same member.
    if (mayBeTaken) empty('placement');
    leave();
  }

  const stay = () => setIsLeaving(false);
  // What is being sent can't be called off: nobody asks.
  const onClose = isSending ? leave : () => setIsLeaving(true);

  const { page } = useSteps(
    {
      start: { show: () => <AddConfirmation onNext={begin} onClose={leave} /> },
      person: {
        back: null,
        show: (way) => (
          <FormStep
            {...way}
            {...person}
            title="User Information"
            check={newRegUsernameValidation}
            onFailure={showError}
            onClose={onClose}
          />
        ),
      },
      code: {
        show: (way) => (
          <FormStep {...way} {...code} title="Registration Code" check={VerifyRegCode} onClose={onClose} />
        ),
      },
      passwords: { show: (way) => <FormStep {...way} {...passwords} title="Passwords" onClose={onClose} /> },
      network: {
        show: (way) => <NetworkDetails {...way} onNext={() => checking.ask(values)} onClose={onClose} />,
      },
      question: {
        show: (way) => <FormStep {...way} {...question} title="Additional Information" onClose={onClose} />,
      },
      review: {
        show: (way) => (
          <ReviewDetails
            {...way}
            onNext={onEnd}
            onChanged={() => {
              setMayBeTaken(true);
              onChanged();
            }}
            onClose={onClose}
          />
        ),
      },
    },
    [step, go],
  );

  if (isLeaving) {
    return (
      <DialogCard
        visible
        title="Warning"
        titleStyle={styles.warning}
        onBack={stay}
        onDismiss={stay}
        foot={
          <DialogButtons>
            <DialogButton label="No" onPress={stay} />
            <DialogButton label="Yes" onPress={giveUp} />
          </DialogButtons>
        }
      >
        <DialogText>Cancel adding of member to your network?</DialogText>
      </DialogCard>
    );
  }
  if (checking.isBusy) {
    return (
      <Layer label="Network Details" onBack={onClose}>
        <Loading isLoading />
      </Layer>
    );
  }
  return page;
}

const styles = StyleSheet.create({ warning: { color: Colors.error } });
