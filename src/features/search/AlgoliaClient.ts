/*
 * Sends searches and record lookups to the hosted search, choosing the index by sort order,
 * purpose and experiment. Parameters are made fit for the wire first, and nulls are taken out of
 * search answers. Two instances are shared by the app, one of them for favourites; each connects
 * at its first request and keeps that connection until an update method drops it.
 */
import type { SearchClient, SearchParamsObject } from '@algolia/client-search';
import { ConfigHelper } from '#/config/ConfigHelper';
import { StoreProviderService } from '#/events/StoreProviderService';
import { withoutNulls } from '#/utils/withoutNulls';
import { RecommendationSelector } from '../recommendations/RecommendationSelector';
import { UserSelector } from '../user/UserSelector';
import { connectSearch } from './connectSearch';
import type { SearchAnswer, SearchAnswers } from './SearchAnswer';
import type { SearchParams } from './SearchParams';
import { SortOrder } from './SortOrder';

const config = () => ConfigHelper.getAlgoliaConfig();
const storeState = () => StoreProviderService.getStore()?.getState();

/**
 * An order that is missing here, such as relevance, has no replica and stays on the main product
 * index or its city variant.
 */
const replicas = new Map<string | undefined, string>([
  [SortOrder.NewArrivals, '_by_desc_createDate'],
  [SortOrder.Discount, '_by_desc_percentageDiscount'],
  [SortOrder.PriceLowToHigh, '_by_asc_price'],
  [SortOrder.PriceHighToLow, '_by_desc_price'],
  [SortOrder.BestSeller, '_by_asc_BSR'],
]);

function replicaOf(order: string | undefined): string | undefined {
  const state = storeState();
  // Without a store nobody counts as an employee, and the ordinary discount order applies.
  const isForEmployee = order === SortOrder.Discount && state && UserSelector.isEmployee(state);
  return isForEmployee ? '_by_desc_employeeDiscount' : replicas.get(order);
}

/**
 * Length of a code point in UTF-8: 1 for a Latin letter, 2 for an Arabic one, 4 for an emoji.
 */
const bytesOf = (code: number) => (code < 0x80 ? 1 : code < 0x800 ? 2 : code < 0x10000 ? 3 : 4);

/** The service refuses a query of more than 512 bytes. */
function shortened(query: string): string {
  let room = 512;
  let kept = '';
  // Iterating a string goes by code point, so an emoji is never cut in half. Of 300 emoji at 4
  // bytes each, 128 are kept.
  for (const character of query) {
    room -= bytesOf(character.codePointAt(0) ?? 0);
    // Exactly 512 bytes still fit, since `room` may reach 0.
    if (room < 0) break;
    kept += character;
  }
  return kept;
}

/**
 * Tag filters written as a JSON list are parsed, so '["a","b"]' becomes two entries; a text that
 * opens with `[` but is not valid JSON throws. Any other text goes out as it is.
 */
const onTheWire = ({ query = '', tagFilters, ...params }: SearchParams) =>
  ({
    ...params,
    query: shortened(query),
    // As a text, the lists would be read as the name of one tag.
    ...(tagFilters && {
      tagFilters:
        typeof tagFilters === 'string' && tagFilters.startsWith('[') ? JSON.parse(tagFilters) : tagFilters,
    }),
  }) as SearchParamsObject;

/** One application of the hosted search, and the choice among its indexes. */
class IndexClient {
  private connection?: SearchClient;

  /**
   * The flag chooses credentials only. The favourites index is chosen by the `isFavourite`
   * argument of a search.
   */
  constructor(private isForFavourites: boolean) {}

  /** Made at first use: before the boot there are no credentials. */
  private get client(): SearchClient {
    const { appId, apiKey, favouriteAppId, favouriteApiKey } = config();
    // Changed credentials have no effect while a connection exists, hence the reset in both update
    // methods. Favourite credentials fall back to the general ones.
    this.connection ??= this.isForFavourites
      ? connectSearch(favouriteAppId || appId, favouriteApiKey || apiKey)
      : connectSearch(appId, apiKey);
    return this.connection;
  }

  updateClient(): void {
    this.isForFavourites = false;
    this.connection = undefined;
  }
  updateFavouriteClient(): void {
    this.isForFavourites = true;
    this.connection = undefined;
  }

  async search(params: SearchParams, sortOrder?: string, isQuerySuggestion = false): Promise<SearchAnswer> {
    const indexName = this.getIndexForProduct(sortOrder, false, isQuerySuggestion);
    return withoutNulls(
      (await this.client.searchSingleIndex({ indexName, searchParams: onTheWire(params) })) as SearchAnswer,
    );
  }

  async searchMultiple(
    queries: readonly SearchParams[],
    sortOrder?: string,
    { isCategory = false, isFavourite = false } = {},
  ): Promise<SearchAnswers> {
    const indexName = isCategory ? config().categoryIndex : this.getIndexForProduct(sortOrder, isFavourite);
    // All queries go out in one request against the same index, and the answers come back in the
    // order of the queries.
    const requests = queries.map((params) => ({ indexName, ...onTheWire(params) }));
    const { results } = (await this.client.search({ requests })) as SearchAnswers;
    return { results: results?.map((answer) => withoutNulls(answer)) };
  }

  /** The raw record; null for a category that the index does not hold. */
  async getCategory(objectID: string): Promise<unknown> {
    const answer = await this.client.getObjects({
      requests: [{ indexName: config().categoryIndex, objectID }],
    });
    return answer.results?.[0];
  }

  /**
   * Query suggestions come before favourites, and neither index varies with the sort order. If no
   * favourites index is configured, a favourites search uses the product index and its replicas.
   */
  getIndexForProduct(sortOrder?: string, isFavourite = false, isQuerySuggestion = false): string {
    const { productIndex, favouritesProductIndex, querySuggestionIndex } = config();
    if (isQuerySuggestion) return querySuggestionIndex;
    if (isFavourite && favouritesProductIndex) return favouritesProductIndex;
    // A chosen order beats the experiment: in Saudi Arabia a discount order ends in
    // '_by_desc_percentageDiscount', and only an order without a replica gets the city's ending.
    return productIndex + (replicaOf(sortOrder) ?? this.getPostFixIndexMonetateAlgoliaPLPInfo() ?? '');
  }

  /** In Saudi Arabia an experiment ranks by the shopper's city, each in an index of its own. */
  getPostFixIndexMonetateAlgoliaPLPInfo(): string | null {
    const state = storeState();
    if (!state || !ConfigHelper.isKsa() || !ConfigHelper.isMonetateBasedAlgoliaIndexEnabled()) return null;
    const experience = RecommendationSelector.getMonetateAlgoliaPLPInfo(state);
    return (experience && ConfigHelper.getAlgoliaPostFixValueForCity(experience.city)) || null;
  }
}

export const AlgoliaClient = new IndexClient(false);
export const AlgoliaFavouriteClient = new IndexClient(true);
