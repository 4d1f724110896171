import { useCallback, useEffect, useState } from 'react';
import { AlertHelper } from '#/alerts/AlertHelper';
import { CommonService } from '#/api/CommonService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ProductService } from '#/features/product/ProductService';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { I18nService } from '#/i18n/I18nService';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { logger } from '#/utils/logger';
import { useLoaded } from '../hooks/useLoaded';
import type { RowHandlers } from './useFavouriteRows';

/** The size and the delivery city of one favourite, with the price and the stock that follow from them. */
export function useFavouriteChoice(favourite: SearchProduct, list: RowHandlers) {
  const [sizeValue, setSizeValue] = useState('');
  const [selectedCity, setSelectedCity] = useState('');
  // Of size and city, the later choice decides.
  const [isOutOfStock, setOutOfStock] = useState(false);
  const [basketClicked, setBasketClicked] = useState(false);

  const asksForCity = ConfigHelper.isKsa() && favourite.isConceptDelivery;
  const cities = useLoaded(
    useCallback(async () => (asksForCity ? CommonService.fetchRegions('SA') : []), [asksForCity]),
  );
  const regions = cities.value ?? [];
  useEffect(() => {
    if (cities.error) AlertHelper.error({ title: cities.error });
  }, [cities.error]);

  const sizeInStock = (value: string) => favourite.size.find((size) => size.code === value && size.isInstock);
  const pricedCode = sizeInStock(sizeValue)?.code;
  const offer = useLoaded(
    useCallback(
      async () => (pricedCode ? ProductService.getPricePromotionData(pricedCode) : undefined),
      [pricedCode],
    ),
  );
  const isPricing = !!pricedCode && offer.isLoading;
  useEffect(() => {
    if (!isPricing) return;
    list.pricePromotionLoader(true);
    return () => list.pricePromotionLoader(false);
  }, [isPricing, list]);

  const lacksSize = favourite.size.length > 0 && !sizeValue;
  const { known: price, wasPrice } = offer.value?.price ?? { ...favourite, known: favourite.price };

  return {
    sizeValue,
    selectedCity,
    regions: regions.map((region) => region.toDropdownOption),
    price,
    wasPrice,
    isOutOfStock,
    basketClicked,
    showsSizeError: basketClicked && lacksSize,

    /** Android's picker can also go back to no choice. */
    chooseSize(code: string): void {
      setSizeValue(code);
      setOutOfStock(!!code && !sizeInStock(code));
    },

    chooseCity(value: string): void {
      setSelectedCity(value);
      const region = regions.find(({ isoCode }) => isoCode === value);
      if (!region) return;
      if (favourite.stockWarehouseDetails.length > 0)
        setOutOfStock(!favourite.getWarehouseStock(region.warehouseCode));
      LocalStorage.set(LocalStorageKeys.SELECTED_VPRT_CITY, region.toDropdownOption).catch((error) =>
        logger.error('The delivery city was not stored', error),
      );
    },

    moveToBasket(): void {
      if (asksForCity && !selectedCity && (cities.isLoading || regions.length > 0)) {
        const message = I18nService.t('discovery:selectCityError');
        AlertHelper.error({ title: ConceptUtils.getLocalizedConceptName(), message });
        return;
      }
      setBasketClicked(true);
      if (!lacksSize) list.onAddToBasketPress(favourite, sizeValue || favourite.id, selectedCity);
    },
  };
}
