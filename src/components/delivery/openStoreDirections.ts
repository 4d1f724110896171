import { AlertHelper } from '#/alerts/AlertHelper';
import type { DeliveryPointOfService } from '#/features/cart/models/DeliveryPointOfService';
import { I18nService } from '#/i18n/I18nService';
import { outsideLinks } from '#/platform/device/outsideLinks';
import { PlatformUtils } from '#/utils/PlatformUtils';

/** The way to the store where an order is collected. */
export async function openStoreDirections({ locationUrl }: DeliveryPointOfService): Promise<void> {
  // The web address opens on a phone without the maps app too.
  const url = PlatformUtils.isAndroid()
    ? locationUrl.replace(/^.*?\/\//, 'https://maps.google.com/')
    : locationUrl;
  if ((await outsideLinks.canOpen(url)) && (await outsideLinks.open(url))) return;
  AlertHelper.error({
    title: I18nService.t('common:error'),
    message: I18nService.t('checkOut:nonSupportedURl'),
  });
}
