// @ts-check
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withDangerousMod,
} = require('expo/config-plugins');

const receiver = 'com.moengage.firebase.MoEFireBaseMessagingService';

/** Of the version that the analytics library's Firebase has. */
const dependencies = () => `
dependencies {
    implementation platform("com.google.firebase:firebase-bom:${require('@react-native-firebase/app/package.json').sdkVersions.android.firebase}")
    implementation "com.google.firebase:firebase-messaging"
}
`;

/** A shopping bag. The status bar shows an icon's shape alone, so the app's own would be a blot. */
const icon = `<vector xmlns:android="http://schemas.android.com/apk/res/android"
    android:width="24dp" android:height="24dp" android:viewportWidth="24" android:viewportHeight="24">
  <path android:fillColor="#FFFFFF" android:pathData="M5,8h14l1,14h-16z" />
  <path android:strokeColor="#FFFFFF" android:strokeWidth="2" android:pathData="M8.5,8v-1.5a3.5,3.5 0,0 1,7 0v1.5" />
</vector>
`;

/** For the library's builder: without a small icon it shows no push. */
const pushLook =
  '.configureNotificationMetaData(com.moengage.core.config.NotificationConfig(R.drawable.push_icon, R.mipmap.ic_launcher))';

/**
 * Lets the library fetch its own push token on Android, and show the pushes that come for it.
 * @type {(config: import('expo/config').ExpoConfig) => import('expo/config').ExpoConfig}
 */
function withMoengagePush(config) {
  const receiving = withAndroidManifest(config, (file) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    application.service = [
      ...(application.service ?? []).filter(({ $ }) => $['android:name'] !== receiver),
      {
        $: { 'android:name': receiver, 'android:exported': 'false' },
        'intent-filter': [{ action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }] }],
      },
    ];
    return file;
  });
  const linked = withAppBuildGradle(receiving, (file) => {
    if (!file.modResults.contents.includes('firebase-messaging')) file.modResults.contents += dependencies();
    return file;
  });
  return withDangerousMod(linked, [
    'android',
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/drawable');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, 'push_icon.xml'), icon);
      return project;
    },
  ]);
}

module.exports = { pushLook, withMoengagePush };
