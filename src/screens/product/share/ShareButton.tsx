import { Icon } from '#/components/atoms/Icon';
import { Touchable } from '#/components/atoms/Touchable';
import { platformOS } from '#/platform/device/platformOS';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

const glyphs = {
  ios: { name: 'share', size: 24, color: theme.colors.jaguar },
  android: { name: 'refer', size: 20, color: theme.colors.black },
} as const;

export const ShareButton = ({ handleShare }: { handleShare: () => void }) => (
  <Touchable
    accessibilityRole="button"
    hitSlop={12}
    onPress={() => handleShare()}
    {...AutomationUtils.testProps('toShareIcon')}
  >
    <Icon {...glyphs[platformOS()]} {...AutomationUtils.testProps(`iShareIcon_${platformOS()}`)} />
  </Touchable>
);
