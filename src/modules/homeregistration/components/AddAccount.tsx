import { useState } from 'react';

import { Colors } from '../../../components/Colors';
import { FormPage } from '../../../flows/registration/FormPage';
import { HeaderBar } from '../../../flows/registration/HeaderBar';
import { NetworkDetails } from '../../../flows/registration/NetworkDetails';
import { code, passwords, question } from '../../../flows/registration/parts';
import { registration } from '../../../flows/registration/registration';
import { Success } from '../../../flows/registration/Success';
import { WizardScreen } from '../../../flows/registration/WizardScreen';
import { NavigationService } from '../../../navigation/NavigationService';
import { useScreenBack } from '../../../navigation/useScreenBack';
import { useSteps } from '../../../navigation/useSteps';
import { useDraftEnd } from '../../../store/draft';
import { useActions } from '../requests';
import { Registration } from './Registration';
import { ReviewDetails } from './ReviewDetails';

type Step = 'person' | 'code' | 'passwords' | 'network' | 'question' | 'review' | 'success';

/** Opens a further account for a member. */
export default function AddAccount() {
  const [step, go] = useState<Step>('person');
  const [created, setCreated] = useState('');
  const { VerifyRegCode, VerifyNetwork, resetError } = useActions();
  useDraftEnd(registration);

  function onCreated(username: string) {
    setCreated(username);
    go('success');
  }

  function finish() {
    resetError();
    NavigationService.navigate('TabsWithDrawer');
  }

  const {
    page,
    place,
    count,
    onBack = NavigationService.goBack,
  } = useSteps(
    {
      person: { show: (way) => <Registration {...way} /> },
      code: { back: null, show: (way) => <FormPage {...code} {...way} check={VerifyRegCode} /> },
      passwords: { show: (way) => <FormPage {...passwords} {...way} /> },
      network: { show: (way) => <NetworkDetails {...way} check={VerifyNetwork} /> },
      question: { show: (way) => <FormPage {...question} {...way} /> },
      review: { show: () => <ReviewDetails onCreated={onCreated} onUnclear={() => go('person')} /> },
      success: {
        back: finish,
        show: () => (
          <Success
            logo="qrx"
            color={Colors.colorPrimary}
            username={created}
            action="Click here to continue"
            onContinue={finish}
          />
        ),
      },
    },
    [step, go],
  );
  useScreenBack(onBack);

  return (
    <WizardScreen>
      {page}
      {step !== 'success' && <HeaderBar step={place + 1} count={count - 1} onBack={onBack} />}
    </WizardScreen>
  );
}
