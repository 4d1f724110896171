import type { ImageSourcePropType } from 'react-native';
import type { OrderDetails } from '#/features/order/models/OrderDetails';
import { PaymentUtils } from '#/features/payment/PaymentUtils';
import { isCardMode, isTabbyMode, paymentModes as modes } from '#/features/payment/paymentModes';
import { wayToPay } from '#/features/payment/waysToPay';
import { I18nService } from '#/i18n/I18nService';
import { Images } from '#/theme/Images';

const { t } = I18nService;

interface PaymentDisplay {
  readonly title: string;
  readonly icon?: ImageSourcePropType;
  readonly subtitle?: string;
  readonly isCreditCard?: boolean;
  readonly isTabby?: boolean;
  readonly isBenefit?: boolean;
}

function nothingToPay(order: OrderDetails): PaymentDisplay {
  if (order.hasMyCreditRedeemedAmount) return { title: t('myAccount:myCredit'), icon: Images.myCredit };
  const icon = Images.giftCard;
  if (order.hasGiftCardRedeemedAmountForOrderPayment) return { title: t('checkOut:giftCard'), icon };
  return { title: t(order.hasPaymentPromotionDiscount ? 'checkOut:voucher' : 'myAccount:zeroCost'), icon };
}

/** How an order was paid, as its tile tells it. */
export function paymentDisplay(order: OrderDetails): PaymentDisplay {
  const { code = '', name = '' } = order.paymentMode ?? {};
  const title = PaymentUtils.getPaymentModeTitle({ code, name });
  const { cardNumber = '', cardType, accountHolderName } = order.paymentInfo ?? {};
  const cardLogo = cardType && PaymentUtils.getPaymentModeImage(cardType.code);
  const icon = PaymentUtils.getPaymentModeImage(code);
  if (isCardMode(code))
    return {
      title: t('myAccount:endingIn', { card: cardNumber.slice(-4) }),
      icon: cardLogo,
      subtitle: accountHolderName,
      isCreditCard: true,
    };
  if (code === modes.EMI) return { title, icon: cardLogo };
  if (isTabbyMode(code)) return { title: PaymentUtils.getPaymentModeName(code), icon, isTabby: true };
  if (code === modes.ZERO_COST) return nothingToPay(order);
  return wayToPay(code) ? { title, icon, isBenefit: code === modes.BENEFIT } : { title: '' };
}
