import { useDispatch } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ask } from '#/features/ask';
import type { Entries } from '#/features/cart/models/Entries';
import { OrderActions } from '#/features/order/OrderActions';
import { I18nService } from '#/i18n/I18nService';
import { NavigationUtils } from '#/links/NavigationUtils';
import { openProduct } from '#/links/openProduct';
import { useAppNavigation } from '#/navigation/AppNavigation';

/** What a line's picture and a gift card's button do. */
export function useEntryActions(orderCode: string) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();

  function openProductOf({ product }: Entries): void {
    const { code, name, url } = product;
    const brand = product.conceptCode.toLowerCase();
    if (brand === ConfigHelper.getConceptName().toLowerCase() || ConfigHelper.isDastrelSisterConcept(brand))
      openProduct(navigation, { code, name, fromScreen: 'OrderDetails' });
    else
      NavigationUtils.navigateToBrand(
        NavigationUtils.makeProductUrl(ConfigHelper.isSEOProductURLEnabled() ? url : code),
        brand,
      );
  }

  const { run: resend } = useSingleRun(async ({ giftCardDetail }: Entries) => {
    const cartEntryNumber = String(giftCardDetail?.cartEntryNumber);
    const outcome = await ask<{ success: boolean }>(dispatch, (onCallback) =>
      OrderActions.resendGiftCardActivationEmail({ orderCode, cartEntryNumber, onCallback }),
    );
    if (outcome?.success) AlertHelper.success({ message: I18nService.t('myAccount:resendGiftCardMail') });
    else if (outcome) AlertHelper.error({ message: I18nService.t('common:genericError') });
  });

  return { openProductOf, resend };
}
