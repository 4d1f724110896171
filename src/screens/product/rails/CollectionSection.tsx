import isEqual from 'fast-deep-equal/react';
import { memo } from 'react';
import { ProductCarouselRail } from '#/components/cms/rail/ProductCarouselRail';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GALabel } from '#/events/GALabel';
import { I18nService } from '#/i18n/I18nService';
import type { CMSProductRail } from '#/models/CMSProductRail';
import { theme } from '#/theme/theme';
import { productEvents } from '../tracking/productEvents';
import { useImpression } from '../tracking/useImpression';
import { useTrack } from '../tracking/useTrack';
import type { SectionProps } from '../useProductPage';

/** What goes with the product. */
export function CollectionSection({ page: { product, links, city } }: SectionProps) {
  const products = product.referencedProducts;
  // The next screen adds to the basket, so it needs the city, also when the list of cities did not come.
  const lacksCity = ConfigHelper.isKsa() && product.conceptDelivery && !city.regionCode;
  useImpression(products.length > 0 && GALabel.completeTheCollection);
  return (
    products.length > 0 && (
      <CollectionRail
        products={products}
        onOpen={links.openProduct}
        onViewAll={lacksCity ? city.showCitySelectError : links.openCollection}
      />
    )
  );
}

interface RailProps {
  products: readonly CMSProductRail[];
  onOpen: (code: string, name: string) => void;
  onViewAll: () => void;
}

const CollectionRail = memo(function CollectionRail({ products, onOpen, onViewAll }: RailProps) {
  const track = useTrack();
  const { t } = I18nService;
  return (
    <ProductCarouselRail
      productListData={{ products, title: t('common:completeCollection') }}
      rowDimension={products.length > 2 ? 2.2 : 2}
      badge={{ title: t('common:new'), color: theme.colors.tomato, textType: 'bold' }}
      buttonRight={{ title: t('common:viewAll'), onPress: onViewAll }}
      recommendationsScreenID="pdp"
      onPress={(code, name) => {
        track(productEvents.collectionPieceOpened());
        onOpen(code, name);
      }}
    />
  );
}, isEqual);
