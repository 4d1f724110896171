import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GALabel } from '#/events/GALabel';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { BadgeUtils } from '#/features/search/BadgeUtils';
import { productEvents } from '../tracking/productEvents';
import { useImpression } from '../tracking/useImpression';
import { useTrack } from '../tracking/useTrack';
import type { SectionProps } from '../useProductPage';
import { Gallery } from './Gallery';
import { SimilarProductsModal } from './SimilarProductsModal';
import { type Slide, slidesOf } from './slidesOf';
import { ViewSimilarButton } from './ViewSimilarButton';
import { ZoomModal } from './ZoomModal';

type Sheet = { readonly zoomFrom: number } | 'similar';

/** The chosen colour's pictures, and the two sheets that open from them. */
export function GallerySection({ page: { product, variant, links } }: SectionProps) {
  const track = useTrack();
  const similar = useSelector(RecommendationSelector.getViewSimilarProductsForPDP);
  const hasSimilar = !!similar?.products.length;
  const [sheet, setSheet] = useState<Sheet>();
  useImpression(GALabel.image);

  const close = useCallback(() => setSheet(undefined), []);
  const zoom = useCallback(
    ({ zoomIndex }: Slide, index: number) => {
      setSheet({ zoomFrom: zoomIndex });
      track(productEvents.picturePressed(index));
    },
    [track],
  );
  const showSimilar = () => {
    setSheet('similar');
    track(productEvents.similarOpened());
  };

  // This brand's viewer shows its tall pictures whole, and in the phone's own resolution.
  const hasViewer = ConfigHelper.isConceptVorn();
  return (
    <>
      <Gallery
        key={variant.code}
        // As sent: the pager mirrors itself in Arabic, on Android too.
        slides={slidesOf(variant.storedGalleryImages, ConfigHelper.isPDPVideoEnabled())}
        badges={BadgeUtils.getTransformedBadge(product.badges)}
        brandLogo={product.brand.logo}
        showTapToZoom={!hasSimilar}
        onPicturePress={zoom}
      />
      {hasSimilar && <ViewSimilarButton onPress={showSimilar} />}
      <SimilarProductsModal
        isVisible={sheet === 'similar'}
        recommendations={similar}
        onCloseModal={close}
        onCmsRailPress={links.openProduct}
      />
      {typeof sheet === 'object' && (
        <ZoomModal
          urls={hasViewer ? variant.zoomImageListNative : variant.zoomImageList.map(({ url }) => url)}
          isWhole={hasViewer}
          imgIndex={sheet.zoomFrom}
          onCloseModal={close}
        />
      )}
    </>
  );
}
