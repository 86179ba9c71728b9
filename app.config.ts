import type { ExpoConfig } from 'expo/config';

import { version as scriptVersion } from './package.json';

const { env } = process;

// Stores take a build only with a higher number than the last.
const build = env.SOLVANO_BUILD ?? '1';

// An empty address means the address that the browser build is served from.
const server = env.SOLVANO_SERVER ?? 'http://localhost:4100';

// No other server accepts its keys, or keeps the members' chat in place of Firestore.
const isSandbox = env.SOLVANO_PLATFORM_KEY === undefined;

/** What a build can be given from outside. The defaults lead to the sandbox. */
const settings = {
  restUrl: env.SOLVANO_REST_URL ?? server,
  gatewayUrl: env.SOLVANO_GATEWAY_URL ?? server,
  gatewayCredential: env.SOLVANO_GATEWAY_CREDENTIAL ?? 'Basic c2FuZGJveDpzYW5kYm94',
  reportsUrl: env.SOLVANO_REPORTS_URL ?? server,
  supportUrl: env.SOLVANO_SUPPORT_URL ?? 'https://support.example.com',
  supportLandline: env.SOLVANO_SUPPORT_LANDLINE ?? '(02) 8555 0100',
  supportSmart: env.SOLVANO_SUPPORT_SMART ?? '0918 555 0100',
  supportGlobe: env.SOLVANO_SUPPORT_GLOBE ?? '0917 555 0100',
  supportSun: env.SOLVANO_SUPPORT_SUN ?? '0922 555 0100',
  ticketingGlobe: env.SOLVANO_TICKETING_GLOBE ?? '0917 555 0110',
  ticketingSmart: env.SOLVANO_TICKETING_SMART ?? '0918 555 0110',
  flagsUrl: env.SOLVANO_FLAGS_URL ?? server,
  platformKey: env.SOLVANO_PLATFORM_KEY ?? '0123456789abcdef0123456789abcdef',
  legacyPlatformKey: env.SOLVANO_LEGACY_PLATFORM_KEY ?? 'fedcba9876543210fedcba9876543210',
  applicationId: env.SOLVANO_APPLICATION_ID ?? 'sandbox001',
  federalInsuranceKey: env.SOLVANO_FPG_KEY ?? 'a1b2c3d4e5f60718293a4b5c6d7e8f90',
  googleMapsUrl: env.SOLVANO_GOOGLE_MAPS_URL ?? `${server}/maps/api`,
  googleMapsKey: env.SOLVANO_GOOGLE_MAPS_KEY ?? '',
  sampleMapsKey: env.SOLVANO_SAMPLE_MAPS_KEY ?? '',
  mapTilesUrl: env.SOLVANO_MAP_TILES_URL ?? `${server}/tiles/{z}/{x}/{y}.png`,
  realtimeDatabaseUrl: env.SOLVANO_REALTIME_DATABASE_URL ?? server,
  firestoreProject: env.SOLVANO_FIRESTORE_PROJECT ?? '',
  firestoreKey: env.SOLVANO_FIRESTORE_KEY ?? '',
  firestoreAppId: env.SOLVANO_FIRESTORE_APP_ID ?? '',
  facebookAppId: env.SOLVANO_FACEBOOK_APP_ID ?? '',
  companyName: env.SOLVANO_COMPANY ?? 'Velmora',
  depositHolder: env.SOLVANO_DEPOSIT_HOLDER ?? 'VELMORA NETWORK INC.',
  depositAccountBdo: env.SOLVANO_DEPOSIT_ACCOUNT_BDO ?? '0012-3456-7890',
  depositAccountSecurityBank: env.SOLVANO_DEPOSIT_ACCOUNT_SECURITY_BANK ?? '0000-012345-678',
  dragonpayUrl: env.SOLVANO_DRAGONPAY_URL ?? `${server}/Pay.aspx`,
  dragonpayMerchant: env.SOLVANO_DRAGONPAY_MERCHANT ?? 'SLVN',
  dragonpayPassKey: isSandbox && !env.SOLVANO_DRAGONPAY_URL ? 'sandboxPassKey1' : '',
  browserIp: env.SOLVANO_BROWSER_IP ?? '127.0.0.1',
  shopIp: env.SOLVANO_SHOP_IP ?? '127.0.0.1',
  payoutIp: env.SOLVANO_PAYOUT_IP ?? '127.0.0.1',
  isSandbox,
  scriptVersion,
};

/**
 * Anybody can read the settings of a browser build. It is made without the config's `android` part, so these go
 * there, for all phones.
 */
const secrets = {
  fileServer: env.SOLVANO_FILE_SERVER ?? '',
  fileServerPort: env.SOLVANO_FILE_SERVER_PORT ?? '',
  fileServerUser: env.SOLVANO_FILE_SERVER_USER ?? '',
  fileServerPassword: env.SOLVANO_FILE_SERVER_PASSWORD ?? '',
  depositSlipFolder: env.SOLVANO_DEPOSIT_SLIP_FOLDER ?? '',
  dragonpayPassKey: env.SOLVANO_DRAGONPAY_PASS_KEY ?? settings.dragonpayPassKey,
  androidMapsKey: env.SOLVANO_ANDROID_MAPS_KEY ?? '',
  iosMapsKey: env.SOLVANO_IOS_MAPS_KEY ?? '',
};

const updatesUrl = env.SOLVANO_UPDATES_URL;

const facebook = {
  appID: settings.facebookAppId,
  clientToken: env.SOLVANO_FACEBOOK_CLIENT_TOKEN,
  displayName: 'Solvano',
  scheme: `fb${settings.facebookAppId}`,
  autoLogAppEventsEnabled: false,
  advertiserIDCollectionEnabled: false,
};

const config: ExpoConfig = {
  name: 'Solvano',
  slug: 'solvano',
  version: '19.41.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/images/app/icon.png',
  scheme: 'solvano',
  runtimeVersion: { policy: 'appVersion' },
  updates: updatesUrl ? { url: updatesUrl, checkAutomatically: 'NEVER' } : { enabled: false },
  android: {
    versionCode: Number(build),
    package: env.SOLVANO_ANDROID_PACKAGE ?? 'ph.velmora.solvano',
    adaptiveIcon: {
      foregroundImage: './src/assets/images/app/adaptive-icon.png',
      backgroundColor: '#0053A0',
    },
    // The saved state holds a session: it must not travel in a phone backup.
    allowBackup: false,
    // Pictures are chosen in the system's own picker: nothing reads the gallery.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      // The social sign-in's library brings these, used or not.
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
      'android.permission.ACCESS_ADSERVICES_CUSTOM_AUDIENCE',
    ],
    ...secrets,
  },
  ios: {
    buildNumber: build,
    bundleIdentifier: env.SOLVANO_IOS_BUNDLE ?? 'ph.velmora.solvano',
    supportsTablet: false,
    // What the phone's system brings is exempt. Without a word on it, Apple asks at each upload.
    config: { usesNonExemptEncryption: false },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/images/app/favicon.png' },
  plugins: [
    // First, since the plugins' changes are made from the last to the first.
    [
      './plugins/withProjectSettings.ts',
      {
        restUrl: settings.restUrl,
        otherUrls: [settings.gatewayUrl, settings.reportsUrl],
        hasSocialSignIn: facebook.appID !== '',
      },
    ],
    './plugins/withKotlin.ts',
    // Else iOS 27 ends at its start what Xcode 27 has built.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    ['expo-splash-screen', { image: './src/assets/images/app/splash.png', backgroundColor: '#ffffff' }],
    ['expo-notifications', { icon: './src/assets/images/app/notification.png', color: '#0053A0' }],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-font',
    [
      'expo-camera',
      {
        cameraPermission: 'The camera scans QR codes, and takes pictures of documents and of your face.',
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-media-library',
      {
        photosPermission: 'You can choose pictures that a service asks for.',
        savePhotosPermission: 'Your receipts are saved to your photos.',
        granularPermissions: [],
      },
    ],
    ['expo-image-picker', { microphonePermission: false }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'The map of a lodging that you offer starts where you are.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        // Never asked, but Apple refuses an app without it, since the library could ask.
        motionUsagePermission: 'The app never follows how you move.',
      },
    ],
    [
      'react-native-maps',
      { androidGoogleMapsApiKey: secrets.androidMapsKey, iosGoogleMapsApiKey: secrets.iosMapsKey },
    ],
    ...(facebook.appID ? [['react-native-fbsdk-next', facebook] satisfies [string, object]] : []),
  ],
  experiments: { reactCompiler: true },
  extra: settings,
};

export default config;
