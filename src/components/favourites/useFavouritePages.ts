import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CTLConstants } from '#/events/CTLConstants';
import { FavouriteActions } from '#/features/favourite/FavouriteActions';
import { FavouriteSelector } from '#/features/favourite/FavouriteSelector';
import { UserSelector } from '#/features/user/UserSelector';
import { useIsInFront } from '../hooks/useIsInFront';
import { useWhileInFront } from '../hooks/useWhileInFront';

interface Paging {
  /** As they were when the visit began, so that a removal shifts no later product out of its chunk. */
  readonly codes: readonly string[];
  /** Of the chunk that was asked for last. */
  readonly index: number;
}

/** The favourites' products, a chunk at a time. Every visit begins with the first, and so does a new favourite. */
export function useFavouritePages(isWishlistInCart: boolean) {
  const store = useStore<Parameters<typeof FavouriteSelector.wishlistProducts>[0]>();
  const { dispatch } = store;
  const codes = useSelector(FavouriteSelector.getFavouriteProductsIds);
  const products = useWhileInFront(useSelector(FavouriteSelector.wishlistProducts));
  const isLoading = useSelector(FavouriteSelector.wishlistProductsLoading);
  const error = useSelector(FavouriteSelector.wishlistError);
  const hasFailed = !!error;
  const areCodesLoading = useSelector(FavouriteSelector.productCodesLoading);
  const codesError = useSelector(FavouriteSelector.productCodesError);
  const isCustomer = useSelector(UserSelector.isUserLoggedIn);
  const hasCodes = isCustomer && codes.length > 0;
  const isInFront = useIsInFront();
  const isVisited = isInFront && hasCodes;
  const [paging, setPaging] = useState<Paging>();

  const config = ConfigHelper.getWishlistConfig();
  const size = isWishlistInCart ? config.productsPerLoadIncart : config.productsPerLoadInFavourites;

  function fetchChunk(chunk: Paging): void {
    setPaging(chunk);
    const start = chunk.index * size;
    const countShown = () => FavouriteSelector.wishlistProducts(store.getState()).length;
    // A list asks for more only once at each length. Where that has not come, it has to come by itself.
    const countBefore = chunk.index > 0 || isLoading || hasFailed ? countShown() : 0;
    dispatch(
      FavouriteActions.getWishlistProducts({
        productIds: chunk.codes.slice(start, start + size).map((code) => CTLConstants.objectId + code),
        applyFilters: isWishlistInCart,
        currentProductFetchIndex: chunk.index,
        // A chunk of discontinued products leaves nothing to scroll by.
        callback() {
          if (countShown() <= countBefore && start + size < chunk.codes.length)
            fetchChunk({ ...chunk, index: chunk.index + 1 });
        },
      }),
    );
  }

  const fetchFirst = () => fetchChunk({ codes, index: 0 });
  const begin = useEffectEvent(fetchFirst);
  /** Of this visit, a moment ago. A new one was saved from the basket above the list, or on another phone. */
  const lastCodes = useRef<readonly string[]>([]);
  useEffect(() => {
    const isNew = (code: string) => !lastCodes.current.includes(code);
    if (isVisited && codes.some(isNew)) begin();
    lastCodes.current = isVisited ? codes : [];
  }, [isVisited, codes]);

  const isLast = !!paging && (paging.index + 1) * size >= paging.codes.length;
  const reachedMaxPage = isLast && !(hasFailed && paging.index > 0);

  return {
    products: hasCodes ? products : [],
    isVisited,
    isLoading: hasCodes ? isVisited && (isLoading || !paging) : isInFront && isCustomer && areCodesLoading,
    hasFailed,
    error: hasCodes ? error : isCustomer ? codesError : undefined,
    retry: () => (hasCodes ? fetchFirst() : dispatch(FavouriteActions.getProductCodes())),
    reachedMaxPage,
    /** A chunk that did not come is asked for again, not passed over. */
    onLoadProducts(): void {
      if (!isVisited || !paging || isLoading || reachedMaxPage) return;
      fetchChunk(hasFailed ? paging : { ...paging, index: paging.index + 1 });
    },
  };
}
