import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { CancelConfirmation } from '../../../../components/dialogs/CancelConfirmation';
import { Layer } from '../../../../components/Layer';
import { Loading } from '../../../../components/Loading';
import { registration } from '../../../../flows/registration/registration';
import { useDraftEnd } from '../../../../store/draft';
import { isRefusal, useErrorHandler } from '../../../../store/reportError';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { useActions } from '../../../homeregistration/requests';
import type { GenealogyNode } from '../../genealogy';
import { AddConfirmation } from './AddConfirmation';
import { AdditionalInformation } from './AdditionalInformation';
import { NetworkDetails } from './NetworkDetails';
import { RegistrationCode } from './RegistrationCode';
import { ReviewDetails } from './ReviewDetails';
import { SetupPassword } from './SetupPassword';
import { UserInformation } from './UserInformation';

interface AddMemberProps {
  /** the free place that was pressed; without one, the wizard is closed */
  place?: GenealogyNode;
  onEnd: () => void;
  /** The tree may be another one by now. */
  onChanged: () => void;
}

/** Registers a new member in a free place of the tree, by dialogs over it. */
export function AddMember({ place, onEnd, onChanged }: AddMemberProps) {
  const [step, setStep] = useState(0);
  const [isLeaving, setIsLeaving] = useState(false);
  const { regcode } = useSession();
  const handleError = useErrorHandler();
  const { VerifyNetwork } = useActions();
  useDraftEnd(registration);

  const checking = useRequest(VerifyNetwork, {
    onReply: next,
    onFailure(error) {
      end();
      handleError(error);
      if (isRefusal(error)) onChanged();
    },
  });
  function next() {
    setStep(step + 1);
  }

  function end() {
    checking.cancel();
    setStep(0);
    setIsLeaving(false);
    onEnd();
  }

  function begin({ upline_reg_code, pos }: GenealogyNode) {
    registration.set({ directreferral: regcode, placement: String(upline_reg_code), position: pos });
    next();
  }

  if (!place) return null;
  if (isLeaving) {
    const stay = () => setIsLeaving(false);
    return (
      <CancelConfirmation
        visible
        title="Warning"
        titleStyle={styles.warning}
        message="Cancel adding of member to your network?"
        onClose={end}
        onReturn={stay}
        onHide={stay}
      />
    );
  }
  if (checking.isBusy) {
    return (
      <Layer label="Network Details" onBack={() => setIsLeaving(true)}>
        <Loading isLoading />
      </Layer>
    );
  }
  const way = { onNext: next, onStepBack: () => setStep(step - 1), onClose: () => setIsLeaving(true) };
  switch (step) {
    case 0:
      return <AddConfirmation onNext={() => begin(place)} onClose={end} />;
    case 1:
      return <UserInformation {...way} onStepBack={undefined} />;
    case 2:
      return <RegistrationCode {...way} />;
    case 3:
      return <SetupPassword {...way} />;
    case 4:
      return <NetworkDetails {...way} onNext={() => checking.ask(registration.values)} />;
    case 5:
      return <AdditionalInformation {...way} />;
    default:
      return <ReviewDetails {...way} onNext={end} onChanged={onChanged} />;
  }
}

const styles = StyleSheet.create({ warning: { color: Colors.error } });
