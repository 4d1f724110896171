import { I18nService } from '#/i18n/I18nService';
import { exitApp } from '#/platform/device/backButton';
import { showSystemToast } from '#/platform/device/systemToast';

const longestPause = 2500;
let isPressedOnce = false;

/** Two back presses, one soon after the other, leave the app. */
export const BackExitHandler = {
  onBackExit(): void {
    if (isPressedOnce) {
      exitApp();
      return;
    }
    isPressedOnce = true;
    showSystemToast(I18nService.t('common:toastBack'));
    setTimeout(() => {
      isPressedOnce = false;
    }, longestPause);
  },
};
