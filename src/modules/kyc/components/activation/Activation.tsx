import { ImageBackground, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TranslateYAnimated } from '../../../../components/animation/TranslateYAnimated';
import { FOOT_ROOM } from '../../../../components/CancelButton';
import { Colors } from '../../../../components/Colors';
import { FocusAwareStatusBar } from '../../../../components/FocusAwareStatusBar';
import { ImgResource } from '../../../../components/ImgResource';
import { Regular } from '../../../../components/letters';
import { StepHeader } from '../../../../components/StepHeader';
import { useMoreBelow } from '../../../../components/useMoreBelow';
import { useDraft } from '../../../../forms/Draft';
import { useEntered } from '../../../../forms/entered';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useParams } from '../../../../navigation/useParams';
import { useScreenBack } from '../../../../navigation/useScreenBack';
import { clipped } from '../../../../platform/clipped';
import { Shade } from '../../../../platform/Shade';
import { useDraftEnd } from '../../../../store/draft';
import { useStore } from '../../../../store/useStore';
import { begin, details } from '../../application';
import { useActions } from '../../requests';
import { navigate, type KYCRoutes } from '../../routes';
import { KYCSteps, type KYCStepsProps } from './KYCSteps';
import { ProceedButton } from './ProceedButton';
import { StepTitle } from './StepTitle';

/** Where the verification begins. An application starts from what the last one said. */
export default function Activation() {
  const { rejected } = useParams<KYCRoutes['Activation']>();
  const { setEditProfile } = useActions();
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const { hasMore, scrolling } = useMoreBelow();
  const member = useStore(({ login }) => login.session);
  const isEmailKnown = useStore(({ login }) => !login.emailNotVerified);
  const last = useStore(({ kyc }) => kyc.kycdetails.data);

  const application = useDraft(details);
  useDraftEnd(application);
  // A phone may close the app behind its camera: the last step can't ask for the names again.
  useEntered(application);

  function leave() {
    if (rejected || isEmailKnown) NavigationService.navigate('TabsWithDrawer');
    else NavigationService.goBack();
  }
  // The page that told a refusal may lie beneath.
  useScreenBack(leave);

  return (
    <View style={styles.page}>
      <FocusAwareStatusBar barStyle="dark-content" backgroundColor={Colors.colorPrimary2} />
      <ImageBackground
        source={ImgResource.get('kycbg')}
        resizeMode="stretch"
        imageStyle={styles.background}
        style={{ minHeight: height * 0.35, paddingTop: top }}
      >
        <StepHeader onBack={leave} />
        <View style={styles.head}>
          <StepTitle>{'Account Verification\nProcess'}</StepTitle>
          <Text style={styles.note}>{'Complete the steps below to\nprocess your application.'}</Text>
        </View>
      </ImageBackground>
      <ScrollView {...scrolling} contentContainerStyle={styles.steps}>
        {steps.map((step, index) => (
          <KYCSteps key={step.title} {...step} place={index} />
        ))}
      </ScrollView>
      <View style={[styles.foot, { height: 56 + FOOT_ROOM + bottom }]}>
        {hasMore && <Shade />}
        <TranslateYAnimated y={500} duration={600}>
          <ProceedButton
            label="Get Verified"
            onPress={() => {
              setEditProfile({});
              begin(application, last, member);
              navigate('ChooseID');
            }}
          />
        </TranslateYAnimated>
      </View>
    </View>
  );
}

const steps: Omit<KYCStepsProps, 'place'>[] = [
  { icon: 'id', title: 'Take ID photo', subtitle: 'Have ID with you', duration: 600 },
  { icon: 'scanme', title: 'Face Scan', subtitle: 'Scan your face with your ID', duration: 1000 },
  { icon: 'fillup', title: 'Fill Information', subtitle: 'We need to know you more', duration: 1100 },
];

const styles = StyleSheet.create({
  page: { flex: 1, ...clipped, backgroundColor: Colors.white },
  background: { width: '100%', height: '100%' },
  head: { paddingTop: 4, paddingHorizontal: 20, paddingBottom: 40 },
  note: { marginTop: 8, ...Regular.text, lineHeight: 21, color: Colors.text9 },
  steps: { flexGrow: 1, justifyContent: 'space-evenly', gap: 14, padding: 20 },
  foot: { paddingHorizontal: 20 },
});
