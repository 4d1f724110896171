import { useContext } from 'react';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { getStatusBarHeight } from '#/platform/device/getStatusBarHeight';
import { PlatformUtils } from '#/utils/PlatformUtils';

/** How high the strip under the system's status bar is: never lower than what the system covers. */
export function useStatusBarStrip(): number {
  const covered = useContext(SafeAreaInsetsContext)?.top ?? initialWindowMetrics?.insets.top ?? 0;
  return PlatformUtils.isIOS() ? Math.max(getStatusBarHeight(), covered) : covered;
}
