import { useState } from 'react';

import { MainPage } from '../modules/login/components/signup/MainPage';
import { lazyScreen } from '../navigation/lazyScreen';
import { loadFonts } from '../platform/fonts';
import { TapGuard } from '../platform/TapGuard';
import { useHardwareBack } from '../platform/useHardwareBack';

/** The page's scripts run in their order: what all others need comes after this one. */
const scripts = new Promise((resolve) => document.addEventListener('DOMContentLoaded', resolve));
const load = () => scripts.then(() => import('./App')).then(({ App }) => ({ default: App }));
const App = lazyScreen(load);

loadFonts();
load().catch(() => {}); // It is asked for again when it is needed.

/** What a browser draws at once: a newcomer reads the welcome page while the app loads. */
export function Entrance() {
  const [firstStep, setFirstStep] = useState(sessionStorage.length === 0 ? undefined : 0);
  // The way back is counted from the first tap.
  useHardwareBack(() => false);
  return (
    <TapGuard>
      {firstStep === undefined ? (
        <MainPage onStart={() => setFirstStep(2)} onSignIn={() => setFirstStep(1)} />
      ) : (
        <App firstStep={firstStep} />
      )}
    </TapGuard>
  );
}
