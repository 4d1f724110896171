/*
 * Connects the page to the list of the set's pieces. It reads the set from the store, turns its
 * references into codes with quantities, and passes the list callbacks that act on the page and
 * then track the event. Nothing is drawn until there are members and the city has loaded, since
 * `useSet` opens the cards once, with the warehouse it is given then.
 */
import { useLastKnown } from '#/components/hooks/useLastKnown';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { ProductsData } from '#/features/cart/CartRequests';
import { useModel } from '#/features/modelSelector';
import type { ModularProductReference } from '#/features/product/models/ModularProducts';
import { ProductSelector } from '#/features/product/ProductSelector';
import { I18nService } from '#/i18n/I18nService';
import { productEvents } from '../tracking/productEvents';
import { useTrack } from '../tracking/useTrack';
import type { SectionProps } from '../useProductPage';
import type { SetMember } from './loadSet';
import { ModularLookList } from './ModularLookList';

const membersOf = (references: readonly ModularProductReference[]): SetMember[] =>
  references.flatMap(({ target, quantity }) => {
    // The target may be null or lack a colour code; such a reference is left out, because the
    // search needs a code.
    const code = (target as { colorVariantCode?: unknown } | null)?.colorVariantCode;
    return typeof code === 'string' ? { code, quantity } : [];
  });

/** The set that the product belongs to, to be bought piece by piece. */
export function SetSection({ page: { product, city, purchase, links, onPDPLoading } }: SectionProps) {
  const track = useTrack();
  const set = useLastKnown(useModel(ProductSelector.getModularData));
  const members = membersOf(set?.productReferences ?? []);
  // The callbacks keep their identity between renders, which the list's memo relies on.
  const addAll = useStableCallback((addToCartProductData: ProductsData['addToCartProductData']) => {
    purchase.addAll({ regionCode: city.delivery.selectedCity, addToCartProductData });
    track(productEvents.setAdded());
  });
  const openPiece = useStableCallback((code: string, name: string) => {
    links.openProduct(code, name);
    track(productEvents.setPieceOpened());
  });
  const onShowMorePress = useStableCallback(() => track(productEvents.setExtended()));
  // The warehouse decides what is chosen from the start.
  if (members.length === 0 || city.isLoading) return null;

  const { itemType, keyBenefits, purchasable } = product;
  // Decides the heading alone. Either the item type or the configured benefit among the key
  // benefits is enough.
  const isModular =
    ['modular', 'composite'].includes(itemType) ||
    keyBenefits.some((benefit) => benefit === ConfigHelper.getConfigValueForKey('modularLookOverview'));
  // The page's own product joins the set only if it can be bought and is not a composite;
  // otherwise `ownCode` stays undefined and no search is made for it. If the city loads again, the
  // list is unmounted, and the next one starts with a fresh choice.
  return (
    <ModularLookList
      title={I18nService.t(isModular ? 'common:modularLook' : 'common:completeCollection')}
      members={members}
      ownCode={purchasable && itemType !== 'composite' ? product.colorVariantCode || product.code : undefined}
      selectedWarehouse={city.delivery.selectedWarehouse}
      onBusy={onPDPLoading}
      onAddAll={addAll}
      onModularProductPress={openPiece}
      onShowMorePress={onShowMorePress}
    />
  );
}
