import { AlertHelper } from '#/alerts/AlertHelper';
import { useSheet } from '#/components/hooks/useSheet';
import { AlertModal } from '#/components/molecules/AlertModal';
import { I18nService } from '#/i18n/I18nService';
import { PlatformUtils } from '#/utils/PlatformUtils';

/** Asks before all filters go: iOS in the system's dialog, Android in `dialog`, which the caller draws. */
export function useDiscardQuestion(onDiscard: () => void) {
  const { isOpen, open, close } = useSheet();
  const { t } = I18nService;
  const [title, message] = [t('discovery:discardChanges'), t('discovery:filterRemoved')];
  return {
    ask(): void {
      const discard = { text: t('common:discard'), onPress: onDiscard };
      if (PlatformUtils.isAndroid()) open();
      else AlertHelper.showAlert(title, message, discard, { text: t('common:cancel') });
    },
    dialog: isOpen && (
      <AlertModal
        visible
        title={title}
        description={message}
        requireLineDivider={false}
        cancelText={t('common:cancel')}
        confirmText={t('common:discard')}
        onCancelPress={close}
        onRequestClose={close}
        onConfirmPress={() => {
          close();
          onDiscard();
        }}
      />
    ),
  };
}
