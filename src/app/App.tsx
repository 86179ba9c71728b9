import { useEffect, useState } from 'react';
import { LogBox, Platform, StatusBar } from 'react-native';
import { Provider } from 'react-redux';

import { Colors } from '../components/Colors';
import { AlertHost } from '../platform/AlertHost';
import { identifyDevice } from '../platform/device';
import { loadFonts } from '../platform/fonts';
import { onLeavingForeground } from '../platform/leavingForeground';
import { initialiseSocialSignIn } from '../platform/socialSignIn';
import { savedState, store } from '../store/store';
import { AppContainer } from './AppContainer';
import { PlaystoreUpdate } from './PlaystoreUpdate';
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
export function App() {
  const [isStoreLoading, setIsStoreLoading] = useState(true);
  const { isScriptPending, showProgress, progress } = useScriptUpdate();
  const { isStoreCheckPending, playstoreUpdate, onLater } = useStoreUpdate();

  useEffect(() => {
    Promise.all([savedState.load(store), identifyDevice(), loadFonts().catch(() => {})]).then(() =>
      setIsStoreLoading(false),
    );
    return onLeavingForeground(savedState.flush);
  }, []);

  const isStarting = isStoreLoading || isScriptPending || isStoreCheckPending;
  return (
    <>
      {isStarting ? (
        <>
          <Splash showProgress={showProgress} progress={progress} />
          <PlaystoreUpdate playstoreUpdate={playstoreUpdate} onLater={onLater} />
        </>
      ) : (
        <Provider store={store}>
          <AppContainer />
        </Provider>
      )}
      <AlertHost />
    </>
  );
}
