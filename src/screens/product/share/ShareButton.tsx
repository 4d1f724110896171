import { useFace } from '#/components/atoms/FaceContext';
import { Icon } from '#/components/atoms/Icon';
import { Touchable } from '#/components/atoms/Touchable';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

const glyphs = {
  ios: { name: 'share', size: 24, color: theme.colors.jaguar },
  android: { name: 'refer', size: 20, color: theme.colors.black },
} as const;

export function ShareButton({ handleShare }: { handleShare: () => void }) {
  const { os } = useFace();
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={I18nService.t('checkOut:share')}
      hitSlop={12}
      onPress={() => handleShare()}
      {...AutomationUtils.testProps('toShareIcon')}
    >
      <Icon {...glyphs[os]} {...AutomationUtils.testProps(`iShareIcon_${os}`)} />
    </Touchable>
  );
}
