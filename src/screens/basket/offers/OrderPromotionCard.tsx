/*
 * Shows the promotions that the cart lists as applied, under a configured title in capitals, and
 * draws nothing when there are none. A single offer stands without a bullet; from two on, each row
 * gets one.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import type { Cart } from '#/features/cart/models/Cart';
import { theme } from '#/theme/theme';
import { OfferCard } from './OfferCard';

/** The offers that the order has earned. */
export const OrderPromotionCard = ({
  basketData: { appliedOrderPromotions: offers },
}: {
  basketData: Cart;
}) =>
  offers.length === 0 ? null : (
    <OfferCard
      title={ConfigHelper.getAppliedOffer().toUpperCase()}
      color={theme.colors.green}
      offers={offers}
      hasBullets={offers.length > 1}
      testIds={['txtAppliedOffer', 'txtPromotionMsg']}
    />
  );
