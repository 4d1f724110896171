import { useEffect, useRef, useState } from 'react';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { useIsInFront } from '../../hooks/useIsInFront';
import type { AutoScrollCarouselHandle } from '../../organisms/carousels/AutoScrollCarousel';

const afterEnd = 100;

/** A video in view holds its carousel until it has played once. */
export function useVideoHold<Item>(isVideoAt: (index: number) => boolean) {
  const carousel = useRef<AutoScrollCarouselHandle<Item>>(null);
  const [{ viewingIndex, hasPlayed }, setView] = useState({ viewingIndex: 0, hasPlayed: false });
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isInFront = useIsInFront();
  const isVideoInView = isVideoAt(viewingIndex);
  const shouldAutoScroll = !isVideoInView || hasPlayed;

  useEffect(() => {
    if (hasPlayed) carousel.current?.goToNextPage();
    else if (shouldAutoScroll) carousel.current?.refreshCarouselLayout();
  }, [shouldAutoScroll, hasPlayed]);
  // A covered video stands still, so its time does not run either.
  useEffect(() => (isInFront ? () => clearTimeout(pending.current) : undefined), [isInFront]);

  /** One move for each video, whether its length or its end asks first. */
  const advanceAfter = (delay: number, videoIndex: number) => {
    if (videoIndex !== viewingIndex) return;
    clearTimeout(pending.current);
    pending.current = setTimeout(
      () => setView((view) => (view.viewingIndex === videoIndex ? { ...view, hasPlayed: true } : view)),
      delay,
    );
  };
  return {
    carousel,
    shouldAutoScroll,
    isVideoInView,
    landed: (index: number) =>
      setView((view) => (view.viewingIndex === index ? view : { viewingIndex: index, hasPlayed: false })),
    videoEnded: (videoIndex: number) => advanceAfter(afterEnd, videoIndex),
    /** Android's player may loop without telling. */
    videoLoaded({ duration }: { readonly duration: number }, videoIndex: number): void {
      if (PlatformUtils.isAndroid() && duration > 0) advanceAfter(duration * 1000, videoIndex);
    },
  };
}
