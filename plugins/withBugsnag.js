// @ts-check
const { appendFileSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withInfoPlist,
} = require('expo/config-plugins');
const { withNativeStart } = require('./withNativeStart');

/** Has Xcode write the map that makes a crash's lines readable. Android's build always writes one. */
const sourceMap = 'export SOURCEMAP_FILE="$PROJECT_DIR/main.jsbundle.map"\n';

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
  const mapped = withDangerousMod(both, [
    'ios',
    (project) => {
      const settings = join(project.modRequest.platformProjectRoot, '.xcode.env');
      if (!readFileSync(settings, 'utf8').includes(sourceMap)) appendFileSync(settings, `\n${sourceMap}`);
      return project;
    },
  ]);
  return withNativeStart(mapped, {
    kotlin: 'com.bugsnag.android.Bugsnag.start(this)',
    swift: 'Bugsnag.start()',
    swiftModules: ['Bugsnag'],
  });
}

module.exports = { withBugsnag };
