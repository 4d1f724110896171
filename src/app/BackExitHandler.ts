import { I18nService } from '#/i18n/I18nService';
import { exitApp } from '#/platform/backButton';
import { showSystemToast } from '#/platform/systemToast';

const window = 2500;
let isPressedOnce = false;

/** A second back press within the window leaves the app. */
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
    }, window);
  },
};
