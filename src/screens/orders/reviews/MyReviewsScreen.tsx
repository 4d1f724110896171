import { useEffect, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { failureText } from '#/components/hooks/failureText';
import { useLoaded } from '#/components/hooks/useLoaded';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { BackToolbar } from '#/components/page/BackToolbar';
import { Page } from '#/components/page/Page';
import { CustomerService } from '#/features/customer/CustomerService';
import type { CustomerReview } from '#/features/customer/models/CustomerReview';
import { sameShopper } from '#/features/sameShopper';
import { useTranslation } from '#/i18n/useTranslation';
import { openProduct } from '#/links/openProduct';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { theme } from '#/theme/theme';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { orderEvents } from '../orderEvents';
import { EmptyReview } from './EmptyReview';
import { ReviewCard } from './ReviewCard';

export function MyReviewsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation('myAccount');
  const dispatch = useDispatch();
  const loaded = useLoaded(CustomerService.fetchReviews);
  const [left, setLeft] = useState<readonly CustomerReview[]>();
  const reviews = left ?? loaded.value ?? [];
  useEffect(() => void dispatch(orderEvents.reviewsOpened()), [dispatch]);

  const deletion = useSingleRun(async (id: string) => {
    if (!id) return AlertHelper.inform(t('common:somethingWentWrong'));
    const isHere = sameShopper();
    await CustomerService.deleteReviews(id).then(setLeft, (failure) => {
      if (!isHere()) return;
      AlertHelper.inform(failureText(failure));
      // It may be gone all the same, from here or from another phone.
      CustomerService.fetchReviews().then(setLeft, FunctionUtils.noop);
    });
  });
  const askToDelete = useStableCallback((id: string) =>
    AlertHelper.showAlert(
      ConceptUtils.getLocalizedConceptName(),
      t('deleteReviewAlertMessage'),
      { text: t('common:ok'), onPress: () => deletion.run(id) },
      { text: t('common:cancel') },
    ),
  );
  const showProduct = useStableCallback((code: string, name: string) =>
    openProduct(navigation, { code, name, fromScreen: 'review' }),
  );

  return (
    <Page
      header={<BackToolbar title={t('reviews')} />}
      color={theme.colors.snow}
      isChanging={deletion.isBusy}
    >
      <ContentStateView
        error={loaded.error}
        onErrorPress={loaded.reload}
        loading={loaded.isLoading}
        empty={reviews.length === 0}
        renderEmpty={<EmptyReview onShopPress={() => navigation.navigate(RouteNames.home)} />}
        renderComponent={
          <FlatList
            data={reviews}
            contentContainerStyle={styles.list}
            renderItem={({ item }) => (
              <ReviewCard review={item} onDeletePress={askToDelete} onProductPress={showProduct} />
            )}
          />
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({ list: { paddingVertical: 9 } });
