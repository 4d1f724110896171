// @ts-check
const { AndroidConfig, withAndroidManifest, withInfoPlist } = require('expo/config-plugins');
const { withNativeStart } = require('./withNativeStart');

/** @type {(config: import('expo/config').ExpoConfig, apiKey: string) => import('expo/config').ExpoConfig} */
function withBugsnag(config, apiKey) {
  const android = withAndroidManifest(config, (file) => {
    const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;
    addMetaDataItemToMainApplication(
      getMainApplicationOrThrow(file.modResults),
      'com.bugsnag.android.API_KEY',
      apiKey,
    );
    return file;
  });
  const both = withInfoPlist(android, (file) => {
    file.modResults.bugsnag = { apiKey };
    return file;
  });
  return withNativeStart(both, {
    kotlin: 'com.bugsnag.android.Bugsnag.start(this)',
    swift: 'Bugsnag.start()',
    swiftModules: ['Bugsnag'],
  });
}

module.exports = { withBugsnag };
