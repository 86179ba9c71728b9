import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { Linking, Platform } from 'react-native';
import InAppUpdates, { IAUUpdateKind } from 'sp-react-native-in-app-updates';

import { inTime } from '../inTime';

export interface StoreUpdate {
  /** the app's page in the store, on phones whose store has no flexible updates */
  storeUrl?: string;
}

export interface StoreUpdateStatus {
  status: number;
  bytesDownloaded: number;
  totalBytesToDownload: number;
}

const service = new InAppUpdates(false);

/** Google's store tells versions by their build number, Apple's by their name. */
const installed = (Platform.OS === 'android' ? nativeBuildVersion : nativeApplicationVersion) ?? undefined;

/** The newer versions that the app's store offers. */
export const inAppUpdates = {
  async check(): Promise<StoreUpdate | undefined> {
    // Everybody waits for this at the start, and Apple's store is asked over the network.
    const answer = await inTime(service.checkNeedsUpdate({ curVersion: installed }), 3000);
    if (!answer?.shouldUpdate) return undefined;
    return { storeUrl: 'trackViewUrl' in answer.other ? answer.other.trackViewUrl : undefined };
  },

  async start({ storeUrl }: StoreUpdate, onStatus: (status: StoreUpdateStatus) => void) {
    if (Platform.OS !== 'android') {
      if (storeUrl) await Linking.openURL(storeUrl);
      return;
    }
    service.addStatusUpdateListener(onStatus);
    await service.startUpdate({ updateType: IAUUpdateKind.FLEXIBLE });
  },

  complete(onStatus: (status: StoreUpdateStatus) => void) {
    service.installUpdate();
    service.removeStatusUpdateListener(onStatus);
  },
};
