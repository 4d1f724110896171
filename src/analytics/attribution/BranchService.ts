import { ConfigHelper } from '#/config/ConfigHelper';
import type { Entries } from '#/features/cart/models/Entries';
import { SearchProduct } from '#/features/search/models/SearchProduct';
import type { CMSProductRail } from '#/models/CMSProductRail';
import { sdks } from '#/platform/vendors/sdks';
import type { ContentItem } from '#/platform/vendors/VendorSdks';
import type { ShownProduct } from '../EventPayloads';
import { required, tracker } from '../tracker';

const CustomBranchEvents = {
  CATEGORY_CLICK: 'Category_Click',
  SUB_CATEGORY_CLICK: 'Sub_Category_Click',
} as const;

const { attribution } = sdks;
const currency = () => ConfigHelper.getISOCurrencyCode();

const item = (
  sku: string,
  title: string,
  contentImageUrl: string,
  price: number | string,
  quantity = 1,
): ContentItem => ({
  canonicalIdentifier: sku,
  locallyIndex: true,
  publiclyIndex: true,
  title,
  contentImageUrl,
  contentMetadata: { currency: currency(), price, quantity, sku },
});

const getCmsProductRailBUO = ({ productCode, name, imageUrl, priceValue }: CMSProductRail) =>
  item(productCode, name, imageUrl, priceValue);
const getSearchProductRailBUO = ({ id, name, imagePortrait, price }: SearchProduct) =>
  item(id, name, imagePortrait, String(price ?? ''));
const getProductBUO = ({ product, quantity, totalPrice }: Entries) =>
  item(
    product.colorVariantCode,
    product.name,
    product.imageUrl,
    (totalPrice.value || 0) / (quantity || 1),
    quantity || 1,
  );

const logProduct = (name: string, product: ShownProduct) =>
  product instanceof SearchProduct
    ? attribution.logEvent(name, [getSearchProductRailBUO(product)], {
        currency: currency(),
        revenue: product.price,
      })
    : attribution.logEvent(name, [getCmsProductRailBUO(product)], {
        currency: currency(),
        revenue: product.priceValue,
      });

/** Tells the attribution service what came of its links. The names in capitals are its standard events. */
export const BranchService = tracker({
  setUp: () => attribution.initialize(ConfigHelper.getGATrackerId()),
  failure: 'Failed to track Branch event',
  events: {
    'sign-in': (payload) => attribution.setIdentity(required(payload, 'Sign In').profile.uid),
    async 'sign-up'(payload) {
      const { uid } = required(payload, 'Sign Up').profile;
      const logged = attribution.logEvent('COMPLETE_REGISTRATION', [], {});
      attribution.setIdentity(uid);
      await logged;
    },
    'sign-out': () => attribution.logout(),
    'add-to-wishlist': (payload) => payload?.product && logProduct('ADD_TO_WISHLIST', payload.product),
    'product-view': (payload) => logProduct('VIEW_ITEM', required(payload, 'Product View').product),
    'add-to-cart': (payload) => logProduct('ADD_TO_CART', required(payload, 'Add to Cart').product),
    'product-search'(payload) {
      const { searchString, isSuccess } = required(payload, 'Search');
      return attribution.logEvent('SEARCH', [], {
        customData: { success: String(isSuccess) },
        searchQuery: searchString,
      });
    },
    'initiate-checkout': (payload) =>
      attribution.logEvent('INITIATE_PURCHASE', [], {
        currency: currency(),
        revenue: required(payload?.cart, 'Initiate Checkout').totalPrice.value,
        customData: { Payment_Info_Available: payload.hasPaymentInfo ? '1' : '0' },
      }),
    purchase(payload) {
      const { allEntries, totalPrice, orderId } = required(payload?.order, 'Order');
      return attribution.logEvent('PURCHASE', allEntries.map(getProductBUO), {
        currency: currency(),
        revenue: totalPrice.value,
        transactionID: orderId,
      });
    },
    'category-click'(payload) {
      const { title, nodeType } = required(payload?.category, 'Category Click');
      return attribution.logEvent(CustomBranchEvents.CATEGORY_CLICK, [], {
        customData: { category_name: title, category_type: nodeType },
      });
    },
    'sub-category-click'(payload) {
      const { title, nodeType } = required(payload?.category, 'SubCategory Click');
      return attribution.logEvent(CustomBranchEvents.SUB_CATEGORY_CLICK, [], {
        customData: { subcategory_name: title, subcategory_type: nodeType },
      });
    },
  },
});
