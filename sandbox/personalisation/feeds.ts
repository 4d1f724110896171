import type { Product } from '../catalogue/Product';
import { railAnswer, type Viewer } from '../catalogue/productAnswer';
import type { Language } from '../storefront';

/** Both engines are fed the shop's own records, in both languages. */
function recordsOf(product: Product, viewer: Viewer) {
  const record = (language: Language) =>
    railAnswer({ product, variant: product.colors[0] }, { ...viewer, language });
  const en = record('en');
  const [picture, ...gallery] = en.images.map(({ url }) => url);
  return { en, ar: record('ar'), picture, gallery };
}

/** Badges as numbered attributes: "badgetitle1". */
const badgeAttributes = ({ badges }: ReturnType<typeof railAnswer>) =>
  badges.flatMap(({ position, visible, badges: { code, cssStyle, title } }, index) =>
    Object.entries({ code, cssstyle: cssStyle, position, title, visible }).map(
      ([name, value]) => [`badge${name}${index + 1}`, String(value)] as const,
    ),
  );

/** A product as the experience service describes it. */
export function experienceItem(product: Product, viewer: Viewer) {
  const { en, ar, picture, gallery } = recordsOf(product, viewer);
  return {
    id: en.code,
    itemGroupId: en.baseProductPK,
    colorVariantCode: en.colorVariantCode,
    ...{ title: en.name, nameEn: en.name, nameAr: ar.name, link: en.url, urlAr: ar.url },
    ...{ brand: en.brand.name, brandAr: ar.brand.name, concept: en.concept.name, conceptAr: ar.concept.name },
    imageLink: picture,
    gallaryImages: gallery.join('|'),
    currency: en.price.currencyIso,
    salePrice: en.price.value,
    price: en.basePrice.value,
    employeePrice: en.employeePrice.value,
    categories: en.categories.map(({ code }) => code).join('|'),
    inStock: 'true',
    reviewAvgRating: String(product.rating),
    ...Object.fromEntries(badgeAttributes(en).map(([name, value]) => [`${name}En`, value])),
    ...Object.fromEntries(badgeAttributes(ar).map(([name, value]) => [`${name}Ar`, value])),
  };
}

/** A product as the rails service describes it: every property a list, and a was-price only after a reduction. */
export function railsItem(product: Product, viewer: Viewer) {
  const { en, ar, picture, gallery } = recordsOf(product, viewer);
  const properties = {
    code: [en.code],
    ...{ name_en: [en.name], name_ar: [ar.name], url_en: [en.url], url_ar: [ar.url], brand: [en.brand.name] },
    ...{ concept: [en.concept.name], concept_en: [en.concept.name], concept_ar: [ar.concept.name] },
    categories: en.categories.map(({ code }) => code),
    colorvariantcodeimage: product.colors.map(({ code, color }, index) =>
      [index, code, picture, color.name.en].join('|'),
    ),
    gallaryimages: gallery,
    instock: ['true'],
    employeeprice: [String(en.employeePrice.value)],
    ...(en.basePrice.value > en.price.value && { wasprice: [String(en.basePrice.value)] }),
    ...Object.fromEntries(badgeAttributes(en).map(([name, value]) => [name, [value]])),
  };
  return {
    itemId: en.baseProductPK,
    metadata: { link: en.url, name: en.name, picture, price: en.price.value, tags: [], properties },
  };
}
