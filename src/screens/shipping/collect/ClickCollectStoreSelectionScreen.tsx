import { useCallback } from 'react';
import { failureText } from '#/components/hooks/failureText';
import { useLoaded } from '#/components/hooks/useLoaded';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { TitledPage } from '#/components/page/TitledPage';
import { ClickCollectService } from '#/features/shipping/ClickCollectService';
import type { CollectionRecord } from '#/features/shipping/HandOff';
import { ClickAndCollectCustomerData } from '#/features/shipping/models/ClickAndCollectCustomerData';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { tellFailure } from '../tellFailure';
import { ClickCollectStoreSelectionView } from './ClickCollectStoreSelectionView';

export interface StoreSelectionParams {
  readonly chosenConceptCode: string;
  /** Called when a store has been saved. */
  readonly onStoreSelected?: () => void;
  readonly isFromBasket?: boolean;
}

/** Where a customer sets the default store of one brand. */
export function ClickCollectStoreSelectionScreen({ navigation, route }: ScreenProps<StoreSelectionParams>) {
  const { chosenConceptCode: brand, onStoreSelected, isFromBasket } = route.params;
  const { t } = useTranslation('checkOut');
  const { value, error, isLoading, reload } = useLoaded(
    useCallback(async () => (brand ? ClickCollectService.fetPOSList(brand) : undefined), [brand]),
  );
  const stores = value?.posListWithIndexNumber ?? [];
  const contact = value?.customerContactData;

  const save = useSingleRun(async (collection: CollectionRecord) => {
    try {
      await ClickCollectService.updateDefaultPOS(collection, { name: collection.storeCode }, brand);
    } catch (failure) {
      return tellFailure(failureText(failure));
    }
    onStoreSelected?.();
    navigation.goBack();
  });

  return (
    <TitledPage title={t('clickAndCollect')} isLoading={isLoading} isChanging={save.isBusy}>
      <ContentStateView
        error={error || (!isLoading && stores.length === 0 ? t('myAccount:noStoresFound') : '')}
        onErrorPress={reload}
        renderComponent={
          <ClickCollectStoreSelectionView
            // Begun anew with the stores, the map opens on the default one.
            key={stores.length}
            isFromMyAccount
            storeList={stores}
            userDetails={
              new ClickAndCollectCustomerData({
                customerName: contact?.customerName,
                customerEmail: contact?.customerEmail,
                customerMobileNumber: contact?.customerMobile,
              })
            }
            isFromBasket={isFromBasket}
            onSubmitPress={save.run}
          />
        }
      />
    </TitledPage>
  );
}
