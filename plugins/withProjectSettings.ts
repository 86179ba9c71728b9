import {
  AndroidConfig,
  withAndroidManifest,
  withEntitlementsPlist,
  type ConfigPlugin,
} from 'expo/config-plugins';

/** What the native projects need, and neither the config nor another plugin can say. It must be the first plugin. */
const withProjectSettings: ConfigPlugin<{ isServerPlain: boolean }> = (config, { isServerPlain }) => {
  const withServer = withAndroidManifest(config, (project) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    // Else a release build reaches no server without encryption, such as the sandbox.
    application['android:usesCleartextTraffic'] = isServerPlain ? 'true' : 'false';
    return project;
  });
  return withEntitlementsPlist(withServer, (project) => {
    // The app raises its notifications itself: signing needs no profile for remote ones.
    delete project.modResults['aps-environment'];
    return project;
  });
};

export default withProjectSettings;
