import { type Text, textOf } from '../data/countries';
import { type Found, findProduct } from './findProduct';
import { pictureUrl } from './pictureUrl';
import type { Viewer } from './productAnswer';
import { itemTypeOf } from './specialProducts';

const words = {
  dimensions: textOf(
    '<b>Width</b> 214 cm<br/><b>Depth</b> 92 cm<br/><b>Height</b> 84 cm|<b>العرض</b> 214 سم<br/><b>العمق</b> 92 سم<br/><b>الارتفاع</b> 84 سم',
  ),
  warranty: textOf('Five years on frame and fabric|خمس سنوات على الهيكل والقماش'),
  chosenDay: textOf('Delivered on the day that you choose|التوصيل في اليوم الذي تختاره'),
  finish: textOf('A closer look|نظرة أقرب'),
  finishText: textOf('Every piece is finished and checked by hand.|تُشطَّب كل قطعة وتُفحص يدويًا.'),
  film: textOf('Inside the studio|داخل الاستوديو'),
  filmText: textOf('The colours of the season, in motion.|ألوان الموسم وهي تتحرك.'),
};

/** What the Studio range tells beyond an ordinary product; `galleryImages` are the ordinary pictures. */
export function specialsAnswer(found: Found, viewer: Viewer, galleryImages: readonly { index: number }[]) {
  const { specials } = found.product;
  if (!specials) return {};
  const { role, twins } = specials;
  const { language, origin, storefront } = viewer;
  const feature = (code: string, title: Text, description: Text) => ({
    code,
    featureStyle: 'FULL_WIDTH',
    title: title[language],
    description: description[language],
  });
  const closeUp = {
    ...feature('finish', words.finish, words.finishText),
    video: false,
    images: [{ key: 'featureMobile', value: { url: pictureUrl(origin, found, '750x346', 1) } }],
  };
  return {
    extendedProductsReferences: (twins?.codes ?? []).map((code) => {
      const { name, specials: twin } = findProduct(storefront.country, code).product;
      const title = (twins?.type === 'VARIANTS' && twin?.sizeName) || name;
      return { referenceType: twins?.type, target: { code, name: title[language], displayBrand: true } };
    }),
    ...(role === 'colorsAndSizes' && { featureModule: [closeUp], sizeGuideCode: found.product.kind.sizes }),
    itemType: itemTypeOf(found.product),
    ...(role === 'video' && {
      galleryImages: [
        { index: 0, images: [{ format: 'VIDEO', mime: 'VIDEO', url: `${origin}/videos/studio.mp4` }] },
        ...galleryImages.map((entry) => ({ ...entry, index: entry.index + 1 })),
      ],
      featureModule: [
        closeUp,
        { ...feature('film', words.film, words.filmText), video: true, videoURL: `${origin}/videos/studio` },
      ],
    }),
    ...(role === 'large' && {
      conceptDelivery: true,
      isClickCollectEligible: false,
      extraProductDetails: { dimensions: words.dimensions[language], packVolume: 1.65 },
      productUSPMessage: { assemblyProvided: true, warranty: words.warranty[language] },
      shippingChargeInfo: words.chosenDay[language],
      freeShippingInfo: '',
    }),
  };
}
