import type { AreaScreens } from '../AreaScreens';
import { EasyPaymentPlansScreen } from './instalments/EasyPaymentPlansScreen';
import { EmiDetailScreen } from './instalments/EmiDetailScreen';

export const paymentScreens: AreaScreens = {
  EmiDetailScreen: () => EmiDetailScreen,
  EasyPaymentPlansScreen: () => EasyPaymentPlansScreen,
};
