import type { ParamListBase } from '@react-navigation/native';
import {
  CardStyleInterpolators,
  TransitionSpecs,
  type StackNavigationOptions,
  type StackScreenProps,
} from '@react-navigation/stack';
import { StyleSheet } from 'react-native';

import type { Plain } from '../../navigation/routes';
import { useReducedMotion } from '../animation/animated';
import { BackButton } from '../BackButton';
import { centred } from '../boxes';
import { Colors } from '../Colors';
import { FocusAwareStatusBar } from '../FocusAwareStatusBar';
import { Heading } from '../Heading';
import { heldText } from '../heldText';

export const DefaultScreenOptions: StackNavigationOptions = {
  // Named because the browser shows no transition without it.
  animation: 'slide_from_right',
  cardOverlayEnabled: false,
  // In the browser a card would grow with its content, and its lists could neither scroll nor page.
  cardStyle: { flex: 1 },
  gestureEnabled: false,
  gestureDirection: 'horizontal',
  headerMode: 'screen',
  headerStyle: { backgroundColor: Colors.colorPrimary },
  headerTintColor: Colors.black,
  headerBackTitle: ' ',
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
};

/** The options with their transition, unless the member has asked the device for less motion. */
export function useTransition(options: StackNavigationOptions): StackNavigationOptions {
  return useReducedMotion() ? { ...options, animation: 'none' } : options;
}

/** The standard header of a feature's screen; its route parameters may name a title and a colour. */
export function Options({ route, navigation }: StackScreenProps<ParamListBase>): StackNavigationOptions {
  const { title = '', backgroundColor = Colors.colorPrimary }: Plain = route.params ?? {};
  return {
    headerShown: true,
    title,
    headerTitleAlign: 'center',
    headerTitle: headerTitle(Colors.white),
    headerTitleContainerStyle: { flexShrink: 1, maxWidth: '100%', marginHorizontal: 8 },
    headerLeftContainerStyle: { minWidth: 54 },
    headerStyle: { backgroundColor },
    headerShadowVisible: false,
    headerTintColor: Colors.text11,
    headerLeft: () => (
      <>
        <FocusAwareStatusBar barStyle="light-content" />
        <BackButton color={Colors.white} onPress={() => navigation.goBack()} />
      </>
    ),
  };
}

/** A long one takes two lines on a narrow phone, and leaves the arrow its room. The bar itself never grows. */
export const headerTitle = (color: string) =>
  function HeaderTitle({ children }: { children: string }) {
    return (
      <Heading numberOfLines={2} style={[styles.title, { color }]}>
        {children}
      </Heading>
    );
  };

export const TransitionModal: StackNavigationOptions = {
  presentation: 'transparentModal',
  cardOverlayEnabled: false,
  cardShadowEnabled: false,
  gestureEnabled: false,
  headerTintColor: Colors.black,
  headerTitleAlign: 'center',
  transitionSpec: { open: TransitionSpecs.TransitionIOSSpec, close: TransitionSpecs.TransitionIOSSpec },
  cardStyle: { backgroundColor: 'rgba(0,0,0,0.3)', opacity: 1 },
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
};

export const ModalTransition: StackNavigationOptions = {
  headerShown: false,
  cardStyle: { backgroundColor: 'transparent' },
  cardOverlayEnabled: true,
  cardStyleInterpolator: ({ current: { progress } }) => ({
    cardStyle: {
      backgroundColor: 'rgba(0,0,0,0.3)',
      opacity: progress.interpolate({ inputRange: [0, 0.5, 0.9, 1], outputRange: [0, 0.1, 0.3, 1] }),
    },
    overlayStyle: {
      opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.3], extrapolate: 'clamp' }),
    },
  }),
};

export const TabbarOptions = {
  tabBarActiveTintColor: Colors.colorPrimary,
  tabBarInactiveTintColor: Colors.Standard2,
  tabBarItemStyle: {
    ...centred,
    margin: 0,
    backgroundColor: 'transparent',
  },
  tabBarLabelStyle: { fontSize: 10, fontFamily: 'Poppins', marginBottom: 5 },
  tabBarStyle: {
    height: 55,
    margin: 0,
    padding: 0,
    backgroundColor: Colors.black,
    borderTopColor: 'transparent',
  },
} as const;

const styles = StyleSheet.create({
  title: { fontFamily: 'Poppins-Medium', ...heldText(18, 24), textAlign: 'center' },
});
