/*
 * Shapes products, cart entries and orders into the plain items that the tag manager's records
 * carry, and derives a few order and screen labels. Single-product builders take one product,
 * while the order builders first flatten bundles into their lines and drop lines without a product
 * code. List items are built from click items, which rest on one function that tells the product
 * classes apart. The screen label and the fallback list name are read from the navigation at the
 * moment of the call.
 */
import type { Entries } from '#/features/cart/models/Entries';
import type { Order } from '#/features/order/models/Order';
import { SearchProduct } from '#/features/search/models/SearchProduct';
import { CMSProductRail } from '#/models/CMSProductRail';
import type { Product } from '#/models/Product';
import { NavigationService } from '#/navigation/NavigationService';
import type { EventPayloads, ShownProduct } from '../EventPayloads';

/**
 * Concept "Orvella" and brand "Kappa" give "Orvella - Kappa".
 */
const brandLabel = ({ concept, brand }: Pick<Product, 'concept' | 'brand'>): string =>
  `${concept.name} - ${brand.name}`;

/** A bundle counts as the lines it holds. */
const productLines = (entries: readonly Entries[] = []): Entries[] =>
  entries
    .flatMap((entry) => (entry.hasEntries ? entry.entries : entry))
    .filter(({ product }) => product?.code);

/**
 * The kind of product decides the form. A missing product gives empty strings, so that callers can
 * still spread the result. Prices of search hits and rail products become strings; the last form
 * passes the value on as it is.
 */
function getProductPayload(product?: ShownProduct | (Product & Partial<Pick<CMSProductRail, 'price'>>)) {
  if (!product) return { id: '', name: '', price: '', brand: '', variant: '' };
  const { name } = product;
  // Search hits are told apart first, because their `concept` is a plain string and they use one
  // ID for both item and variant.
  if (product instanceof SearchProduct)
    return {
      id: product.id,
      name,
      price: String(product.price ?? ''),
      brand: product.concept,
      variant: product.id,
    };
  const { code, colorVariantCode: variant } = product;
  // A rail product is identified by its code, others by their colour variant if they have one:
  // code "S1-M" with variant "S1" gives "S1-M" for the first and "S1" for the second.
  return product instanceof CMSProductRail
    ? { id: code, name, price: String(product.priceValue), brand: product.concept.name, variant }
    : {
        id: variant || code || '',
        name,
        price: product.price?.value ?? '',
        brand: brandLabel(product),
        variant,
      };
}

/** By the first of these that the route's name contains. */
const favouriteScreens = [
  ['ProductDetails', 'PDP'],
  ['Search', 'Search'],
  ['Basket', 'Cart'],
  ['Favourite', 'Favourites'],
] as const;

/** The items of the tag manager's records. They differ on purpose: reports are built on each of these forms. */
export const GtmUtils = {
  detailItem: (product: CMSProductRail) => ({
    id: product.code,
    name: product.name,
    price: product.price.value,
    brand: brandLabel(product),
    category: '',
    variant: '',
    position: 0,
  }),
  cartItem: (product: CMSProductRail, quantity: number) => ({
    ...GtmUtils.detailItem(product),
    dimension1: '',
    quantity,
  }),
  // The price is that of the whole line, so the quantity is fixed at 1. Two shirts for 99.9
  // together go out as one item at 99.9; sending the real quantity would double the amount.
  removalItem: ({ product, totalPrice }: Entries) => ({
    id: product.code,
    name: product.name,
    price: totalPrice.value,
    brand: product.concept.name,
    category: '',
    variant: '',
    dimension1: '',
    position: 0,
    quantity: 1,
  }),
  clickItem: (product: ShownProduct, position: number) => ({
    ...getProductPayload(product),
    category: '',
    position,
  }),
  // Positions continue across pages: the first product of a page that starts at `currentIndex` 20
  // gets position 20. An empty or absent list name falls back to the current screen's.
  impressionItems: ({ products, currentIndex, listName }: EventPayloads['product-list']) =>
    products.map((product, index) => {
      // Impressions carry no variant, so it is taken out of the click item.
      const { variant: _variant, ...item } = GtmUtils.clickItem(product, index + currentIndex);
      return { ...item, list: listName || NavigationService.getCurrentScreenName() };
    }),
  // Missing entries give an empty list, and a quantity of 0 or none counts as 1.
  getOrderItemsForEvent: (entries?: readonly Entries[]) =>
    productLines(entries).map(({ product, price, quantity }) => ({
      name: product.name,
      id: product.code,
      price: price.price,
      brand: brandLabel(product),
      category: '',
      quantity: quantity || 1,
      variant: '',
      position: 0,
    })),
  getProductsForCancelReturnEvent: (entries: readonly Entries[]) =>
    productLines(entries).map(({ product, quantity }) => ({ id: product.code, quantity: quantity || 1 })),

  getOrderTypeForPurchaseEvent: ({ paymentMode }: Order): string =>
    paymentMode.name === 'Apple Pay' ? 'Apple Pay Order' : 'Not an Apple Pay Order',
  /** "AED149.5": the goods alone. No currency has more than three decimals. */
  absoluteValue: ({ totalPrice, deliveryCost, paymentCost }: Order): string =>
    `${totalPrice.currencyIso}${Number((totalPrice.value - deliveryCost.value - paymentCost.value).toFixed(3))}`,
  // The match is case-sensitive and the first mark wins, so a route that contained both "Search"
  // and "Basket" would be "Search". No match gives an empty string.
  getScreenNameForFavTracker(): string {
    const route = NavigationService.getCurrentScreen();
    return favouriteScreens.find(([mark]) => route.includes(mark))?.[1] ?? '';
  },
};
