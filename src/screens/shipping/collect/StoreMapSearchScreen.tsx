import { TitledPage } from '#/components/page/TitledPage';
import { I18nService } from '#/i18n/I18nService';
import type { StoreModel } from '#/models/StoreModel';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { ClickCollectStoreMap } from './ClickCollectStoreMap';
import { useStoreChoice } from './useStoreChoice';

export interface StoreMapSearchParams {
  readonly data: readonly StoreModel[];
  readonly selectedStore?: StoreModel;
  readonly onClickCollectStoreCallback: (rmsStoreCode: string) => void;
}

/** Android's checkout only picks its store here; the shipping screen asks for the collector. */
export function StoreMapSearchScreen({ navigation, route }: ScreenProps<StoreMapSearchParams>) {
  const { data = [], selectedStore, onClickCollectStoreCallback } = route.params;
  const choice = useStoreChoice(data, selectedStore?.rmsStoreCode);
  function report(code: string): void {
    choice.select(code);
    onClickCollectStoreCallback?.(code);
  }
  return (
    <TitledPage title={I18nService.t('checkOut:selectStoreTitle')}>
      {data.length > 0 && (
        <ClickCollectStoreMap
          data={data}
          choice={choice}
          onListSelect={report}
          onCardSelect={(code) => {
            report(code);
            navigation.goBack();
          }}
        />
      )}
    </TitledPage>
  );
}
