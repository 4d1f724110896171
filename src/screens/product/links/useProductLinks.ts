import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { ChoiceRules } from '#/components/purchase/ChoiceRules';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ListNamesForScreens } from '#/events/ListNamesForScreens';
import { PromotionTrackingType } from '#/events/PromotionTrackingType';
import { NavigationNode } from '#/features/home/models/NavigationNode';
import { PreCheckoutActions } from '#/features/preCheckout/PreCheckoutActions';
import type { WithSharedProduct } from '#/features/product/ownProductStore';
import { ProductSelector } from '#/features/product/ProductSelector';
import { NavigationUtils } from '#/links/NavigationUtils';
import { openProduct } from '#/links/openProduct';
import { openWebPage } from '#/links/openWebPage';
import type { ProductParams } from '#/links/ProductParams';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { NavigationService } from '#/navigation/NavigationService';
import { type AskedName, routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { StackNames } from '#/navigation/StackNames';
import { StringUtils } from '#/utils/StringUtils';
import type { ReloadOnReturn } from '../loading/useProductLoading';
import { productEvents } from '../tracking/productEvents';
import { useTrack } from '../tracking/useTrack';

const shippingHelp = () => `${ConfigHelper.getHtmlDomainName()}/helpShipping`;

/** Every way from the page to another screen. They read the product when pressed, and so keep their identity. */
export function useProductLinks(
  { stackName = StackNames.search, index = 1 }: Partial<ProductParams>,
  reloadOnReturn: ReloadOnReturn,
) {
  const navigation = useAppNavigation();
  const store = useStore<WithSharedProduct>();
  const track = useTrack();

  return useMemo(() => {
    const inTab = <Name extends AskedName>(name: Name) => routeInStack(navigation.stackId, name);
    function shown() {
      const product = ProductSelector.getProductData(store.getState());
      const variant = ProductSelector.getSelectedVariant(store.getState());
      // Not every answer names it, and the screen after an add has no record without it.
      const baseProduct = variant?.baseProduct || product?.baseProduct || product?.code || '';
      return { product, variant, baseProduct };
    }
    /** Pushed onto whatever is in front: the screen after an add asks for it too. */
    const openListing = (url: string) =>
      navigation.push(inTab(RouteNames.productSearch), {
        stackName,
        searchCriteria: NavigationUtils.getSearchParameters(url),
      });
    /** The products of a promotion, or of a suggestion's chip. */
    function browsePromotion(url: string, type: string): void {
      track(productEvents.listingOpened(type === PromotionTrackingType.BROWSE_PROMOTION));
      reloadOnReturn();
      openListing(url);
    }

    return {
      openProduct(code: string, name: string): void {
        const fromScreen = ListNamesForScreens.productDetails;
        reloadOnReturn(fromScreen);
        openProduct(navigation, { code, name, stackName, fromScreen });
      },

      /** The same product in another size takes this page's place. */
      switchToTwin: ({ code = '', name }: { readonly code?: string; readonly name?: string }): void =>
        openProduct(navigation, { code, name }, 'replace'),

      /** The screen that confirms an add and offers what goes with it. */
      openAdded(code: string): void {
        const { product, baseProduct } = shown();
        if (!product) return;
        store.dispatch(PreCheckoutActions.resetProductReferences(baseProduct));
        NavigationUtils.getPreCheckoutNavigation(navigation, stackName, {
          code,
          baseProduct,
          productId: baseProduct,
          index: index + 1,
          imageUrl: product.imageUrl,
          browsePromotion,
        });
      },

      openCollection(): void {
        const { product, variant, baseProduct } = shown();
        if (!product || !variant) return;
        track(productEvents.collectionOpened());
        store.dispatch(PreCheckoutActions.resetProductReferences(baseProduct));
        reloadOnReturn();
        NavigationUtils.getPreCheckoutNavigation(navigation, stackName, {
          productId: baseProduct,
          code: ChoiceRules.codeToSend(variant),
          name: product.name,
          baseProduct,
          isCompleteTheCollection: true,
          toolbarTitle: variant.name,
        });
      },

      /** The link of a strip above the pictures. */
      followStrip(url: string): void {
        track(productEvents.stripPressed(shown().product?.name ?? ''));
        if (NavigationUtils.isProductSearchUrl(url)) openListing(url);
        else if (NavigationUtils.isProductUrl(url))
          openProduct(navigation, { code: NavigationUtils.getProductIdFromUrl(url) }, 'replace');
        else NavigationUtils.onDeepLinkPress(url, 'ACTIVE', navigation);
      },

      browsePromotion,

      /** Whether the same-day sheet may load the address itself. The help centre opens outside it. */
      followSameDayLink(url: string, closeSheet: () => void): boolean {
        if (url !== shippingHelp()) {
          track(productEvents.sameDayLinkFollowed());
          return true;
        }
        closeSheet();
        const data = new NavigationNode(false, 'INAPP', url, 'HELP CENTER');
        openWebPage(navigation, data);
        return false;
      },

      openDelivery(): void {
        navigation.open(inTab(RouteNames.deliveryAndReturn));
        track(productEvents.deliveryOpened());
      },

      openClickAndCollect(): void {
        const data = new NavigationNode(false, 'STATIC', ConfigHelper.getClickCollectLink());
        NavigationService.navigationToScreenByStackAction('push', inTab(RouteNames.commonWebView), { data });
        track(productEvents.clickAndCollectOpened());
      },

      openCreditCardInfo: (): void => navigation.navigate(RouteNames.PDPCreditCardInfo),

      openInstalments(): void {
        const { product, variant } = shown();
        if (!product || !variant) return;
        track(productEvents.instalmentsOpened());
        navigation.navigate(RouteNames.emiDetail, {
          threshold: StringUtils.numberWithCommas(product.emiData.emiThreshold),
          currency: variant.price.currencyIso,
        });
      },

      /** `isPrompted` while the experiment asks shoppers to be the first. */
      writeReview(isPrompted: boolean): void {
        track(productEvents.reviewBegun(isPrompted));
        navigation.navigate(RouteNames.addANewReview);
      },
    };
  }, [navigation, store, track, stackName, index, reloadOnReturn]);
}
