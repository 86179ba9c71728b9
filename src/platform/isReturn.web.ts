import { isLeftTab } from './leftTab.web';

const [start] = performance.getEntriesByType('navigation');
const isLoadedAnew = start instanceof PerformanceNavigationTiming && start.type !== 'navigate';
const wasPutAway = 'wasDiscarded' in document && document.wasDiscarded === true;

/**
 * A browser loads a page anew that it had put away, or whose member asks for it. Who opens the app's address begins anew,
 * and so does whoever finds a tab that was left: it may be somebody else.
 */
export const isReturn = !isLeftTab && (isLoadedAnew || wasPutAway);
