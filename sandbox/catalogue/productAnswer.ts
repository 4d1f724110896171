import { freeFrom } from '../cart/freeFrom';
import { delivery } from '../cart/offers';
import { conceptAnswer } from '../data/concepts';
import { shopsOf } from '../data/stores';
import { viewCount } from '../pictures/productPicture';
import { localAmount, price } from '../price';
import { deliveryTimeIn } from '../shipping/deliveryTime';
import type { Language, Storefront } from '../storefront';
import { badgesOf } from './badgesOf';
import { catalogueOf } from './catalogueOf';
import { detailsOf } from './detailsOf';
import type { Found } from './findProduct';
import { offerAnswer } from './offerAnswer';
import type { ColorVariant, Product } from './Product';
import { pictureUrl, swatchUrl } from './pictureUrl';
import { reviewsOf } from './reviewsOf';
import { sizeName } from './sizes';
import { isPurchasable } from './specialProducts';
import { specialsAnswer } from './specialsAnswer';
import { warehousesOf } from './warehousesOf';

/** For whom a product or a page is written down. */
export interface Viewer {
  readonly storefront: Storefront;
  readonly language: Language;
  readonly origin: string;
}

const byColor = 'TVGColorVariantProduct';
const bySize = 'TVGSizeVariantProduct';

const stockAnswer = (stockLevel: number) => ({
  stockLevel,
  stockLevelStatus: stockLevel === 0 ? 'outOfStock' : stockLevel < 4 ? 'lowStock' : 'inStock',
  isOutOfStock: stockLevel === 0,
});

const sizeVariants = ({ sizes }: ColorVariant, { language }: Viewer, sizeCode?: string) =>
  sizes.map(({ code, size, stock }) => ({
    code,
    size: sizeName(size, language),
    isSelected: code === sizeCode,
    stock: stockAnswer(stock),
  }));

/** A product's short record, as rails and lists show it, in one of its colours. */
export function railAnswer(
  found: Pick<Found, 'product' | 'variant'>,
  { storefront, language, origin }: Viewer,
) {
  const { product, variant } = found;
  const { country } = storefront;
  const amount = (dirhams: number) => price(country, localAmount(country, dirhams));
  const picture = (format: string, size: Parameters<typeof pictureUrl>[2]) => ({
    format,
    imageType: 'PRIMARY',
    mime: 'IMAGE',
    altText: product.name[language],
    url: pictureUrl(origin, found, size),
  });
  return {
    code: variant.code,
    baseProductPK: product.code,
    colorVariantCode: variant.code,
    name: product.name[language],
    url: `/${product.category.code.replace('-', '/')}/p/${variant.code}`,
    displayBrand: true,
    wishListProduct: false,
    purchasable: isPurchasable(product),
    departmentId: product.department.code,
    brand: {
      code: product.maker.en.toLowerCase().replace(/\W+/g, '-'),
      name: product.maker[language],
      // Only the shop's own line has one.
      logo: product.specials ? `${origin}/pictures/logo/${product.concept}.png` : '',
    },
    concept: conceptAnswer(product.concept, language, origin),
    price: { ...amount(product.price), wasPrice: amount(product.wasPrice).value },
    basePrice: amount(product.wasPrice),
    employeePrice: amount(Math.round(product.price * 0.85)),
    images: [
      picture('tvgRetinaProduct', '500x500'),
      picture('tvgRetinaProductRect', '410x554'),
      picture('tvgMobileProductRect', '410x554'),
      picture('carouselIphone', '345x345'),
      picture('carouselAndroidHigher', '345x345'),
    ],
    categories: [product.department, product.category].map(({ code, name }) => ({
      code,
      name: name[language],
      url: `/c/${code}`,
    })),
    badges: badgesOf(product).map(({ code, title, style, corner }) => ({
      position: corner,
      visible: true,
      badges: { code, title: title[language], cssStyle: style },
    })),
  };
}

const details = { en: 'Details', ar: 'التفاصيل' };

const feature = (code: string, name: string, value: string) => ({
  code,
  name,
  comparable: false,
  range: false,
  featureValues: [{ value }],
});

/** Goods of the same department that go with a product. */
export function relatedTo(product: Product, { storefront }: Viewer): Product[] {
  const others = catalogueOf({ concept: product.concept, country: storefront.country }).filter(
    ({ department, category }) => department === product.department && category !== product.category,
  );
  const start = Number(product.code) % Math.max(1, others.length);
  return [0, 7, 14, 21].flatMap((step) => others[(start + step) % others.length] ?? []);
}

/** On a product's page its own category comes first, and its address names the way to it. */
function categoryWithPath({ department, category }: Product, { language }: Viewer) {
  const path = [department, category].map(({ name }) => encodeURIComponent(name[language])).join('/');
  return { code: category.code, name: category.name[language], url: `/${path}/c/${category.code}` };
}

/** What one colour of a product is about: its sizes, pictures and everything told on the product's page. */
export function variantAnswer(found: Found, viewer: Viewer) {
  const { product, variant, sizeCode } = found;
  const { language, origin, storefront } = viewer;
  const rail = railAnswer(found, viewer);
  const isPortrait = storefront.concept === 'vorn';
  const shape = isPortrait ? 'Rect' : '';
  const chosen = variant.sizes.find(({ code }) => code === sizeCode);
  const { summary, description, benefits, attributes } = detailsOf(found);
  const from = freeFrom(storefront.country);
  const answer = {
    ...rail,
    ...offerAnswer(product, viewer),
    categories: [categoryWithPath(product, viewer), rail.categories[0]],
    baseProduct: product.code,
    variantType: variant.sizes.length > 0 ? bySize : '',
    variants: sizeVariants(variant, viewer, sizeCode),
    stock: stockAnswer(chosen?.stock ?? variant.stock),
    stockWarehouseDetails: Object.entries(warehousesOf(found, storefront.country)).map(([key, value]) => ({
      key,
      value,
    })),
    approved: true,
    conceptDelivery: false,
    isClickCollectEligible: product.price < 1000 && shopsOf(storefront.country, product.concept).length > 0,
    threshold: 10,
    itemType: '',
    manufacturer: product.maker[language],
    summary: summary[language],
    description: description[language],
    keyBenefits: benefits.map(({ name, value }) => `${name[language]}: ${value[language]}`),
    shippingChargeInfo: deliveryTimeIn(storefront.country)[language],
    freeShippingInfo:
      product.price < delivery.freeFrom(storefront.country)
        ? ''
        : { en: `On orders of ${from.en} or more`, ar: `للطلبات بقيمة ${from.ar} أو أكثر` }[language],
    sizeGuideCode: /^(clothes|shoes)$/.test(product.kind.sizes) ? product.kind.sizes : '',
    galleryImages: Array.from({ length: viewCount }, (_, view) => ({
      index: view,
      images: [
        [`tvgProduct${shape}`, isPortrait ? '750x1013' : '750x750'] as const,
        [`tvgZoom${shape}`, isPortrait ? '1200x1621' : '1200x1200'] as const,
      ].map(([format, size]) => ({
        format,
        imageType: 'GALLERY',
        mime: 'IMAGE',
        altText: product.name[language],
        url: pictureUrl(origin, found, size, view),
      })),
    })),
    classifications: [
      {
        code: details[language],
        features: attributes.map(({ code, name, value }) => feature(code, name[language], value[language])),
      },
    ],
    averageRating: product.rating,
    numberOfReviews: product.reviews,
    ...reviewsOf(product, language),
  };
  return { ...answer, ...specialsAnswer(found, viewer, answer.galleryImages) };
}

/** The whole product with all its colours; the asked-for one is chosen. */
export function productAnswer(found: Found, viewer: Viewer) {
  const { product, variant, sizeCode } = found;
  const answer = variantAnswer(found, viewer);
  const references = relatedTo(product, viewer).map((other) => ({
    referenceType: 'CROSSELLING',
    quantity: 1,
    target: railAnswer({ product: other, variant: other.colors[0] }, viewer),
  }));
  // Goods that come in one look only have no colours to choose from.
  if (product.colors[0].color.hex === '') return { ...answer, productReferences: references };
  return {
    ...answer,
    variantType: byColor,
    variants: product.colors.map((color) => ({
      code: color.code,
      color: color.color.name[viewer.language],
      colorImageUrl: swatchUrl(viewer.origin, { variant: color }),
      hasSwatches: true,
      isSelected: color === variant,
      stock: stockAnswer(color.stock),
      variantType: color.sizes.length > 0 ? bySize : '',
      variants: sizeVariants(color, viewer, sizeCode),
    })),
    productReferences: references,
  };
}
