import { useEffect, useState } from 'react';
import { LogBox, Platform, StatusBar } from 'react-native';
import { Provider } from 'react-redux';

import { Colors } from '../components/Colors';
import { AlertHost } from '../components/dialogs/AlertHost';
import type { SignUpStep } from '../modules/login/routes';
import { hearOf } from '../faults';
import { emptyCache } from '../platform/cache';
import { identifyDevice } from '../platform/device';
import { loadFonts } from '../platform/fonts';
import { onLeavingForeground } from '../platform/leavingForeground';
import { isLeftTab } from '../platform/leftTab';
import { initialiseSocialSignIn } from '../platform/socialSignIn';
import { LOGOUT } from '../store/reducers';
import { deeds } from '../store/deeds';
import { savedState, store } from './store';
import { AppContainer } from './AppContainer';
import { ErrorBoundary } from './ErrorBoundary';
import { PlaystoreUpdate } from './PlaystoreUpdate';
import { recallPlace } from './reopening';
import { Splash } from './Splash';
import { useScriptUpdate } from './useScriptUpdate';
import { useStoreUpdate } from './useStoreUpdate';

initialiseSocialSignIn();
if (Platform.OS === 'android') StatusBar.setBackgroundColor(Colors.colorPrimary);
StatusBar.setBarStyle('dark-content');

LogBox.ignoreLogs([
  'new NativeEventEmitter',
  /^Warning:/,
  'RCTImageLoader',
  'Setting a timer',
  'RCTRootView cancelTouches',
  'VirtualizedLists should never be nested',
  'RCTBridge required dispatch_sync to load RCTImageLoader',
  'Non-serializable values were found in the navigation state',
  'Require cycle: node_modules/rn-fetch-blob',
  /^"?Parse Error\./,
]);

/** Holds the store, and shows the splash until the start-up's three tasks have ended. */
export function App({ firstStep }: { firstStep?: SignUpStep }) {
  const [isStoreLoading, setIsStoreLoading] = useState(true);
  // A browser is ready almost at once: there a splash would only flicker.
  const [isSlow, setIsSlow] = useState(Platform.OS !== 'web');
  const { isScriptPending, showProgress, progress } = useScriptUpdate();
  const { isStoreCheckPending, playstoreUpdate, onLater } = useStoreUpdate();

  useEffect(() => {
    // Whatever fails of it, nobody is kept out.
    const state = savedState.load(store).then(() => {
      if (isLeftTab) store.dispatch({ type: LOGOUT });
      return loadFirstScreen();
    });
    // What opens again needs its pictures.
    const cache = state
      .then(recallPlace, () => false)
      .then((isReopened) => (isReopened ? undefined : emptyCache()));
    const steps = [state, state.then(deeds.load, deeds.load), identifyDevice(), loadFonts(), cache];
    Promise.all(steps.map((step) => step.catch(hearOf))).then(() => setIsStoreLoading(false));
    setTimeout(() => setIsSlow(true), 200);
    return onLeavingForeground(savedState.flush);
  }, []);

  const isStarting = isStoreLoading || isScriptPending || isStoreCheckPending;
  return (
    <>
      {isStarting ? (
        <>
          {isSlow && <Splash showProgress={showProgress} progress={progress} />}
          <PlaystoreUpdate playstoreUpdate={playstoreUpdate} onLater={onLater} />
        </>
      ) : (
        <Provider store={store}>
          <ErrorBoundary onForget={() => savedState.forget(store)}>
            <AppContainer firstStep={firstStep} />
          </ErrorBoundary>
        </Provider>
      )}
      <AlertHost />
    </>
  );
}

/** The splash also covers the way of the first screen's code, which is loaded lazily as all screens are. */
function loadFirstScreen(): Promise<unknown> {
  return store.getState().login.isLoggedIn
    ? import('../modules/home/components/HomeScreen')
    : import('../modules/login/components/signup/SignUp');
}
