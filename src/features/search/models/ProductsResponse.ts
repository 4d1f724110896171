/*
 * Gives two kinds of product answer one shared shape.
 */
import type { SearchLanguage } from '../SearchRequest';
import type { SearchProduct } from './SearchProduct';

/** Products without filters. */
class ProductsResponse {
  constructor(
    readonly products: readonly SearchProduct[],
    readonly totalHits: number,
    readonly language: SearchLanguage,
  ) {}
}

/**
 * Neither subclass adds members, so `instanceof` tells them apart, not their shape.
 */
export class BundleSearchResponse extends ProductsResponse {}
export class ModularAlgoliaResponse extends ProductsResponse {}
