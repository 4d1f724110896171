import { Dimensions } from 'react-native';
import { platformOS } from '#/platform/device/platformOS';

/** The longest screen of the iPhones up to the 8 Plus, in points; every later full model is longer. */
const longestOlderScreen = 736;

export const PlatformUtils = {
  isIOS: (): boolean => platformOS() === 'ios',
  isAndroid: (): boolean => platformOS() === 'android',
  isiPhoneOlderThanEqual8(): boolean {
    const { width, height } = Dimensions.get('screen');
    return platformOS() === 'ios' && Math.max(width, height) <= longestOlderScreen;
  },
  getPlatformWithUnderscore: (): string => `_${platformOS()}`,
};
