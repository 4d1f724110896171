import { useState } from 'react';
import { useHold } from '#/components/hooks/useHold';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { ProductParams } from '#/links/ProductParams';
import type { ProductDetail } from '#/models/ProductDetail';
import { useChoice } from './choice/useChoice';
import { usePageCity } from './choice/usePageCity';
import { useSizeGuide } from './choice/useSizeGuide';
import { useProductLinks } from './links/useProductLinks';
import type { OpeningExperiments } from './loading/useOpeningExperiments';
import type { ReloadOnReturn } from './loading/useProductLoading';
import { useSetExperiment } from './loading/useSetExperiment';
import { usePurchase } from './purchase/usePurchase';
import { usePageScroll } from './sections/usePageScroll';

export interface PageInputs {
  /** With all its colours. */
  readonly product: ProductDetail;
  /** The product in the chosen colour, with that colour's sizes. */
  readonly variant: ProductDetail;
  readonly params: Partial<ProductParams>;
  readonly experiments: OpeningExperiments;
  readonly reloadOnReturn: ReloadOnReturn;
  /** The same after a sale: the next choice of size and quantity is a new one. */
  readonly beginAnewOnReturn: () => void;
  readonly quantity: number;
  readonly setQuantity: (quantity: number) => void;
}

/** Where the page's flows meet: each is called here, with what it needs of the others. */
export function useProductPage(inputs: PageInputs) {
  const { product, variant, params, experiments, reloadOnReturn } = inputs;
  const isSetOnly = !product.purchasable && product.itemType === 'composite';
  const isModularEnabled = useSetExperiment(isSetOnly);
  const links = useProductLinks(params, reloadOnReturn);
  const scroll = usePageScroll();
  const choice = useChoice(product.name, inputs.quantity, inputs.setQuantity);
  const city = usePageCity(product);
  const isCityAwaited = useHold(city.isLoading);
  const sizeGuide = useSizeGuide(product);
  const purchase = usePurchase(
    {
      product,
      variant,
      quantity: choice.quantity,
      city,
      isChoosing: choice.isBusy,
      queryId: params.queryId,
    },
    inputs.beginAnewOnReturn,
    links.openAdded,
  );
  // A bundle takes the promotion's place.
  const [showPromotionView, updateBrowsePromotion] = useState(true);
  // A section that waits for the backend covers the whole page.
  const [isSectionBusy, onPDPLoading] = useState(false);

  return {
    ...inputs,
    experiments: { ...experiments, isModularEnabled },
    isSimplified: ConfigHelper.isSimplifiedPDPEnabled(),
    /** A set that is only sold piece by piece has no price and no delivery of its own. */
    hidesOffer: isSetOnly && ConfigHelper.isNonSellableProductHideComponents(),
    links,
    scroll,
    choice,
    city,
    sizeGuide,
    purchase,
    isBusy:
      // The size sheet has a spinner of its own.
      (choice.isBusy && !purchase.sizeSheet) ||
      isCityAwaited ||
      sizeGuide.isBusy ||
      purchase.isBusy ||
      isSectionBusy,
    onPDPLoading,
    showPromotionView,
    updateBrowsePromotion,
  };
}

export type ProductPage = Readonly<ReturnType<typeof useProductPage>>;

/**
 * A section picks from the page what its view needs. It runs at every choice of size or quantity, and `product`
 * and `variant` are then new: a view that is costly to draw is `memo(View, isEqual)` and gets only its own part.
 */
export interface SectionProps {
  readonly page: ProductPage;
}
