/*
 * Serves two modes chosen by `isCompleteTheCollection`: the page after an add, and the list of a
 * product's collection. Both draw on the same details, collection and size guide hooks. After an
 * add, the confirmation comes first and the promotion, recently viewed products, collection and
 * recommendations follow as their data arrives. In collection mode only the collection list is
 * shown. Product presses in the lists and rails go through one `open` function, and the size guide
 * is laid over either mode.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Divider } from '#/components/atoms/Divider';
import { ProductCarouselRail } from '#/components/cms/rail/ProductCarouselRail';
import { EditorsNote } from '#/components/cms/strips/EditorsNote';
import { useLoaded } from '#/components/hooks/useLoaded';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { useWhileInFront } from '#/components/hooks/useWhileInFront';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { BackToolbar } from '#/components/page/BackToolbar';
import { Page } from '#/components/page/Page';
import { SizeGuideBox } from '#/components/purchase/SizeGuideBox';
import { ProductRecommendationsComponent } from '#/components/recommendations/ProductRecommendationsComponent';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CS } from '#/events/CS';
import { emptySlotPageTypes } from '#/events/emptySlotPageTypes';
import { ListNamesForScreens } from '#/events/ListNamesForScreens';
import { useModel } from '#/features/modelSelector';
import { ProductService } from '#/features/product/ProductService';
import { ClickEvents } from '#/features/recommendations/ClickEvents';
import { PageTypeEvents } from '#/features/recommendations/PageTypeEvents';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { I18nService } from '#/i18n/I18nService';
import { NavigationUtils } from '#/links/NavigationUtils';
import { openProduct } from '#/links/openProduct';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { theme } from '#/theme/theme';
import { AddedProduct } from './AddedProduct';
import { CompleteCollectionList } from './collection/CompleteCollectionList';
import { useCollection } from './collection/useCollection';
import { useReferenceSizeGuide } from './collection/useReferenceSizeGuide';
import type { PreCheckoutParams } from './PreCheckoutParams';
import { PreBasketPromotionsView } from './promotion/PreBasketPromotionsView';
import { usePromotion } from './promotion/usePromotion';
import { useDetails } from './useDetails';

const { t } = I18nService;
/**
 * Only builds the action. It has an effect once it is dispatched, as the effect on mount and the
 * checkout button do.
 */
const report = (eventName: string) => RecommendationActions.sendABTestEvent({ eventName });

/** Follows an add on the product's page. It is also the page of a product's whole collection. */
export function PreCheckoutScreen({ navigation, route: { params } }: ScreenProps<PreCheckoutParams>) {
  const dispatch = useDispatch();
  const scroller = useRef<ScrollView>(null);

  // Runs on focus, so coming back to this screen can track its name again, unlike the event for
  // the A/B test, which is tied to mounting.
  useOnFocus(() => dispatch(AnalyticsActions.trackScreenName({ cs: CS.preCheckout })));
  const { details, isLoading, error, load } = useDetails(params);
  const recent = useLoaded(ProductService.getRecentlyViewedProducts);
  const promotion = usePromotion(params);
  // The callback lets the collection hook bring the page back to its top. The ref is empty until
  // the scroll view is mounted, hence the optional call.
  const collection = useCollection(params, () => scroller.current?.scrollTo({ y: 0 }));
  const sizeGuide = useReferenceSizeGuide(params.productId ?? '');
  // `void` discards what `dispatch` returns, since React would take a returned value for the
  // effect's cleanup. The event is sent in both modes.
  useEffect(() => void dispatch(report(PageTypeEvents.PREBASKET_VIEWED)), [dispatch]);

  // Concerns the page after an add, where the placeholder stays until both the details and the
  // recently viewed products have settled. Collection mode waits for the details alone, under the
  // spinner.
  const isWaiting = isLoading || recent.isLoading;

  // Each product opened from here reports the basket as its list, whichever rail it was pressed
  // in.
  const open = (code: string, name: string) =>
    openProduct(navigation, { code, name, fromScreen: ListNamesForScreens.basket });

  // Nothing until the details are there. After an add it is also held back while the collection
  // has no references, and an inset divider takes its place.
  const collectionList = details && (
    <CompleteCollectionList
      collection={collection}
      opensWithAddAll={params.isCompleteTheCollection}
      onBasketProductPress={open}
      renderSizeChart={sizeGuide.open}
    />
  );
  // These are only elements: their components mount when the scroll view below picks this branch,
  // so in collection mode none of them runs. Continuing to shop is a plain step back and does not
  // call `onGoBack`.
  const afterAdding = (
    <>
      {ConfigHelper.shouldShowEmptySlotPLPPage() && ConfigHelper.shouldShowEmptySlotPreBasketPage() && (
        <EditorsNote
          page={emptySlotPageTypes.PREBASKET}
          onLinkPress={(url) => NavigationUtils.onDeepLinkPress(url, 'ACTIVE', navigation)}
        />
      )}
      <AddedProduct
        details={details}
        imageUrl={params.imageUrl}
        isQuiet={!!promotion}
        onContinue={navigation.goBack}
        onCheckout={() => {
          // Leads to the basket itself rather than straight into checkout. The click event belongs
          // to this button, and continuing to shop sends none from here.
          navigation.navigate(RouteNames.basket);
          dispatch(report(ClickEvents.PREBASKET_CTA));
        }}
      />
      <Divider />
      {/* The product is in the basket, whatever becomes of the rest: the ways on stay within reach. */}
      {(!!error || isWaiting) && (
        <View style={styles.rest}>
          <ContentStateView error={error} loading onErrorPress={load} />
        </View>
      )}
      {promotion && (
        <PreBasketPromotionsView
          promotionRecommendations={promotion.rail}
          onCmsRailPress={open}
          onBrowsePromotion={promotion.browse}
        />
      )}
      {!!recent.value?.products.length && (
        <ProductCarouselRail
          productListData={{ title: t('common:recentlyViewed'), products: recent.value.products }}
          showFooterDivider={false}
          containerStyle={styles.rail}
          onPress={open}
        />
      )}
      {collection.references.length > 0 ? collectionList : <Divider containerStyles={styles.inset} />}
      {details && <Recommendations onOpen={open} />}
    </>
  );

  // The outer content view gets the error only in collection mode, where the list is all there is
  // to show. After an add it gets an empty text, and the error appears inside the scroll view,
  // beneath the confirmation and its buttons. In the same way, loading details raises the spinner
  // over the page only in collection mode.
  return (
    <Page
      header={
        <BackToolbar
          title={params.isCompleteTheCollection ? params.toolbarTitle : t('screenTitle:addedToBasket')}
          onBack={() => {
            // The caller's handler runs first, while this screen has not yet been left.
            params.onGoBack?.();
            navigation.goBack();
          }}
        />
      }
    >
      <ContentStateView
        error={params.isCompleteTheCollection ? error : ''}
        onErrorPress={load}
        renderComponent={
          <ScrollView ref={scroller} showsVerticalScrollIndicator={false}>
            {params.isCompleteTheCollection ? collectionList : afterAdding}
          </ScrollView>
        }
      />
      <SpinnerOverlay
        visible={(params.isCompleteTheCollection && isLoading) || collection.isBusy || sizeGuide.isLoading}
      />
      <SizeGuideBox html={sizeGuide.html} onClose={sizeGuide.close} />
    </Page>
  );
}

/** The store holds these rails once: a later add, on a screen above this one, fills them with its own. */
function Recommendations({ onOpen }: { onOpen: (code: string, name: string) => void }) {
  // Each rail is read and held on its own, so one can be filled while the other has nothing yet.
  const alsoLiked = useWhileInFront(useModel(RecommendationSelector.getYouMayAlsoLikeForPrebasket));
  const alsoViewed = useWhileInFront(useModel(RecommendationSelector.getCustomersViewedProductForPreBasket));
  const rail = { recommendationsScreenID: 'preBasket', showFooterDivider: false, onCmsRailPress: onOpen };
  return (
    <>
      <ProductRecommendationsComponent {...rail} recommendations={alsoLiked} />
      <ProductRecommendationsComponent {...rail} recommendations={alsoViewed} />
    </>
  );
}

/**
 * `rest` has a fixed height because content in a scroll view has no bounded height to fill. At 280
 * the error or loading view gets room of its own between the divider and whatever follows.
 */
const styles = StyleSheet.create({
  rest: { height: 280 },
  inset: { marginHorizontal: theme.layout.screenPadding },
  rail: { marginBottom: theme.layout.homeLayoutVerticalMargin },
});
