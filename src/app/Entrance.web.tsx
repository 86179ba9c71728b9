import { useState } from 'react';

import { lazyScreen } from '../components/stack/lazyScreen';
import { MainPage } from '../modules/login/components/signup/MainPage';
import type { SignUpStep } from '../modules/login/routes';
import { loadFonts } from '../platform/fonts';
import { askForLostPictures } from '../platform/lostPictures';
import { letKeysPress } from '../platform/pressingKeys';
import { tabStorage } from '../platform/tabStorage';
import { useHardwareBack } from '../platform/useHardwareBack';
import { showWholeFields } from '../platform/wholeFields';

/** The page's scripts run in their order: what all others need comes after this one. */
const scripts = new Promise((resolve) => document.addEventListener('DOMContentLoaded', resolve));
const app = () => scripts.then(() => import('./App'));

let hasTried = false;

const App = lazyScreen(async () => {
  // If the page has lost one of its scripts, only the page can bring it.
  if (hasTried) location.reload();
  hasTried = true;
  const { App: loaded } = await app();
  return { default: loaded };
});

loadFonts();
letKeysPress();
showWholeFields();
askForLostPictures();
app().catch(() => {}); // It is asked for again when it is needed.

/** What a browser draws at once: a newcomer reads the welcome page while the app loads. */
export function Entrance() {
  const [start, setStart] = useState<{ at?: SignUpStep } | undefined>(tabStorage?.length ? {} : undefined);
  // The way back is counted from the first tap.
  useHardwareBack(() => false);
  return start ? (
    <App firstStep={start.at} />
  ) : (
    <MainPage onStart={() => setStart({ at: 'number' })} onSignIn={() => setStart({ at: 'signIn' })} />
  );
}
