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
    const update = await updates.check();
    if (update) offer(update);
    else setIsScriptPending(false);
  }

  function offer({ description }: ScriptUpdate) {
    const message = `An update is available that must be installed.\n${description}`;
    const install = { text: 'Install', onPress: () => untilDone(downLoadUpdate, ' (002)') };
    showAlert('Update available', message, [install], { cancelable: false });
  }

  async function downLoadUpdate() {
    setProgress(0);
    setShowProgress(true);
    await updates.download(setProgress).catch((fault) => {
      setShowProgress(false);
      throw fault;
    });
    store.dispatch({ type: LOGOUT });
    untilDone(installlUpdate, ' (003)');
  }

  async function installlUpdate() {
    // The restart ends this run of the script, and with it a save that still waits.
    await savedState.flush();
    await updates.install();
    setShowProgress(false);
  }

  useOnOpen(() => untilDone(checkPushUpdate));

  return { isScriptPending, showProgress, progress };
}

/** Takes a step again as often as it fails, and its member wants to. */
function untilDone(step: () => Promise<void>, code = '') {
  step().catch(() => {
    const message = `Network request failed! Please try again.${code}`;
    const retry = { text: 'Retry', onPress: () => untilDone(step, code) };
    showAlert('Network Failed', message, [retry], { cancelable: false });
  });
}
