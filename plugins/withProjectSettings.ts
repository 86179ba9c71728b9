import {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withAppDelegate,
  withEntitlementsPlist,
  withPodfile,
  type ConfigPlugin,
} from 'expo/config-plugins';

interface ProjectSettings {
  /** Its encryption decides whether Android lets the app reach any server without. */
  restUrl: string;
  otherUrls: string[];
  hasSocialSignIn: boolean;
}

/** What the native projects need, and neither the config nor another plugin can say. It must be the first plugin. */
const withProjectSettings: ConfigPlugin<ProjectSettings> = (
  config,
  { restUrl, otherUrls, hasSocialSignIn },
) => {
  const withManifest = withAndroidManifest(config, (project) => {
    const manifest = project.modResults;
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(manifest);
    // Else a release build reaches no server without encryption, such as the sandbox.
    application.$['android:usesCleartextTraffic'] = isPlain(restUrl) ? 'true' : 'false';
    const forbidden = otherUrls.find(isPlain);
    if (forbidden && !isPlain(restUrl)) {
      throw new Error(
        `Android would forbid the app to reach ${forbidden}: beside ${restUrl}, it needs https, too.`,
      );
    }
    // Else the app begins anew when its member changes the phone's text size or language, or a scanner connects.
    activity['android:configChanges'] +=
      '|navigation|touchscreen|fontWeightAdjustment|fontScale|density|locale|layoutDirection';
    // Else the phone fetches what reads IDs only at the first one, of which nothing is read then.
    const models = {
      'android:name': 'com.google.mlkit.vision.DEPENDENCIES',
      'android:value': 'ocr,barcode_ui',
      'tools:replace': 'android:value',
    };
    application['meta-data'] = [...(application['meta-data'] ?? []), { $: models }];
    // Development builds have a manifest of their own, which asks for it.
    AndroidConfig.Permissions.removePermissions(manifest, ['android.permission.SYSTEM_ALERT_WINDOW']);
    return project;
  });
  const withModules = withPodfile(withManifest, (project) => {
    // Else its library starts with the app on iPhones, also where nobody can sign in by it.
    const { contents } = project.modResults;
    const fewer = "use_expo_modules!(exclude: ['react-native-fbsdk-next'])";
    if (!hasSocialSignIn) project.modResults.contents = contents.replace(/use_expo_modules!(?!\()/, fewer);
    return project;
  });
  const withAppStart = withAppDelegate(withModules, (project) => {
    // Else an iPhone writes answers down in clear, and the requests for them, which hold the session.
    const { contents } = CodeGenerator.mergeContents({
      src: project.modResults.contents,
      newSrc: '    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)',
      anchor: 'let delegate = ReactNativeDelegate',
      offset: 0,
      tag: 'solvano cache',
      comment: '//',
    });
    project.modResults.contents = contents;
    return project;
  });
  return withEntitlementsPlist(withAppStart, (project) => {
    // The app raises its notifications itself: signing needs no profile for remote ones.
    delete project.modResults['aps-environment'];
    return project;
  });
};

const isPlain = (address: string) => address.startsWith('http:');

export default withProjectSettings;
