import { useContext, useState } from 'react';

import { WayOutContext } from '../../../components/CancelButton';
import { Colors } from '../../../components/Colors';
import { MoreLink } from '../../../components/MoreLink';
import { FormPage } from '../../../flows/registration/FormPage';
import { HeaderBar } from '../../../flows/registration/HeaderBar';
import { NetworkDetails } from '../../../flows/registration/NetworkDetails';
import { code, passwords, question } from '../../../flows/registration/parts';
import { registration } from '../../../flows/registration/registration';
import { Success } from '../../../flows/registration/Success';
import { WizardScreen } from '../../../flows/registration/WizardScreen';
import { AccessLevel } from '../../../flows/services/access';
import { FlowContext, useDraft } from '../../../forms/Draft';
import { NavigationService } from '../../../navigation/NavigationService';
import { useScreenBack } from '../../../navigation/useScreenBack';
import { useSteps } from '../../../components/useSteps';
import { useDraftEnd } from '../../../store/draft';
import { useStore } from '../../../store/useStore';
import { useActions } from '../requests';
import { Registration } from './Registration';
import { ReviewDetails } from './ReviewDetails';

type Step = 'person' | 'code' | 'passwords' | 'network' | 'question' | 'review' | 'success';

/** Opens a further account for a member. */
export default function AddAccount() {
  const [step, go] = useState<Step>('person');
  const [created, setCreated] = useState('');
  const { VerifyRegCode, VerifyNetwork, resetError } = useActions();
  const flags = useStore(({ login }) => login.session.USER_ACCESS_LEVEL);
  const flow = useContext(FlowContext);
  useDraftEnd(useDraft(registration));

  function onCreated(username: string) {
    setCreated(username);
    go('success');
  }

  function finish() {
    resetError();
    NavigationService.navigate('TabsWithDrawer');
  }

  const openTree = () =>
    NavigationService.navigate('NetworkNavigator', { screen: 'Genealogy', params: { placeFor: flow } });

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
      network: {
        show: (way) => (
          <NetworkDetails {...way} check={VerifyNetwork}>
            {AccessLevel('Genealogy', flags ?? {}) && (
              <MoreLink label="Look at my genealogy" onPress={openTree} />
            )}
          </NetworkDetails>
        ),
      },
      question: { show: (way) => <FormPage {...question} {...way} /> },
      review: { show: () => <ReviewDetails onCreated={onCreated} onUnclear={() => go('code')} /> },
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
      {step !== 'success' && <HeaderBar step={place + 1} count={count - 1} onBack={onBack} />}
      <WayOutContext value={false}>{page}</WayOutContext>
    </WizardScreen>
  );
}
