import { PackageInfo } from '../AppConfig';
import { nativeVersion } from '../platform/device';

/** Which app this is: an over-the-air update changes the second number alone. */
export const versionLine = `Version ${nativeVersion}..${PackageInfo.version}`;
