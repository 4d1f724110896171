import type { AreaScreens } from '../AreaScreens';
import { OrderConfirmationScreen } from './confirmation/OrderConfirmationScreen';
import { EasyPaymentPlansScreen } from './instalments/EasyPaymentPlansScreen';
import { EmiDetailScreen } from './instalments/EmiDetailScreen';

export const paymentScreens: AreaScreens = {
  OrderConfirmationScreen: () => OrderConfirmationScreen,
  EmiDetailScreen: () => EmiDetailScreen,
  EasyPaymentPlansScreen: () => EasyPaymentPlansScreen,
};
