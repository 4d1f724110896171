import { useState } from 'react';
import { useStore } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { LoginOriginSource } from '#/api/LoginOriginSource';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { addToBasket, type WithCart } from '#/components/purchase/addToBasket';
import { ChoiceRules } from '#/components/purchase/ChoiceRules';
import { StockRules } from '#/components/purchase/StockRules';
import { tellAdded } from '#/components/purchase/tellAdded';
import { trackConversion } from '#/components/purchase/trackConversion';
import { useSalePress } from '#/components/purchase/useSalePress';
import { CartActions } from '#/features/cart/CartActions';
import type { ProductsData } from '#/features/cart/CartRequests';
import { UserSelector } from '#/features/user/UserSelector';
import { I18nService } from '#/i18n/I18nService';
import type { ProductDetail } from '#/models/ProductDetail';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import type { PageCity } from '../choice/usePageCity';
import { productEvents } from '../tracking/productEvents';
import { useTrack } from '../tracking/useTrack';
import { addSet } from './addSet';
import { showFilledBasket } from './showFilledBasket';

type WithUser = Parameters<typeof UserSelector.isUserLoggedIn>[0];

/** iOS presents nothing while a sheet is still leaving. */
const sheetLeaves = () => new Promise((done) => setTimeout(done, 200));
const tellSoldOut = () => AlertHelper.error({ message: I18nService.t('discovery:outOfStock') });

interface Shown {
  readonly product: ProductDetail;
  readonly variant: ProductDetail;
  readonly quantity: number;
  readonly city: PageCity;
  /** Another colour or size waits for its price. */
  readonly isChoosing: boolean;
  readonly queryId?: string;
}

/** Add to basket and buy now. Both sell what the page shows. */
export function usePurchase(shown: Shown, beginAnewOnReturn: () => void, openAdded: (code: string) => void) {
  const { product, variant, quantity, city, isChoosing, queryId } = shown;
  const store = useStore<WithCart & WithUser>();
  const navigation = useAppNavigation();
  const track = useTrack();
  /** What is waiting for a size. */
  const [sizeSheet, setSizeSheet] = useState<'basket' | 'buyNow'>();
  const code = ChoiceRules.codeToSend(variant);
  const obstacle = city.isMissing ? 'city' : ChoiceRules.obstacle(variant, city.delivery);

  // One purchase at a time, and none by a late tap on a page that the last one has already covered.
  const sale = useSingleRun(async (sell: () => Promise<void>) => {
    if (!navigation.isFocused()) return;
    AlertHelper.beginAnew();
    await sell();
  });

  async function add() {
    track(productEvents.additionBegun(product));
    trackConversion(store, variant.code, queryId);
    const { refusal } = await addToBasket(store, {
      code,
      quantity,
      product: variant,
      regionCode: city.regionCode,
      threshold: product.threshold,
      source: 'ProductDetailsScreen',
    });
    if (refusal) return AlertHelper.error({ message: refusal });
    beginAnewOnReturn();
    if (navigation.isFocused()) openAdded(code);
    else tellAdded();
  }

  function proceedToShipping() {
    if (obstacle === 'soldOut') return tellSoldOut();
    store.dispatch(CartActions.beginCheckout());
    navigation.open(routeInStack(navigation.stackId, RouteNames.shipping), { code, quantity });
  }

  async function buyNow() {
    track(productEvents.buyNowPressed(product));
    trackConversion(store, variant.code, queryId);
    if (obstacle === 'city') return city.showCitySelectError();
    if (obstacle === 'size') return setSizeSheet('buyNow');
    if (sizeSheet) await sheetLeaves();
    if (!navigation.isFocused()) return;
    if (UserSelector.isUserLoggedIn(store.getState())) return proceedToShipping();
    navigation.navigate(RouteNames.signIn, {
      loginOriginSource: LoginOriginSource.BUY_NOW,
      showCheckoutAsGuest: true,
      onBuyNowCallback(isSignedIn, message) {
        if (isSignedIn) proceedToShipping();
        else AlertHelper.error({ title: message || I18nService.t('common:genericError') });
      },
    });
  }

  return {
    isBusy: sale.isBusy,
    isInStock: StockRules.sellable(variant.currentStockLevel, city.delivery) > 0,
    sizeSheet,
    closeSizeSheet: () => setSizeSheet(undefined),

    onPressBasket: useSalePress(isChoosing, () => {
      track(productEvents.basketPressed());
      if (obstacle === 'city') city.showCitySelectError();
      else if (obstacle === 'size') setSizeSheet('basket');
      else if (obstacle === 'soldOut') tellSoldOut();
      else sale.run(add);
    }),
    onBuyNowPress: useSalePress(isChoosing, () => void sale.run(buyNow)),

    /** The chosen pieces of the product's set. It keeps its identity. */
    addAll: useStableCallback((pieces: ProductsData): void => {
      if (city.isMissing) city.showCitySelectError();
      else
        sale.run(async () => {
          if (await addSet(store, pieces)) showFilledBasket(store, navigation);
        });
    }),
  };
}
