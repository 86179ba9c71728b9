import { useState } from 'react';

import { useOnOpen } from '../navigation/useOnOpen';
import { showAlert } from '../platform/alert';
import { updates, type ScriptUpdate } from '../platform/updates';
import { LOGOUT } from '../store/reducers';
import { savedState, store } from './store';

/** Looks for an over-the-air update. One that is found must be installed: the app goes on only after that. */
export function useScriptUpdate() {
  const [isScriptPending, setIsScriptPending] = useState(true);
  const [showProgress, setShowProgress] = useState(false);
  const [progress, setProgress] = useState(0);

  async function checkPushUpdate() {
    try {
      const update = await updates.check();
      if (update) offer(update);
      else setIsScriptPending(false);
    } catch {
      // eslint-disable-next-line react-hooks/todo -- it may run again, and runs only at the start
      askToRetry('', checkPushUpdate);
    }
  }

  function offer({ description }: ScriptUpdate) {
    const message = `An update is available that must be installed.\n${description}`;
    const install = { text: 'Install', onPress: downLoadUpdate };
    showAlert('Update available', message, [install], { cancelable: false });
  }

  async function downLoadUpdate() {
    setProgress(0);
    setShowProgress(true);
    try {
      await updates.download(setProgress);
    } catch {
      setShowProgress(false);
      askToRetry(' (002)', downLoadUpdate);
      return;
    }
    store.dispatch({ type: LOGOUT });
    await installlUpdate();
  }

  async function installlUpdate() {
    try {
      // The restart ends this run of the script, and with it a save that still waits.
      await savedState.flush();
      await updates.install();
      setShowProgress(false);
    } catch {
      askToRetry(' (003)', installlUpdate);
    }
  }

  useOnOpen(checkPushUpdate);

  return { isScriptPending, showProgress, progress };
}

function askToRetry(step: string, retry: () => void) {
  const message = `Network request failed! Please try again.${step}`;
  showAlert('Network Failed', message, [{ text: 'Retry', onPress: retry }], { cancelable: false });
}
