import { initialWindowMetrics } from 'react-native-safe-area-context';

/** How much of a layer lies under the phone's own bar, at its foot. */
export const systemBar = initialWindowMetrics?.insets.bottom ?? 0;
