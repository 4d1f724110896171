import type { GalleryImage } from '#/models/GalleryImage';

export interface Slide {
  readonly kind: 'picture' | 'video';
  readonly url: string;
  /** Height to width. */
  readonly shape: number;
  /** Its place among the pictures that can be zoomed, which leave out the video. */
  readonly zoomIndex: number;
}

const portrait = 1.35;

const shapeOf = (entry?: GalleryImage) => (entry?.getPDPImage?.format === 'tvgProductRect' ? portrait : 1);
const isZoomable = (entry: GalleryImage) => entry.findImage('tvgZoom', 'tvgZoomRect') !== undefined;
const isVideo = ({ images: [first] }: GalleryImage) =>
  first?.format === 'VIDEO' || (first?.mime || 'IMAGE') !== 'IMAGE';

/** The pages of the gallery. A video takes the shape of the pictures beside it. */
export function slidesOf(entries: readonly GalleryImage[], isVideoEnabled: boolean): Slide[] {
  const firstPicture = entries.find((entry) => !isVideo(entry));
  return entries.flatMap((entry, index): Slide | [] => {
    const zoomIndex = entries.slice(0, index).filter(isZoomable).length;
    if (!isVideo(entry))
      return { kind: 'picture', url: entry.getPDPImage?.url ?? '', shape: shapeOf(entry), zoomIndex };
    return isVideoEnabled
      ? { kind: 'video', url: entry.images[0].url, shape: shapeOf(firstPicture), zoomIndex }
      : [];
  });
}
