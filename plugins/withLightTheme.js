// @ts-check
const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const { assignStylesValue, getAppThemeGroup, getStyleParent } = AndroidConfig.Styles;

/**
 * The running app is switched to light, but Android forgets that when the first web page opens. A theme that knows the
 * dark would then follow the phone, and pickers would write white on white. Phones that darken light themes by
 * themselves are told not to.
 * @type {(config: import('expo/config').ExpoConfig) => import('expo/config').ExpoConfig}
 */
module.exports = (config) =>
  withAndroidStyles(config, (file) => {
    const theme = getStyleParent(file.modResults, getAppThemeGroup());
    if (!theme) throw new Error('"AppTheme" is no longer in the template');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    file.modResults = assignStylesValue(file.modResults, {
      add: true,
      parent: getAppThemeGroup(),
      name: 'android:forceDarkAllowed',
      value: 'false',
      targetApi: '29',
    });
    return file;
  });
