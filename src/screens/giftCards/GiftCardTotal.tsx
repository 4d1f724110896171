import { OrderTotalView } from '#/components/checkout/OrderTotalView';
import { GiftCardSelector } from '#/features/giftCard/GiftCardSelector';
import { useModel } from '#/features/modelSelector';

export function GiftCardTotal() {
  const subTotal = useModel(GiftCardSelector.giftCardSubTotal);
  const total = useModel(GiftCardSelector.giftCardTotal);
  return <OrderTotalView subtotal={String(subTotal)} total={total} />;
}
