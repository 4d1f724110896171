import { useEffect, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { failureText } from '#/components/hooks/failureText';
import { useLoaded } from '#/components/hooks/useLoaded';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { BackToolbar } from '#/components/page/BackToolbar';
import { Page } from '#/components/page/Page';
import { CustomerService } from '#/features/customer/CustomerService';
import type { CustomerReview } from '#/features/customer/models/CustomerReview';
import { useTranslation } from '#/i18n/useTranslation';
import { openProduct } from '#/links/openProduct';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { theme } from '#/theme/theme';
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
    await CustomerService.deleteReviews(id).then(setLeft, (failure) =>
      AlertHelper.inform(failureText(failure)),
    );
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
    <Page header={<BackToolbar title={t('reviews')} />} color={theme.colors.snow}>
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
      <SpinnerOverlay visible={deletion.isBusy} size="large" />
    </Page>
  );
}

const styles = StyleSheet.create({ list: { paddingVertical: 9 } });
