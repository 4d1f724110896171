import { everythingOf } from '../catalogue/catalogueOf';
import { pictureUrl } from '../catalogue/pictureUrl';
import { isShownOnHome } from '../catalogue/specialProducts';
import { banner } from './banner';
import type { MakeComponents } from './components';

/** The way to the special products. They are banners, as a rail would leave out the one that is sold out. */
export const studioRange: MakeComponents = (context) => [
  {
    type: 'TVGCategoryCarousalComponent',
    componentId: 'studio-range',
    layoutName: '1X2.5',
    title: { en: 'The Studio range', ar: 'تشكيلة ستوديو' }[context.language],
    categoryBanners: everythingOf(context.storefront)
      .filter(isShownOnHome)
      .map((product) => {
        const [variant] = product.colors;
        return banner(context, {
          id: `studio-${product.code}`,
          link: `/studio/p/${variant.code}`,
          picture: pictureUrl('', { product, variant }, '345x345').replace('/pictures/', ''),
          name: product.name[context.language],
          title: product.badge?.title[context.language],
        });
      }),
  },
];
