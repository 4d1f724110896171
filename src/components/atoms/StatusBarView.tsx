import { memo } from 'react';
import { StatusBar, type StatusBarProps, View } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { useStatusBarStrip } from './useStatusBarStrip';

interface Props extends Pick<StatusBarProps, 'barStyle' | 'hidden' | 'animated' | 'showHideTransition'> {
  barColor?: string;
}

const defaultColor = () => {
  if (PlatformUtils.isAndroid()) return theme.colors.jaguar;
  return ConfigHelper.isThemeSupport ? theme.colors.white : theme.colors.snow;
};

/** The strip that a screen puts under the system's status bar. */
export const StatusBarView = memo(function StatusBarView({
  barStyle = PlatformUtils.isAndroid() ? 'light-content' : 'dark-content',
  barColor = defaultColor(),
  hidden = false,
  animated = false,
  showHideTransition = 'fade',
}: Props) {
  const height = useStatusBarStrip();
  return (
    <View style={{ height, backgroundColor: barColor }}>
      {PlatformUtils.isAndroid() && (
        <StatusBar
          barStyle={barStyle}
          hidden={hidden}
          animated={animated}
          showHideTransition={showHideTransition}
          backgroundColor={barColor}
        />
      )}
    </View>
  );
});
