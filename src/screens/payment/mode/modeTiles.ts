import type { BillingDetails } from '#/features/payment/models/BillingDetails';
import type { CardPaymentInfo } from '#/features/payment/models/CardPaymentInfo';
import { PaymentUtils } from '#/features/payment/PaymentUtils';
import { isCardMode, isTabbyMode, paymentModes as modes } from '#/features/payment/paymentModes';
import { displayAmount } from '#/i18n/displayAmount';
import { displayPrice } from '#/i18n/displayPrice';
import { I18nService } from '#/i18n/I18nService';
import { localisedPrice } from '#/i18n/localisedPrice';
import type { PaymentMode } from '#/models/PaymentMode';
import { sumOfAmounts } from '#/utils/sumOfAmounts';
import { payModeRules } from './payModeRules';

const { t } = I18nService;

export interface ModeTile {
  readonly code: string;
  readonly card?: CardPaymentInfo;
  readonly title: string;
  readonly name?: string;
  readonly subtitle: string;
  readonly selected: boolean;
  readonly disabled: boolean;
  /** While it is selected, a new card is typed in under it. */
  readonly takesNewCard?: boolean;
  /** The pay-later provider's page. */
  readonly infoLink?: string;
}

interface Facts {
  readonly billing: BillingDetails;
  readonly cardId: string;
  readonly country: string;
  readonly currency: string;
  readonly isNothingToPay: boolean;
}

function tabbyTile(tile: ModeTile, mode: PaymentMode, { billing, currency }: Facts): ModeTile {
  const { totalPriceWithTax, totalPrice, paymentCost } = billing.cart ?? {};
  const price = totalPriceWithTax?.known ?? totalPrice?.value ?? 0;
  // Only cash has a fee.
  const total = sumOfAmounts([price, -(paymentCost?.value ?? 0)]);
  const { lowerThreshold: least, threshold: most } = mode;
  const refused = (subtitle: string) => ({ ...tile, subtitle, disabled: true });
  if (total < least)
    return refused(
      t('checkOut:payWithTabbyLessMinThresholdError', { amount: displayPrice(currency, least) }),
    );
  // The backend has judged the total with which this step began: credit or a promo code has changed it since.
  if (least > 0 ? most > 0 && total > most : !mode.enabled)
    return refused(
      most > 0
        ? t('checkOut:payWithTabbyMoreMaxThresholdError', { amount: displayPrice(currency, most) })
        : tile.subtitle,
    );
  return {
    ...tile,
    disabled: false,
    infoLink: PaymentUtils.getTabbyInfoUrlLink(mode.code),
    ...(tile.selected && { name: tile.subtitle, subtitle: PaymentUtils.getPaymentModeSubtitle(mode.code) }),
  };
}

function tilesOf(mode: PaymentMode, isFirstCardMode: boolean, facts: Facts): ModeTile[] {
  const { billing, cardId, country } = facts;
  const { code } = mode;
  const instalments = billing.installmentEligibleData;
  const tile: ModeTile = {
    code,
    title: PaymentUtils.getPaymentModeTitle(mode),
    subtitle: PaymentUtils.getPaymentModeDescription(code, country),
    selected: code === billing.selectedPayMode,
    disabled: !mode.enabled,
  };
  const forNewCard = (plain: ModeTile): ModeTile => ({
    ...plain,
    takesNewCard: true,
    ...(plain.selected &&
      instalments?.cartEligibility && {
        subtitle: `${plain.subtitle} ${t('checkOut:availableBanksForInstallments')}`,
      }),
  });

  if (isCardMode(code)) {
    if (isFirstCardMode && !payModeRules.hasSavedCards(billing))
      return [forNewCard({ ...tile, title: t('checkOut:payByCard'), subtitle: t('checkOut:useYourCard') })];
    return payModeRules.savedCards(billing, code).map((card) => ({
      code,
      card,
      title: t('checkOut:endingIn', { card: card.cardNumber.slice(-4) }),
      name: card.accountHolderName,
      subtitle:
        card.expiryMonth &&
        t('checkOut:expires', { month: card.expiryMonth, year: card.expiryYear.slice(-2) }),
      selected: tile.selected && card.id === cardId,
      disabled: false,
    }));
  }
  if (isTabbyMode(code)) return [tabbyTile(tile, mode, facts)];
  switch (code) {
    case modes.EMI: {
      // The mode itself was judged by the total with which this step began.
      if (!instalments || instalments.cartEligibility)
        return [forNewCard({ ...tile, disabled: tile.disabled && !instalments?.emiEnabled })];
      const subtitle = t('checkOut:emiErrorMessage', {
        amount: displayAmount('INR', instalments.minimumThreshold),
      });
      return [{ ...tile, subtitle, disabled: true }];
    }
    case modes.COD: {
      const fee = localisedPrice(billing.codPaymentCost);
      return [{ ...tile, subtitle: fee && `+ ${fee}` }];
    }
    case modes.APPLEPAY:
      return [{ ...tile, disabled: false }];
    case modes.BENEFIT:
      return [{ ...tile, title: PaymentUtils.getPaymentModeName(code) }];
    default:
      return [tile];
  }
}

/** The list of ways to pay: a tile for each mode and for each saved card. */
export function modeTiles(offered: readonly PaymentMode[], facts: Facts): ModeTile[] {
  const firstCardMode = offered.find(({ code }) => isCardMode(code));
  return offered
    .flatMap((mode) => tilesOf(mode, mode === firstCardMode, facts))
    .map((tile) => (facts.isNothingToPay ? { ...tile, disabled: true } : tile));
}
