import type { ReactNode } from 'react';

import { Colors } from '../../../components/Colors';
import { AdditionalInfo } from '../../../flows/registration/AdditionalInfo';
import { HeaderBar } from '../../../flows/registration/HeaderBar';
import { NetworkDetails } from '../../../flows/registration/NetworkDetails';
import { PINSetup } from '../../../flows/registration/PINSetup';
import { RegActivation } from '../../../flows/registration/RegActivation';
import { registration } from '../../../flows/registration/registration';
import { Success } from '../../../flows/registration/Success';
import { useStep } from '../../../flows/registration/useStep';
import { WizardScreen } from '../../../flows/registration/WizardScreen';
import { useIsSending } from '../../../forms/sending';
import { NavigationService } from '../../../navigation/NavigationService';
import { useScreenBack } from '../../../navigation/useScreenBack';
import { useDraftEnd } from '../../../store/draft';
import { useActions } from '../requests';
import { Registration } from './Registration';
import { ReviewDetails } from './ReviewDetails';

/** Opens a further account for a member. */
export default function AddAccount() {
  const { indexScreen, username, setIndexScreen } = useStep();
  const isSending = useIsSending();
  const { VerifyRegCode, VerifyNetwork, resetError } = useActions();
  useDraftEnd(registration);

  const next = () => setIndexScreen(indexScreen + 1);
  const finish = () => {
    resetError();
    NavigationService.navigate('TabsWithDrawer');
  };

  const steps: Record<number, ReactNode> = {
    0: <Registration onNext={next} />,
    1: <RegActivation check={VerifyRegCode} onNext={next} />,
    2: <PINSetup onNext={next} />,
    3: <NetworkDetails check={VerifyNetwork} onNext={next} />,
    4: <AdditionalInfo onNext={next} />,
    5: (
      <ReviewDetails
        onCreated={(created) => setIndexScreen(6, created)}
        onUnclear={() => setIndexScreen(0)}
      />
    ),
    6: (
      <Success
        logo="qrx"
        color={Colors.colorPrimary}
        username={username}
        action="Click here to continue"
        onContinue={finish}
      />
    ),
  };
  const isOver = indexScreen === 6;

  function onBack() {
    if (isOver) finish();
    else if (indexScreen < 2 || isSending) NavigationService.goBack();
    else setIndexScreen(indexScreen - 1);
  }
  useScreenBack(() => {
    onBack();
    return true;
  });

  return (
    <WizardScreen>
      {steps[indexScreen]}
      {!isOver && <HeaderBar step={indexScreen + 1} count={6} onBack={onBack} />}
    </WizardScreen>
  );
}
