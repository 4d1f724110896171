// @ts-check
const { withEntitlementsPlist, withPodfile, withSettingsGradle } = require('expo/config-plugins');
const { withBranchWaiting } = require('./plugins/withBranchWaiting');
const { withBugsnag } = require('./plugins/withBugsnag');
const { withMoengage } = require('./plugins/withMoengage');

/**
 * @typedef {import('expo/config').ExpoConfig} Config
 * @typedef {(config: Config) => Config} Change
 * @typedef {Record<string, string | undefined>} Settings
 *
 * @typedef {object} Vendor
 * @property {string} setting Given, it brings the vendor into the build. The app reads it from `buildSettings`.
 * @property {string[]} packages With native code. The app may load them only when the setting is given.
 * @property {(settings: Settings, config: Config) => NonNullable<Config['plugins']>} [plugins]
 * @property {(settings: Settings) => Change} [whenPresent] What it needs that no plugin does.
 * @property {Change} [whenAbsent] Undoes what its packages do to a build just by being installed.
 */

/** @type {Vendor[]} */
const vendors = [
  {
    setting: 'FACEBOOK_APP_ID',
    packages: ['react-native-fbsdk-next'],
    plugins: (settings, { name }) => [
      [
        'react-native-fbsdk-next',
        {
          appID: settings.FACEBOOK_APP_ID,
          clientToken: needed(settings, 'FACEBOOK_CLIENT_TOKEN'),
          displayName: name,
          isAutoInitEnabled: true,
          // Without them Facebook counts no installation that an advertisement led to.
          autoLogAppEventsEnabled: true,
          advertiserIDCollectionEnabled: !!settings.APP_TRACKING,
        },
      ],
      // The package calls what Facebook's library has hidden since 18.0.2.
      ['expo-build-properties', { ios: { extraPods: [{ name: 'FBSDKCoreKit', version: '18.0.1' }] } }],
    ],
  },
  {
    setting: 'GOOGLE_MAPS_KEY',
    // The map's package stays in every build: iPhones show their own map without a key.
    packages: [],
    plugins: (settings) => [['react-native-maps', { androidGoogleMapsApiKey: settings.GOOGLE_MAPS_KEY }]],
  },
  {
    setting: 'APPLE_TEAM_ID',
    packages: ['expo-apple-authentication'],
    plugins: () => ['expo-apple-authentication'],
    // With this entitlement even a build for the simulator must be signed.
    whenAbsent: (config) =>
      withEntitlementsPlist(config, (file) => {
        delete file.modResults['com.apple.developer.applesignin'];
        return file;
      }),
  },
  {
    setting: 'APPLE_PAY_MERCHANT_ID',
    packages: ['apple-pay'],
    whenPresent:
      ({ APPLE_PAY_MERCHANT_ID: merchant, SCHEME }) =>
      (config) =>
        withEntitlementsPlist(config, (file) => {
          file.modResults['com.apple.developer.in-app-payments'] = [
            SCHEME === 'release' ? `${merchant}` : `${merchant}.poc`,
          ];
          return file;
        }),
  },
  // No vendor, but left out in the same way: Android's side of the sign-in that the group's apps share.
  { setting: 'APP_GROUPS', packages: ['sibling-store'] },
  {
    setting: 'GOOGLE_SERVICES_DIR',
    packages: ['@react-native-firebase/app', '@react-native-firebase/analytics'],
    plugins: () => [
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    ],
    whenPresent:
      ({ GOOGLE_SERVICES_DIR: folder }) =>
      (config) => ({
        ...config,
        android: { ...config.android, googleServicesFile: `${folder}/google-services.json` },
        ios: { ...config.ios, googleServicesFile: `${folder}/GoogleService-Info.plist` },
      }),
  },
  {
    setting: 'BRANCH_KEY',
    packages: ['react-native-branch', '@config-plugins/react-native-branch'],
    plugins: (settings) => [
      [
        '@config-plugins/react-native-branch',
        { apiKey: settings.BRANCH_KEY, iosUniversalLinkDomains: settings.LINK_HOSTS?.split(',') },
      ],
    ],
    whenPresent: () => withBranchWaiting,
  },
  {
    setting: 'MOENGAGE_APP_ID',
    packages: ['react-native-moengage', 'react-native-moengage-inbox'],
    whenPresent: (settings) => (config) => {
      if (!settings.ONESIGNAL_APP_ID)
        console.warn(
          'MoEngage shows no pushes without ONESIGNAL_APP_ID: no other library asks for the permission',
        );
      return withMoengage(
        config,
        needed(settings, 'MOENGAGE_APP_ID'),
        Number(settings.MOENGAGE_DATA_CENTER || 1),
        !!settings.GOOGLE_SERVICES_DIR,
      );
    },
  },
  {
    setting: 'ONESIGNAL_APP_ID',
    packages: ['react-native-onesignal'],
    plugins: ({ SCHEME }) => [
      [
        'onesignal-expo-plugin',
        {
          mode: SCHEME === 'debug' ? 'development' : 'production',
          disableLocation: true,
          // The app's own: Xcode refuses the much older one that the plugin would take.
          iPhoneDeploymentTarget: '16.4',
        },
      ],
    ],
  },
  {
    setting: 'BUGSNAG_KEY',
    packages: ['@bugsnag/react-native'],
    whenPresent: (settings) => (config) => withBugsnag(config, needed(settings, 'BUGSNAG_KEY')),
  },
  // The last three are switches: any value turns them on. PostHog's key comes with the storefront's configuration.
  { setting: 'POSTHOG', packages: [] },
  {
    setting: 'CONTENTSQUARE',
    packages: ['@contentsquare/react-native-bridge'],
    plugins: () => ['@contentsquare/react-native-bridge'],
  },
  {
    setting: 'APP_TRACKING',
    packages: ['expo-tracking-transparency'],
    plugins: () => [
      [
        'expo-tracking-transparency',
        { userTrackingPermission: 'This lets us show you offers that suit you.' },
      ],
    ],
    whenPresent: () => (config) => {
      const arabic = /** @type {{ ios?: object }} */ (config.locales?.ar);
      const ios = {
        ...arabic.ios,
        NSUserTrackingUsageDescription: 'يتيح لنا ذلك أن نعرض عليك عروضاً تناسبك.',
      };
      return { ...config, locales: { ...config.locales, ar: { ...arabic, ios } } };
    },
  },
];

/** A second setting without which a vendor's library would fail on the phone. */
function needed(/** @type {Settings} */ settings, /** @type {string} */ name) {
  if (!settings[name]) throw new Error(`The build setting ${name} is missing`);
  return settings[name];
}

/** @type {(mod: typeof withPodfile | typeof withSettingsGradle, from: string, to: string) => Change} */
const edit = (mod, from, to) => (config) =>
  /** @type {typeof withPodfile} */ (mod)(config, (file) => {
    const { contents } = file.modResults;
    if (!contents.includes(from)) throw new Error(`"${from}" is no longer in the template`);
    // A second prebuild finds its own edit.
    if (!contents.includes(to.replace('$&', from))) file.modResults.contents = contents.replace(from, to);
    return file;
  });

/** Each phone links Expo's modules and React Native's apart, and some packages are both. */
function leaveOut(/** @type {string[]} */ packages) {
  if (packages.length === 0) return [];
  const list = packages.map((name) => `'${name}'`).join(', ');
  return [
    edit(withSettingsGradle, 'extensions.configure(', `expoAutolinking.exclude = [${list}]\n$&`),
    edit(withSettingsGradle, 'expoAutolinking.rnConfigCommand', `$& + ['--exclude', ${list}]`),
    edit(withPodfile, 'use_expo_modules!', `$&(exclude: [${list}])`),
    edit(withPodfile, "'react-native-config',", `$& '--exclude', ${list},`),
  ];
}

/**
 * Adds the vendors whose setting is given and leaves the others out. After a change of these settings, prebuild
 * needs `--clean`.
 * @type {(config: Config, settings: Settings) => Config}
 */
function withVendors(config, settings) {
  const present = vendors.filter(({ setting }) => settings[setting]);
  const absent = vendors.filter(({ setting }) => !settings[setting]);
  const plugins = present.flatMap((vendor) => vendor.plugins?.(settings, config) ?? []);
  return [
    ...leaveOut(absent.flatMap(({ packages }) => packages)),
    ...present.flatMap(({ whenPresent }) => whenPresent?.(settings) ?? []),
    ...absent.flatMap(({ whenAbsent }) => whenAbsent ?? []),
  ].reduce(
    (changed, change) => change(changed),
    /** @type {Config} */ ({ ...config, plugins: [...(config.plugins ?? []), ...plugins] }),
  );
}

module.exports = { vendors, withVendors };
