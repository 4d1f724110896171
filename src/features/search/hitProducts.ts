/*
 * Turns hits of the product index into three shapes: full products for listings, short ones for
 * suggestions, and plain records for a CMS rail. Each conversion runs hit by hit through
 * `readEach`, so a hit that fails is dropped without losing the rest. The small helpers fill gaps
 * in a hit with empty values, because a record may lack almost any member. The language argument
 * picks the texts, except for sibling colours and rail badge titles, which follow the app's own
 * language setting.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { AlgoliaProductBadge } from '#/models/AlgoliaProductBadge';
import { type JsonRecord, ObjectMapper } from '#/utils/ObjectMapper';
import { readEach } from '#/utils/readEach';
import type { Localised } from './models/Name';
import { ProductSibling } from './models/ProductSibling';
import { ProductSize } from './models/ProductSize';
import { ReviewAverageRating } from './models/ReviewAverageRating';
import { SearchProduct } from './models/SearchProduct';
import { SuggestionProduct } from './models/SuggestionProduct';
import type { Highlight, Hit, HitBadge, HitSibling, HitSizes } from './SearchAnswer';
import type { SearchLanguage } from './SearchRequest';

const extractProductBadges = (badges: readonly HitBadge[], language: SearchLanguage) =>
  badges.map(
    ({ code, visibility, cssStyle, invisible, position, title }) =>
      new AlgoliaProductBadge({
        code: code ?? '',
        visibility: visibility ?? false,
        cssStyle: cssStyle ?? '',
        invisible: invisible ?? '',
        position: position ?? '',
        title: title?.[language] ?? '',
      }),
  );

/**
 * A sibling with `colorCode` takes its colour from there and `color` is ignored, even if the app's
 * language has no entry; `ProductSibling` then stores an empty text.
 */
const extractProductSibilings = (siblings: readonly HitSibling[]) =>
  siblings.map(
    ({ code, colorCode, color, thumbnailImg, shadeImageUrl }) =>
      new ProductSibling({
        code,
        colorCode,
        color: colorCode ? colorCode[ConfigHelper.isEnglishLanguage() ? 'en' : 'ar'] : color,
        thumbnail: thumbnailImg,
        shadeImage: shadeImageUrl,
      }),
  );

/**
 * Each child is keyed by size, so { S: {…}, M: {…} } gives two entries. `size` comes after the
 * spread, so the key wins over a member of that name in the stock.
 */
const extractProductSizes = (children: readonly HitSizes[]) =>
  children.flatMap((child) =>
    Object.entries(child).map(([size, stock]) => new ProductSize({ ...stock, size })),
  );

/**
 * Turns { W1: 4 } into [{ key: 'W1', value: 4 }], the list that `getWarehouseStock` searches and
 * sums. Missing stock gives an empty list.
 */
const extractStockWarehouseDetails = (stock: Hit['stockWarehouseDetails']) =>
  Object.entries(stock ?? {}).map(([key, value]) => ({ key, value }));

const extractreviewAvgRating = (rating: Hit['reviewAvgRating']) =>
  new ReviewAverageRating({
    numberOfReview: rating?.numberOfReview ?? 0,
    avgProductRating: rating?.avgProductRating ?? 0,
  });

/**
 * Gives an empty text when the highlight, the key or the language is missing.
 */
const extractHighlightForKey = (highlight: Highlight | undefined, key: string, language: SearchLanguage) =>
  highlight?.[key]?.[language]?.value ?? '';

const getBadgeTitle = (title?: Localised): string => title?.[I18nService.isRTL ? 'ar' : 'en'] ?? '';

/**
 * `visible` needs a real `true`; a missing visibility counts as hidden. The position becomes text,
 * and `badges` holds a single object in spite of its plural name.
 */
const extractProductRailBadges = (badges: Hit['badge']) =>
  (badges ?? []).map(({ position, visibility, code, cssStyle, title }) => ({
    position: String(position ?? ''),
    visible: visibility === true,
    badges: { code: code ?? '', cssStyle: cssStyle ?? '', title: getBadgeTitle(title) },
  }));

/** Fails for a product that could not be read from the store again, where it would take the others with it. */
function readable<T extends object>(product: T): T {
  // The copy is thrown away; what matters is whether making it throws. Inside `readEach` that
  // costs this one hit.
  ObjectMapper.copy(product);
  return product;
}

/** The product index's records as the app's products. */
export const hitProducts = {
  // Missing prices stay undefined rather than 0, so that a product without a price does not look
  // free. The bundle's price and quantity and the approval status use `||`, so there a 0 becomes
  // null as well. `productCode` is not set here, because the constructor of `SearchProduct` takes
  // it from `id`.
  extractSearchProducts: (
    hits: readonly Hit[],
    language: SearchLanguage,
    currencyCode: string,
    queryId?: string,
  ) =>
    readEach(hits, (hit) =>
      readable(
        new SearchProduct({
          id: hit.objectID,
          name: hit.name?.[language] ?? '',
          concept: hit.concept?.[language] ?? '',
          color: hit.color?.[language] ?? '',
          manufacturer: hit.manufacturerName?.[language] ?? '',
          price: hit.price ?? undefined,
          wasPrice: hit.wasPrice ?? undefined,
          employeePrice: hit.employeePrice ?? undefined,
          currencyCode,
          variants: hit.variants,
          inStock: hit.inStock,
          approvalStatus: hit.approvalStatus || null,
          showMoreColor: hit.showMoreColor ?? false,
          isConceptDelivery: hit.isConceptDelivery ?? false,
          referencesAvailable: hit.referencesAvailable ?? false,
          thumbnailImage: hit.thumbnailImg ?? '',
          imageSquare: hit['345WX345H'],
          imageLandscape: hit['505WX316H'],
          imagePortrait: hit['410WX554H'],
          imagePortraitAlternative: hit['296WX400H'],
          badges: extractProductBadges(hit.badge ?? [], language),
          bundlePrice: hit.bundleDetails?.bundlePrice || null,
          bundleQuantity: hit.bundleDetails?.quantity || null,
          size: extractProductSizes(hit.childDetail?.childsDetails ?? []),
          siblings: extractProductSibilings(hit.sibiling ?? []),
          stockWarehouseDetails: extractStockWarehouseDetails(hit.stockWarehouseDetails),
          reviewAvgRating: extractreviewAvgRating(hit.reviewAvgRating),
          allCategories: hit.allCategories ?? [],
          itemType: hit.itemType ?? '',
          queryId,
        }),
      ),
    ),

  // These products skip the `readable` check. A name or concept missing in the language is passed
  // on as undefined, while `displayName`, the highlighted name, falls back to an empty text.
  extractSuggestedProducts: (hits: readonly Hit[], language: SearchLanguage, queryId: string) =>
    readEach(
      hits,
      (hit) =>
        new SuggestionProduct({
          id: hit.objectID,
          name: hit.name?.[language],
          thumbnail: hit['50WX50H'],
          concept: hit.concept?.[language],
          displayName: extractHighlightForKey(hit._highlightResult, 'name', language),
          queryId,
          itemType: hit.itemType,
        }),
    ),

  /** Records of `CMSProductRail`. */
  extractCmsRailProducts: (
    hits: readonly Hit[],
    language: SearchLanguage,
    currencyIso: string,
  ): JsonRecord[] =>
    readEach(hits, (hit) => {
      // The three prices share this shape. `value` stays undefined for a price that the hit lacks,
      // and the formatted text is left empty.
      const priced = (value?: number) => ({ currencyIso, formattedValue: '', priceType: '', value });
      // The address is taken from the first entry of `hit.url`, whatever its key, and the one
      // image is the square one.
      return {
        code: hit.objectID,
        name: hit.name?.[language] ?? '',
        concept: { code: '', name: hit.concept?.[language] ?? '' },
        brand: { name: hit.manufacturerName?.[language] ?? '' },
        price: priced(hit.price),
        basePrice: priced(hit.wasPrice),
        employeePrice: priced(hit.employeePrice),
        url: Object.values(hit.url ?? {})[0]?.[language] ?? '',
        images: [{ format: '', imageType: '', mime: '', url: hit['345WX345H'] ?? '' }],
        badges: extractProductRailBadges(hit.badge),
        itemType: hit.itemType ?? '',
        // The search was for what is approved and in stock; a rail hides the price of anything else.
        purchasable: true,
      };
    }),
};
