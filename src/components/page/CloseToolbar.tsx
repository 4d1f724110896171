import { I18nService } from '#/i18n/I18nService';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { NavToolbar } from '../molecules/NavToolbar';

/** A title, and the way out: "Close" on iOS, the arrow on Android. */
export function CloseToolbar({ title, onClose }: { title?: string; onClose?: () => void }) {
  const navigation = useAppNavigation();
  return (
    <NavToolbar
      title={title}
      displayBackArrow={PlatformUtils.isAndroid()}
      leftButtonText={I18nService.t('common:close')}
      onBackPress={onClose ?? navigation.goBack}
    />
  );
}
