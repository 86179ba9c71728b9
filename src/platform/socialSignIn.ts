import { AppConfig } from '../AppConfig';

/** Starts the social sign-in's service, where the build names an application for it. */
export async function initialiseSocialSignIn() {
  if (!AppConfig.facebookAppId) return;
  const { Settings } = await import('react-native-fbsdk-next');
  Settings.initializeSDK();
}
