// @ts-check
const { readFileSync, writeFileSync } = require('node:fs');
const { withAppBuildGradle, withDangerousMod, withPodfile } = require('expo/config-plugins');
const { pushLook, withMoengagePush } = require('./withMoengagePush');
const { withNativeStart } = require('./withNativeStart');

/** Swift can import a pod only when it is a module. */
const pod =
  "  pod 'ReactNativeMoEngage', :path => '../node_modules/react-native-moengage', :modular_headers => true";

/** What the inbox's package asks for, and what fits the main one. */
const olderInbox = `s.dependency "MoEngagePluginInbox",'3.0.0'`;
const fittingInbox = `s.dependency "MoEngagePluginInbox",'3.3.2'`;

/** The inbox reads a header of the main package. Its own are Objective-C++, which no framework's module may hold. */
const inboxHeaders = `
  s.dependency "ReactNativeMoEngage"
  s.public_header_files = "ios/**/*.h"
  s.module_map = false`;

const inboxConstraints = `
dependencies {
    constraints {
        implementation "com.moengage:inbox-core:3.3.0"
        implementation "com.moengage:plugin-base-inbox:4.2.0"
    }
}
`;

/**
 * Has the inbox's package ask for the versions that fit the main one.
 * @type {(config: import('expo/config').ExpoConfig) => import('expo/config').ExpoConfig}
 */
function withFittingInbox(config) {
  const constrained = withAppBuildGradle(config, (file) => {
    if (!file.modResults.contents.includes(inboxConstraints)) file.modResults.contents += inboxConstraints;
    return file;
  });
  return withDangerousMod(constrained, [
    'ios',
    (project) => {
      const path = require.resolve('react-native-moengage-inbox/ReactNativeMoEngageInbox.podspec');
      const podspec = readFileSync(path, 'utf8');
      if (podspec.includes(olderInbox))
        writeFileSync(path, podspec.replace(olderInbox, fittingInbox + inboxHeaders));
      else if (!podspec.includes(fittingInbox))
        throw new Error(`${path} no longer says ${olderInbox}: withMoengage.js has to follow`);
      return project;
    },
  ]);
}

/**
 * @param {import('expo/config').ExpoConfig} config
 * @param {string} appId
 * @param {number} dataCenter The account's, counted from 1.
 * @param {boolean} hasFirebase Android's pushes come through it.
 */
function withMoengage(config, appId, dataCenter, hasFirebase) {
  const modular = withPodfile(withFittingInbox(hasFirebase ? withMoengagePush(config) : config), (file) => {
    const { contents } = file.modResults;
    if (!contents.includes(pod)) file.modResults.contents = contents.replace(/^target .*$/m, `$&\n${pod}`);
    return file;
  });
  const builder = `com.moengage.core.MoEngage.Builder(this, "${appId}", com.moengage.core.DataCenter.DATA_CENTER_${dataCenter})${hasFirebase ? pushLook : ''}`;
  const settings = `MoEngageSDKConfig(appId: "${appId}", dataCenter: .data_center_0${dataCenter})`;
  return withNativeStart(modular, {
    kotlin: `com.moengage.react.MoEInitializer.initializeDefaultInstance(this, ${builder})`,
    swift: `MoEngageInitializer.sharedInstance().initializeDefaultSDKConfig(${settings}, andLaunchOptions: launchOptions ?? [:])`,
    swiftModules: ['MoEngageSDK', 'ReactNativeMoEngage'],
  });
}

module.exports = { withMoengage };
