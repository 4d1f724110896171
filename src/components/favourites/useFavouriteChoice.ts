import { useCallback, useEffect, useState } from 'react';
import { AlertHelper } from '#/alerts/AlertHelper';
import { CommonService } from '#/api/CommonService';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { PricePromotion } from '#/features/product/models/PricePromotion';
import { ProductService } from '#/features/product/ProductService';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { I18nService } from '#/i18n/I18nService';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { logger } from '#/utils/logger';
import { failureText } from '../hooks/failureText';
import { useLoaded } from '../hooks/useLoaded';
import { useNewest } from '../hooks/useNewest';
import { StockRules } from '../purchase/StockRules';
import { useSalePress } from '../purchase/useSalePress';
import type { RowHandlers } from './useFavouriteRows';

/** The size and the delivery city of one favourite, with the price and the stock that follow from them. */
export function useFavouriteChoice(favourite: SearchProduct, list: RowHandlers) {
  const [size, setSize] = useState<{ readonly code: string; readonly offer?: PricePromotion }>({ code: '' });
  const [isPriceAwaited, setPriceAwaited] = useState(false);
  const [selectedCity, setSelectedCity] = useState('');
  // Of size and city, the later choice decides.
  const [isOutOfStock, setOutOfStock] = useState(false);
  const [basketClicked, setBasketClicked] = useState(false);
  const newest = useNewest();
  const navigation = useAppNavigation();

  const asksForCity = ConfigHelper.isKsa() && favourite.isConceptDelivery;
  const cities = useLoaded(
    useCallback(async () => (asksForCity ? CommonService.fetchRegions('SA') : []), [asksForCity]),
  );
  const regions = cities.value ?? [];
  useEffect(() => {
    if (cities.error) AlertHelper.error({ title: cities.error });
  }, [cities.error]);

  async function priceOf(code: string): Promise<PricePromotion | undefined> {
    list.pricePromotionLoader(true);
    try {
      return await ProductService.getPricePromotionData(code);
    } catch (error) {
      if (navigation.isFocused()) AlertHelper.error({ title: failureText(error) });
      return undefined;
    } finally {
      list.pricePromotionLoader(false);
    }
  }

  const lacksSize = favourite.size.length > 0 && !size.code;
  const { known: price, wasPrice } = size.offer?.price ?? { ...favourite, known: favourite.price };

  return {
    sizeValue: size.code,
    selectedCity,
    regions: regions.map((region) => region.toDropdownOption),
    price,
    wasPrice,
    isOutOfStock,
    basketClicked,
    showsSizeError: basketClicked && lacksSize,

    /** One that is in stock is chosen once its price has come. Android's picker can also go back to no choice. */
    async chooseSize(code: string): Promise<boolean> {
      const isCurrent = newest.begin();
      const isInStock = favourite.size.some((one) => one.code === code && one.isInstock);
      setPriceAwaited(isInStock);
      const offer = isInStock ? await priceOf(code) : undefined;
      if (!isCurrent()) return true;
      setPriceAwaited(false);
      if (isInStock && !offer) return false;
      setSize({ code, offer });
      setOutOfStock(!!code && !isInStock);
      return true;
    },

    chooseCity(value: string): void {
      setSelectedCity(value);
      const region = regions.find(({ isoCode }) => isoCode === value);
      if (!region) return;
      if (favourite.stockWarehouseDetails.length > 0)
        setOutOfStock(StockRules.warehouseLevel(favourite.stockWarehouseDetails, region.warehouseCode) < 1);
      LocalStorage.set(LocalStorageKeys.SELECTED_VPRT_CITY, region.toDropdownOption).catch((error) =>
        logger.error('The delivery city was not stored', error),
      );
    },

    moveToBasket: useSalePress(isPriceAwaited, () => {
      // Its page offers the pieces, and the whole where that is sold.
      if (favourite.itemType === 'composite') return list.onImagePress(favourite.id, favourite.name);
      if (asksForCity && !selectedCity && (cities.isLoading || regions.length > 0)) {
        const message = I18nService.t('discovery:selectCityError');
        return AlertHelper.error({ title: ConceptUtils.getLocalizedConceptName(), message });
      }
      setBasketClicked(true);
      if (!lacksSize) list.onAddToBasketPress(favourite, size.code || favourite.id, selectedCity);
    }),
  };
}
