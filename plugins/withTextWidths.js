// @ts-check
const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;
const style = 'TextByLetterWidths';

/**
 * Since Android 15, texts break their lines by the drawn ink, while React Native measures them by the widths of their
 * letters: where the ink is wider, the last word would stand on a line that nobody sees.
 * @type {(config: import('expo/config').ExpoConfig) => import('expo/config').ExpoConfig}
 */
module.exports = (config) =>
  withAndroidStyles(config, (file) => {
    const themed = assignStylesValue(file.modResults, {
      add: true,
      parent: getAppThemeGroup(),
      name: 'android:textViewStyle',
      value: `@style/${style}`,
    });
    file.modResults = assignStylesValue(themed, {
      add: true,
      parent: { name: style, parent: 'Widget.AppCompat.TextView' },
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return file;
  });
