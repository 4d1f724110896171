import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useLastKnown } from '#/components/hooks/useLastKnown';
import { useSheet } from '#/components/hooks/useSheet';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GALabel } from '#/events/GALabel';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { BadgeUtils } from '#/features/search/BadgeUtils';
import { productEvents } from '../tracking/productEvents';
import { useImpression } from '../tracking/useImpression';
import { useTrack } from '../tracking/useTrack';
import type { SectionProps } from '../useProductPage';
import { belowUpperBadges } from './BadgeOverlay';
import { Gallery } from './Gallery';
import { SimilarProductsModal } from './SimilarProductsModal';
import { type Slide, slidesOf } from './slidesOf';
import { ViewSimilarButton } from './ViewSimilarButton';
import { ZoomModal } from './ZoomModal';

/** The chosen colour's pictures, and the two sheets that open from them. */
export function GallerySection({ page: { product, variant, links } }: SectionProps) {
  const track = useTrack();
  const similar = useLastKnown(useSelector(RecommendationSelector.getViewSimilarProductsForPDP) ?? undefined);
  const hasSimilar = !!similar?.products.length;
  const similarSheet = useSheet();
  const zoomSheet = useSheet();
  const [zoomFrom, setZoomFrom] = useState(0);
  useImpression(GALabel.image);
  // As sent: the pager mirrors itself in Arabic, on Android too.
  const slides = slidesOf(variant.storedGalleryImages, ConfigHelper.isPDPVideoEnabled());
  const badges = BadgeUtils.getTransformedBadge(product.badges);

  const zoom = useStableCallback(({ zoomIndex }: Slide, index: number) => {
    setZoomFrom(zoomIndex);
    zoomSheet.open();
    track(productEvents.picturePressed(index));
  });
  const showSimilar = () => {
    similarSheet.open();
    track(productEvents.similarOpened());
  };

  // This brand's viewer shows its tall pictures whole, and in the phone's own resolution.
  const hasViewer = ConfigHelper.isConceptVorn();
  return (
    <>
      <Gallery
        key={variant.code}
        slides={slides}
        badges={badges}
        brandLogo={product.brand.logo}
        showTapToZoom={!hasSimilar}
        onPicturePress={zoom}
      />
      {hasSimilar && slides.length > 0 && (
        <ViewSimilarButton style={belowUpperBadges(badges)} onPress={showSimilar} />
      )}
      <SimilarProductsModal
        isVisible={similarSheet.isOpen}
        recommendations={similar}
        onCloseModal={similarSheet.close}
        onCmsRailPress={links.openProduct}
      />
      {zoomSheet.isOpen && (
        <ZoomModal
          urls={hasViewer ? variant.zoomImageListNative : variant.zoomImageList.map(({ url }) => url)}
          isWhole={hasViewer}
          imgIndex={zoomFrom}
          onCloseModal={zoomSheet.close}
        />
      )}
    </>
  );
}
