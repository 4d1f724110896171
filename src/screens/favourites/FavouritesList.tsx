import { useCallback, useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { Button } from '#/components/atoms/Button';
import { Spinner } from '#/components/atoms/Spinner';
import { FavouriteListItem } from '#/components/favourites/FavouriteListItem';
import { useFavouritePages } from '#/components/favourites/useFavouritePages';
import { useFavouriteRows } from '#/components/favourites/useFavouriteRows';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { ErrorRetryView } from '#/components/organisms/ErrorRetryView';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CS } from '#/events/CS';
import { GAActions } from '#/events/GAActions';
import { GALabel } from '#/events/GALabel';
import { FavouriteActions } from '#/features/favourite/FavouriteActions';
import { FavouriteSelector } from '#/features/favourite/FavouriteSelector';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { UserSelector } from '#/features/user/UserSelector';
import { I18nService } from '#/i18n/I18nService';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { theme } from '#/theme/theme';
import { EmptyFavourites } from './EmptyFavourites';
import { FavouriteGuestView } from './FavouriteGuestView';

const { t } = I18nService;

/** All favourites; more come as the shopper scrolls. */
export function FavouritesList() {
  const dispatch = useDispatch();
  const pages = useFavouritePages(false);
  const { handlers, isBusy } = useFavouriteRows(false);
  const isCustomer = useSelector(UserSelector.isUserLoggedIn);
  const isRemovingAll = useSelector(FavouriteSelector.removeAllFavouriteItemsLoading);

  // They may have changed on another phone.
  useOnFocus(() => {
    if (isCustomer) dispatch(FavouriteActions.getProductCodes());
  });
  useEffect(() => {
    if (!pages.isVisited) return;
    dispatch(AnalyticsActions.trackScreenName({ cs: CS.favourite }));
    dispatch(
      AnalyticsActions.trackEvent({
        event: ConfigHelper.getCategoryName(),
        eventAction: GAActions.tabBarClicked,
        eventLabel: GALabel.favourite,
      }),
    );
  }, [dispatch, pages.isVisited]);

  const renderItem = useCallback(
    ({ item }: { item: SearchProduct }) => <FavouriteListItem favourite={item} handlers={handlers} />,
    [handlers],
  );
  const confirmRemoveAll = () =>
    AlertHelper.showAlert(
      ConceptUtils.getLocalizedConceptName(),
      t('common:deleteAllFavouritesConfirmation'),
      { text: t('common:ok'), onPress: () => dispatch(FavouriteActions.removeAllFavouriteItem()) },
      { text: t('common:cancel') },
    );

  return (
    <View style={styles.body}>
      {pages.products.length === 0 ? (
        !pages.isLoading &&
        (pages.error ? <ErrorRetryView text={pages.error} onPress={pages.retry} /> : <NoProducts />)
      ) : (
        <FlatList
          data={pages.products}
          keyExtractor={({ id }) => id}
          renderItem={renderItem}
          onEndReached={pages.onLoadProducts}
          onEndReachedThreshold={0.8}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
          ListFooterComponent={
            <View style={styles.footer}>
              {pages.reachedMaxPage ? (
                <Button
                  type="ghost"
                  title={t('common:removeAll')}
                  onPress={confirmRemoveAll}
                  testIdButton="btnAddAddress"
                />
              ) : (
                !pages.hasFailed && <Spinner />
              )}
            </View>
          }
        />
      )}
      {isRemovingAll && <Spinner size="large" style={StyleSheet.absoluteFill} />}
      <SpinnerOverlay visible={pages.isLoading || isBusy} />
    </View>
  );
}

function NoProducts() {
  const { navigate } = useAppNavigation();
  return useSelector(UserSelector.isUserLoggedIn) ? (
    <EmptyFavourites onStartShopPress={() => navigate(RouteNames.home)} />
  ) : (
    <FavouriteGuestView
      onSignInPress={() => navigate(RouteNames.signIn)}
      onSignUpPress={() => navigate(RouteNames.signUp)}
    />
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  list: { paddingVertical: 8 },
  footer: { padding: theme.layout.screenPadding },
});
