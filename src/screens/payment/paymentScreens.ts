import type { AreaScreens } from '../AreaScreens';
import { AddPaymentCardScreen } from './card/AddPaymentCardScreen';
import { OrderConfirmationScreen } from './confirmation/OrderConfirmationScreen';
import { PaymentGatewayScreen } from './gateway/PaymentGatewayScreen';

import { EasyPaymentPlansScreen } from './instalments/EasyPaymentPlansScreen';
import { EmiDetailScreen } from './instalments/EmiDetailScreen';
import { PaymentScreen } from './PaymentScreen';

export const paymentScreens = {
  OrderConfirmationScreen: () => OrderConfirmationScreen,
  PaymentScreen: () => PaymentScreen,
  PaymentGatewayScreen: () => PaymentGatewayScreen,
  AddPaymentCardScreen: () => AddPaymentCardScreen,
  EmiDetailScreen: () => EmiDetailScreen,
  EasyPaymentPlansScreen: () => EasyPaymentPlansScreen,
} satisfies AreaScreens;
