import { useState } from 'react';
import { useSelector } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { addToBasket } from '#/components/purchase/addToBasket';
import { tellAdded } from '#/components/purchase/tellAdded';
import { useSalePress } from '#/components/purchase/useSalePress';
import { ConfigHelper } from '#/config/ConfigHelper';
import { isBasketRefused } from '#/features/cart/addOnce';
import { CartActions } from '#/features/cart/CartActions';
import { CartFailures } from '#/features/cart/CartFailures';
import { CartSelector } from '#/features/cart/CartSelector';
import { CartService } from '#/features/cart/CartService';
import { useModel } from '#/features/modelSelector';
import { PreCheckoutActions as A, type SoldUnit } from '#/features/preCheckout/PreCheckoutActions';
import { PreCheckoutBasketDetailsSelector as Selector } from '#/features/preCheckout/PreCheckoutBasketDetailsSelector';
import { applyOffer } from '#/features/product/applyOffer';
import { ProductService } from '#/features/product/ProductService';
import { sameShopper } from '#/features/sameShopper';
import { I18nService } from '#/i18n/I18nService';
import type { DropdownOption } from '#/models/DropdownOption';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { ObjectMapper } from '#/utils/ObjectMapper';
import type { PreCheckoutParams } from '../PreCheckoutParams';
import { type ShopState, usePreCheckoutStore } from '../usePreCheckoutStore';
import { CollectionRules, type Reference } from './CollectionRules';

const { t } = I18nService;

const fromShop = (message: string) => ({ title: ConceptUtils.getLocalizedConceptName(), message });
const toasts = {
  notAdded: () => ({ title: t('discovery:failedToAddCart') }),
  sizesMissing: () => ({ title: t('discovery:pleaseSelectSizes') }),
  notReady: () => fromShop(t('checkOut:addToBasketError')),
  soldOut: () => fromShop(t('checkOut:productOutOfStockError')),
  refused: () => fromShop(t('checkOut:productAddToCartError')),
};
const tell = (failure: keyof typeof toasts) => AlertHelper.error(toasts[failure]());

/** The products that go with this one: their colours and sizes, and adding them, one by one or all at once. */
export function useCollection(
  { productId = '', baseProduct = '' }: Partial<PreCheckoutParams>,
  scrollToTop: () => void,
) {
  const store = usePreCheckoutStore();
  const { dispatch, getState } = store;
  const navigation = useAppNavigation();
  const references = useModel(Selector.getReferenceProducts, productId);
  const isColourLoading = useSelector((state: ShopState) => Selector.getVariantLoading(state, productId));
  const [isAddAllToBasketPress, setAddAllPressed] = useState(false);

  function markAdded(units: readonly SoldUnit[]): void {
    const codes = units.map((unit) => unit.referenceProductId);
    dispatch(A.setIsAddToBasket(codes, productId));
    dispatch(A.decreaseStockCount(units, productId));
    // The marks are seen here only.
    if (!navigation.isFocused()) tellAdded();
  }

  /** A complete collection can be bought once more. */
  function goToBasket(isComplete: boolean): void {
    if (isComplete) dispatch(A.resetIsAddToBasket(productId));
    scrollToTop();
    if (navigation.isFocused()) navigation.navigate(RouteNames.basket);
  }

  const one = useSingleRun(async (reference: Reference) => {
    const unit = CollectionRules.unitOf(reference);
    const city =
      ConfigHelper.isKsa() && reference.selectedVariant.conceptDelivery
        ? await LocalStorage.get<DropdownOption>(LocalStorageKeys.SELECTED_VPRT_CITY)
        : undefined;
    const goods = { code: unit.variantCode, quantity: 1, regionCode: city?.value };
    if ((await addToBasket(store, goods)).refusal) return tell('notAdded');
    markAdded([unit]);
    if (Selector.getReferenceProducts(getState(), productId).every((it) => it.isAddedToBasket))
      goToBasket(true);
  });

  const all = useSingleRun(async () => {
    const cart = CartSelector.getCart(getState());
    if (!cart) return tell('notAdded');
    setAddAllPressed(true);
    const plan = CollectionRules.addAll(references);
    if ('obstacle' in plan) return tell(plan.obstacle);
    const ids = { cartId: cart.code, guid: cart.guid };
    const addToCartProductList = plan.units.map((unit) => unit.variantCode);
    const isHere = sameShopper();
    const requestData = { sourceProduct: baseProduct, addToCartProductList };
    const answer = await CartService.addAllReferenceProducts({ ...ids, requestData }).catch(
      (error: Error) => error,
    );
    // Whoever shops by now has another basket.
    if (!isHere()) return;
    // After a failure too: only the answer may be lost, or the basket, which is then made anew.
    if (!isBasketRefused(answer)) dispatch(CartActions.getCart(ids));
    if (answer instanceof Error) return tell('refused');
    if (CartFailures.isNotToBeHad(answer.statusCode)) return tell('soldOut');
    markAdded(plan.units);
    setAddAllPressed(false);
    goToBasket(plan.isComplete);
  });

  // A size counts only with its price.
  const size = useSingleRun(async ({ productDetails, selectedVariant }: Reference, sizeCode: string) => {
    const offer = await ProductService.getPricePromotionData(sizeCode).catch(() => undefined);
    if (!offer) return navigation.isFocused() && AlertHelper.error({});
    const productCode = productDetails.baseProduct;
    const priced = {
      productCode,
      productDetail: Object.assign(ObjectMapper.copy(productDetails), { loyaltyPoints: offer.loyaltyPoints }),
      selectedVariant: applyOffer(ObjectMapper.copy(selectedVariant), offer),
    };
    dispatch(A.updateReferenceProduct(priced, productId));
    dispatch(A.updateSize({ sizeCode, referenceProductId: productCode }, productId));
  });

  const isChoosing = size.isBusy || isColourLoading;
  return {
    references,
    isAddAllToBasketPress,
    isChoosing,
    isBusy: one.isBusy || all.isBusy || isChoosing,
    onAddToBasket: one.run,
    onAddAllToBasket: useSalePress(isChoosing, all.run),
    onSizePress: size.run,
    onVariantPress(colourCode: string): void {
      // One colour at a time, as with the sizes: the first answer would end the waiting for all.
      if (Selector.getVariantLoading(getState(), productId)) return;
      dispatch(A.getVariantDetails(colourCode, productId));
      setAddAllPressed(false);
    },
  };
}

export type Collection = ReturnType<typeof useCollection>;
