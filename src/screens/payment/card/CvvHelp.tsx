import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { CvvImageModel } from '#/components/payment/CvvImageModel';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';

/** Shows where on the card its security code stands. */
export function CvvHelp({ source }: { source: ImageSourcePropType }) {
  const [isOpen, setOpen] = useState(false);
  const isInFront = useIsInFront();
  return (
    <>
      <Icon
        name="tooltip-delivery"
        size={15}
        color={theme.colors.mediumGray}
        accessibilityLabel={I18nService.t('common:details')}
        onPress={() => setOpen(true)}
        {...AutomationUtils.testProps('icoCvvHelp')}
      />
      <CvvImageModel
        source={source}
        isVisible={isOpen && isInFront}
        isClosed={() => setOpen(false)}
        modalHeight={theme.viewport.height * (PlatformUtils.isIOS() ? 0.27 : 0.35)}
      />
    </>
  );
}
