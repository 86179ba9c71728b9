import { useState } from 'react';

import { lazyScreen } from '../components/stack/lazyScreen';
import { MainPage } from '../modules/login/components/signup/MainPage';
import { fixPanels } from '../platform/fixedPanels';
import { loadFonts } from '../platform/fonts';
import { letSpacePress } from '../platform/spaceKey';
import { tabStorage } from '../platform/tabStorage';
import { useHardwareBack } from '../platform/useHardwareBack';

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
letSpacePress();
fixPanels();
app().catch(() => {}); // It is asked for again when it is needed.

/** What a browser draws at once: a newcomer reads the welcome page while the app loads. */
export function Entrance() {
  const [firstStep, setFirstStep] = useState(tabStorage?.length ? 0 : undefined);
  // The way back is counted from the first tap.
  useHardwareBack(() => false);
  return firstStep === undefined ? (
    <MainPage onStart={() => setFirstStep(2)} onSignIn={() => setFirstStep(1)} />
  ) : (
    <App firstStep={firstStep} />
  );
}
