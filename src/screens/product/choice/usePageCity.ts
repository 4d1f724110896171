import { useEffect } from 'react';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { useDeliveryCity } from '#/components/purchase/useDeliveryCity';
import { I18nService } from '#/i18n/I18nService';
import type { ProductDetail } from '#/models/ProductDetail';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { ConceptUtils } from '#/theme/ConceptUtils';

const askForCity = (): void =>
  AlertHelper.error({
    title: ConceptUtils.getLocalizedConceptName(),
    message: I18nService.t('discovery:selectCityError'),
  });
const askToWait = (): void => AlertHelper.warning({ title: I18nService.t('common:pleaseWait') });

/** The delivery city of Saudi Arabia. A list of cities that fails is told, and asked for again at the next return. */
export function usePageCity(product: ProductDetail) {
  const city = useDeliveryCity(product);
  const { error, retry, isLoading } = city;
  const navigation = useAppNavigation();
  useEffect(() => {
    if (error && navigation.isFocused()) AlertHelper.error({ title: error });
  }, [error, navigation]);
  useOnFocus(() => {
    if (error) retry();
  });
  return {
    ...city,
    /** Nothing is sold then, nor before the cities have come. */
    isMissing: isLoading || (city.regions.length > 0 && !city.regionCode),
    showCitySelectError: isLoading ? askToWait : askForCity,
  };
}

export type PageCity = ReturnType<typeof usePageCity>;
