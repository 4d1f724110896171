import { useCallback, useMemo, useState } from 'react';
import { CommonService } from '#/api/CommonService';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { DropdownOption } from '#/models/DropdownOption';
import type { ProductDetail } from '#/models/ProductDetail';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { logger } from '#/utils/logger';
import { useLoaded } from '../hooks/useLoaded';
import { type Delivery, StockRules } from './StockRules';

const { SELECTED_VPRT_CITY, SELECTED_VPRT_WAREHOUSE } = LocalStorageKeys;

interface Choice {
  readonly city?: string;
  readonly warehouse?: string;
}

const readChoice = async (): Promise<Choice> => ({
  city: (await LocalStorage.get<DropdownOption>(SELECTED_VPRT_CITY))?.value,
  warehouse: await LocalStorage.get<string>(SELECTED_VPRT_WAREHOUSE),
});

/**
 * In Saudi Arabia, what a brand delivers itself is sold from the warehouse of the shopper's city. The phone
 * remembers the city for every product. Elsewhere, and for other products, there are no `regions`.
 */
export function useDeliveryCity(product: Pick<ProductDetail, 'conceptDelivery' | 'stockWarehouseDetails'>) {
  const asksForCity = ConfigHelper.isKsa() && product.conceptDelivery;
  const list = useLoaded(
    useCallback(async () => (asksForCity ? CommonService.fetchRegions('SA') : []), [asksForCity]),
  );
  const stored = useLoaded(readChoice);
  const [chosen, setChosen] = useState<Choice>();
  const { city, warehouse: remembered } = chosen ?? stored.value ?? {};

  const cities = list.value;
  // The favourites remember a city without its warehouse.
  const warehouse = cities?.find(({ isoCode }) => isoCode === city)?.warehouseCode ?? remembered;
  const regions = useMemo(() => cities?.map((region) => region.toDropdownOption) ?? [], [cities]);
  const choose = useCallback(
    (value: string) => {
      const region = cities?.find(({ isoCode }) => isoCode === value);
      setChosen({ city: value, warehouse: region?.warehouseCode });
      if (!region) return;
      Promise.all([
        LocalStorage.set(SELECTED_VPRT_CITY, region.toDropdownOption),
        LocalStorage.set(SELECTED_VPRT_WAREHOUSE, region.warehouseCode),
      ]).catch((error) => logger.error('The delivery city was not stored', error));
    },
    [cities],
  );

  // A remembered city that is no longer served is none.
  const regionCode = regions.find(({ value }) => value === city)?.value;
  const delivery = {
    selectedCity: regionCode ?? '',
    selectedWarehouse: warehouse,
    isKSAVprt: regions.length > 0,
    warehouseStockLevel: StockRules.warehouseLevel(product.stockWarehouseDetails, warehouse),
  } satisfies Delivery;

  return {
    regions,
    regionCode,
    /** What the stock rules and the pickers ask for. */
    delivery,
    choose,
    isLoading: asksForCity && (list.isLoading || stored.isLoading),
    error: list.error,
    retry: list.reload,
  };
}

export type DeliveryCity = ReturnType<typeof useDeliveryCity>;
