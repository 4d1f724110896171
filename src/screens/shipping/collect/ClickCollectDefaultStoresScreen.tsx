import { useLoaded } from '#/components/hooks/useLoaded';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { TitledPage } from '#/components/page/TitledPage';
import { ClickCollectService } from '#/features/shipping/ClickCollectService';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { ClickCollectDefaultStoreList } from './ClickCollectDefaultStoreList';

export function ClickCollectDefaultStoresScreen({ navigation }: ScreenProps) {
  const { value = [], error, isLoading, reload } = useLoaded(ClickCollectService.fetchDefaultStores);
  const choose = (chosenConceptCode: string) =>
    navigation.navigate(RouteNames.clickAndCollectSelectStore, {
      chosenConceptCode,
      onStoreSelected: reload,
      isFromBasket: true,
    });
  return (
    <TitledPage title={I18nService.t('checkOut:clickAndCollect')} isLoading={isLoading}>
      <ContentStateView
        error={error}
        onErrorPress={reload}
        renderComponent={<ClickCollectDefaultStoreList data={value} onSelectPress={choose} />}
      />
    </TitledPage>
  );
}
