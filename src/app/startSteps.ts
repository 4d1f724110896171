import { StorageService } from '#/api/StorageService';
import { AppStateService } from '#/boot/AppStateService';
import { LocaleService } from '#/i18n/LocaleService';
import { loadFonts } from '#/platform/look/loadFonts';

/** Before anything is drawn; true when a restart is on its way. */
export async function startSteps(): Promise<boolean> {
  const fonts = loadFonts();
  await StorageService.loadKeyChainData();
  const isRestarting = await LocaleService.forceRTL();
  AppStateService.subscribe();
  await fonts;
  return isRestarting;
}
