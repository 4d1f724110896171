import { useEffect } from 'react';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { useDeliveryCity } from '#/components/purchase/useDeliveryCity';
import { I18nService } from '#/i18n/I18nService';
import type { ProductDetail } from '#/models/ProductDetail';
import { ConceptUtils } from '#/theme/ConceptUtils';

const showCitySelectError = (): void =>
  AlertHelper.error({
    title: ConceptUtils.getLocalizedConceptName(),
    message: I18nService.t('discovery:selectCityError'),
  });

/** The delivery city of Saudi Arabia. A list of cities that fails is told, and asked for again at the next return. */
export function usePageCity(product: ProductDetail) {
  const city = useDeliveryCity(product);
  const { error, retry } = city;
  useEffect(() => {
    if (error) AlertHelper.error({ title: error });
  }, [error]);
  useOnFocus(() => {
    if (error) retry();
  });
  return { ...city, isMissing: city.regions.length > 0 && !city.regionCode, showCitySelectError };
}

export type PageCity = ReturnType<typeof usePageCity>;
