import Constants from 'expo-constants';

const { extra, android } = Constants.expoConfig ?? {};
// On a phone, the settings that are kept from browsers come too.
const settings: Record<string, unknown> = { ...extra, ...android };
const setting = (name: string) => String(settings[name] ?? '');

/** What the build tells the app: addresses, keys and identities. `app.config.ts` has the defaults. */
export const AppConfig = {
  urlv2: setting('restUrl'),
  googleurl: setting('googleMapsUrl'),
  platform: setting('platformKey'),
  appid: setting('applicationId'),
  appver: '19.41.0',
  flag: '2',
  urlfirebase: setting('realtimeDatabaseUrl'),

  urlgateway: setting('gatewayUrl'),
  gatewayCredential: setting('gatewayCredential'),
  urlreports: setting('reportsUrl'),
  urlsupport: setting('supportUrl'),
  /** the phone numbers that flight agents may call, as they are read */
  support: {
    landline: setting('supportLandline'),
    smart: setting('supportSmart'),
    globe: setting('supportGlobe'),
    sun: setting('supportSun'),
    ticketingGlobe: setting('ticketingGlobe'),
    ticketingSmart: setting('ticketingSmart'),
  },
  urlflags: setting('flagsUrl'),
  googlekey: setting('googleMapsKey'),
  /** of the sample booking's place search */
  samplekey: setting('sampleMapsKey'),
  /** what opens Google's maps on each kind of phone */
  mapsKeys: { android: setting('androidMapsKey'), ios: setting('iosMapsKey') },
  /** the squares of a browser's maps, with {z}, {x} and {y} in the address */
  urltiles: setting('mapTilesUrl'),
  legacyPlatform: setting('legacyPlatformKey'),
  /** by which the insurer FPG knows the network */
  federalInsuranceKey: setting('federalInsuranceKey'),
  facebookAppId: setting('facebookAppId'),
  /** where the pictures of clients' documents go, as the requests name it */
  fileServer: {
    ftp_server: setting('fileServer'),
    ftp_port: setting('fileServerPort'),
    ftp_user: setting('fileServerUser'),
    sftp_pass: setting('fileServerPassword'),
  },
  /** the address of the folder of deposit slips, as the requests name it */
  depositSlipFolder: setting('depositSlipFolder'),
  depositAccounts: {
    holder: setting('depositHolder'),
    bdo: setting('depositAccountBdo'),
    securityBank: setting('depositAccountSecurityBank'),
  },
  dragonpay: {
    url: setting('dragonpayUrl'),
    merchant: setting('dragonpayMerchant'),
    /** empty where payments can't be signed: in browsers, but for the sandbox's page */
    passKey: setting('dragonpayPassKey'),
  },
  companyName: setting('companyName'),
  browserIp: setting('browserIp'),
  shopIp: setting('shopIp'),
  payoutIp: setting('payoutIp'),
  isSandbox: Constants.expoConfig?.extra?.isSandbox === true,
  firestore: setting('firestoreProject')
    ? {
        projectId: setting('firestoreProject'),
        apiKey: setting('firestoreKey'),
        appId: setting('firestoreAppId'),
      }
    : undefined,
};

/** The whole address of the REST server: a browser build may leave out what is its own as well. */
export const serverAddress = () => AppConfig.urlv2 || location.origin;

/** The version of the script bundle, which over-the-air updates change while the native app stays. */
export const PackageInfo = { version: setting('scriptVersion') };
