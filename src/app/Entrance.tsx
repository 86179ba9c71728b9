import { TapGuard } from '../platform/TapGuard';
import { App } from './App';

/** A phone's splash covers the start. */
export const Entrance = () => (
  <TapGuard>
    <App />
  </TapGuard>
);
