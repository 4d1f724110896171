import { useDispatch } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { StorageService } from '#/api/StorageService';
import { useSheet } from '#/components/hooks/useSheet';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { I18nService } from '#/i18n/I18nService';
import { restartApp } from '#/platform/device/restartApp';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { PlatformUtils } from '#/utils/PlatformUtils';

/** Asks, in the other language, whether to go on in it; a yes restarts the app. */
export function useLanguageSwitch() {
  const dispatch = useDispatch();
  const question = useSheet();

  const change = useSingleRun(async () => {
    question.close();
    await I18nService.changeLanguage();
    const { language } = I18nService.instance;
    I18nService.allowForceRTL(language === 'ar');
    await StorageService.saveUserLanguage(language);
    dispatch(AnalyticsActions.trackUserLanguage({ value: language }));
    await StorageService.setApplicationStateChangedFlag();
    restartApp();
  });

  const concept = ConceptUtils.getConceptNameForLanguageSwitcherModal();
  const message = I18nService.t('myAccount:changeLanguageConfirmation', { concept });
  const yes = { text: I18nService.t('myAccount:languageModalContinue'), onPress: change.run };
  const no = { text: I18nService.t('myAccount:languageModalCancel') };
  return {
    ask: (): void =>
      PlatformUtils.isIOS() ? AlertHelper.showAlert(concept, message, yes, no) : question.open(),
    /** The dialog in which Android asks. */
    dialog: {
      forceRtl: true,
      isModelVisible: question.isOpen,
      modelTitle: concept,
      modelDescription: message,
      modelCancelText: no.text,
      onToggleModel: question.close,
      isNegativeButtonRequired: true,
      modelConfirmText: yes.text,
      onDiscardModel: yes.onPress,
    },
  };
}
