import { useState } from 'react';

import { Colors } from '../../../components/Colors';
import { AdditionalInfo } from '../../../flows/registration/AdditionalInfo';
import { HeaderBar } from '../../../flows/registration/HeaderBar';
import { NetworkDetails } from '../../../flows/registration/NetworkDetails';
import { PINSetup } from '../../../flows/registration/PINSetup';
import { RegActivation } from '../../../flows/registration/RegActivation';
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

/** Opens a further account for a member. */
export default function AddAccount() {
  const { VerifyRegCode, VerifyNetwork, resetError } = useActions();
  const [created, setCreated] = useState('');
  useDraftEnd(registration);

  const finish = () => {
    resetError();
    NavigationService.navigate('TabsWithDrawer');
  };

  const { page, place, back } = useSteps(
    {
      person: { show: ({ next }) => <Registration onNext={next} /> },
      code: { back: null, show: ({ next }) => <RegActivation check={VerifyRegCode} onNext={next} /> },
      passwords: { show: ({ next }) => <PINSetup onNext={next} /> },
      network: { show: ({ next }) => <NetworkDetails check={VerifyNetwork} onNext={next} /> },
      question: { show: ({ next }) => <AdditionalInfo onNext={next} /> },
      review: {
        show: ({ next, go }) => (
          <ReviewDetails
            onCreated={(username) => {
              setCreated(username);
              next();
            }}
            onUnclear={() => go('person')}
          />
        ),
      },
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
    'person',
  );

  const onBack = back ?? NavigationService.goBack;
  useScreenBack(onBack);

  return (
    <WizardScreen>
      {page}
      {place < 6 && <HeaderBar step={place + 1} count={6} onBack={onBack} />}
    </WizardScreen>
  );
}
