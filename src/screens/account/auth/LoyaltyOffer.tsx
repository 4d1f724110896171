import { LoginOriginSource } from '#/api/LoginOriginSource';
import { CartSelector } from '#/features/cart/CartSelector';
import { useModel } from '#/features/modelSelector';
import type { AuthReturn } from '#/features/user/auth/SignInParams';
import { AuthVeloraWidget, widgetOriginSource } from './AuthVeloraWidget';
import type { AuthFlow } from './authEvents';

const inCheckout = { signIn: widgetOriginSource.checkoutSignIn, signUp: widgetOriginSource.checkoutSignUp };

/** In a checkout it names the basket's points. Gift cards earn none. */
export function LoyaltyOffer({ flow, params }: { flow: AuthFlow; params: AuthReturn }) {
  const cart = useModel(CartSelector.getCart);
  if (params.loginOriginSource === LoginOriginSource.GIFT_CARD) return null;
  return (
    <AuthVeloraWidget
      widgetOrigin={(params.fromBasket ? inCheckout : widgetOriginSource)[flow]}
      veloraPoints={cart?.totalLoyaltyPoints}
    />
  );
}
