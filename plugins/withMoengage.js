// @ts-check
const { withPodfile } = require('expo/config-plugins');
const { pushLook, withMoengagePush } = require('./withMoengagePush');
const { withNativeStart } = require('./withNativeStart');

/** Swift can import a pod only when it is a module. */
const pod =
  "  pod 'ReactNativeMoEngage', :path => '../node_modules/react-native-moengage', :modular_headers => true";

/**
 * @param {import('expo/config').ExpoConfig} config
 * @param {string} appId
 * @param {number} dataCenter The account's, counted from 1.
 * @param {boolean} hasFirebase Android's pushes come through it.
 */
function withMoengage(config, appId, dataCenter, hasFirebase) {
  const modular = withPodfile(hasFirebase ? withMoengagePush(config) : config, (file) => {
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
