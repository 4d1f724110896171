import type { PlaceDetail } from '#/features/pickUp/PlacesService';
import type { ShippingDetails } from '#/features/shipping/models/ShippingDetails';
import type { ShippingType } from '#/features/shipping/models/ShippingType';
import type { StoreModel } from '#/models/StoreModel';
import type { CollectionPlace } from '../mode/CollectionPlace';

interface FromShipping {
  readonly shippingDetails?: ShippingDetails;
  readonly isFromBasket?: boolean;
  /** Called when the backend has taken the place. */
  readonly onClickCollectStoreCallback?: (place: CollectionPlace) => void;
}

export interface FodelStoresListParams extends FromShipping {
  readonly clickCollectStores?: readonly StoreModel[];
  readonly screenType?: ShippingType;
  /** The place search opens at once; closed without a choice, it takes the list with it. */
  readonly shouldShowPlaceSearchScreen?: boolean;
}

export interface FodelStoreDetailsParams extends FromShipping {
  readonly item: CollectionPlace;
  readonly isMixedStores?: boolean;
}

export interface FodelPlacesListParams {
  readonly onPlaceSelectedCallback: (place: PlaceDetail) => void;
}
