import { App } from './App';

/** A phone's splash covers the start. */
export const Entrance = () => <App />;
