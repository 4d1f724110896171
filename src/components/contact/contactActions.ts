import { AlertHelper } from '#/alerts/AlertHelper';
import { ConfigHelper } from '#/config/ConfigHelper';
import { NavigationNode } from '#/features/home/models/NavigationNode';
import { I18nService } from '#/i18n/I18nService';
import { openWebPage } from '#/links/openWebPage';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { outsideLinks } from '#/platform/device/outsideLinks';
import { StringUtils } from '#/utils/StringUtils';

async function dial(): Promise<void> {
  const link = ConfigHelper.getCustomerCarePhoneNumber();
  if ((await outsideLinks.canOpen(link)) && (await outsideLinks.open(link))) return;
  AlertHelper.error({ title: '', message: I18nService.t('checkOut:failedToMakeCall') });
}

/** What the rows of `ContactUs` do on this screen. */
export const contactActions = (navigation: AppNavigation) => ({
  onCustomerSupportPress: () =>
    AlertHelper.showAlert(
      '',
      I18nService.t('checkOut:callTo') + StringUtils.getLTRUnicodeEmbededText(ConfigHelper.getCustomerCare()),
      { text: I18nService.t('common:ok'), onPress: dial },
      { text: I18nService.t('common:cancel') },
    ),
  onWriteToUsPress: () => navigation.navigate(RouteNames.writeToUs),
  onReturnPolicyPress: () =>
    openWebPage(navigation, new NavigationNode(false, 'STATIC', ConfigHelper.getReturnsPolicyLink(), '')),
});
