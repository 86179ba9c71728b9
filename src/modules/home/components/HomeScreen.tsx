import { StyleSheet } from 'react-native';

import Animated, { interpolate, useAnimatedStyle } from '../../../components/animation/animated';
import { useDrawerProgress } from '../../../components/animation/drawerProgress';
import { Colors } from '../../../components/Colors';
import { FocusAwareStatusBar } from '../../../components/FocusAwareStatusBar';
import { NavigationService } from '../../../navigation/NavigationService';
import { useIsInFront } from '../../../navigation/useIsInFront';
import { useOnFront } from '../../../navigation/useOnFront';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { showAlert } from '../../../platform/alert';
import { useHardwareBack } from '../../../platform/useHardwareBack';
import { useReturn } from '../../../platform/useReturn';
import { useStore } from '../../../store/useStore';
import { useRequest } from '../../../store/useRequest';
import { keepMemberDocument } from '../memberDocument';
import { useActions } from '../requests';
import { Services } from './home/Services';
import { Wallet } from './home/Wallet';

export default function HomeScreen() {
  const session = useStore(({ login }) => login.session);
  const { fetchfund, logout } = useActions();
  const wallets = useRequest(fetchfund);
  const isInFront = useIsInFront();
  const progress = useDrawerProgress();
  const shrinking = useAnimatedStyle(() => ({
    borderRadius: interpolate(progress.get(), [0, 1], [0, 80], 'clamp'),
    transform: [{ scaleY: interpolate(progress.get(), [0, 1], [1, 0.89], 'clamp') }],
  }));

  useOnOpen(() => keepMemberDocument(session));
  useOnFront(wallets.ask);
  // Other screens show the wallets, too, but only Home tells that they couldn't be fetched.
  useReturn(isInFront ? wallets.ask : fetchfund);

  useHardwareBack(() => {
    if (NavigationService.canGoBack()) return false;
    const leave = () => {
      // A receipt may have come beneath the question: with the session, it would go unread.
      if (!NavigationService.canGoBack()) logout();
    };
    const buttons = [{ text: 'Cancel' }, { text: 'Okay', onPress: leave }];
    showAlert('Sign Out?', 'Do you want to sign out?', buttons, { cancelable: false });
    return true;
  });

  return (
    <Animated.View style={[styles.screen, shrinking]}>
      <FocusAwareStatusBar barStyle="dark-content" backgroundColor={Colors.white} />
      <Wallet />
      <Services onRefresh={wallets.ask} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
});
