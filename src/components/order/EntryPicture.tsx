import type { Product } from '#/models/Product';
import { Image } from '../atoms/Image';

export function EntryPicture({ product: { images, imageUrl } }: { product: Product }) {
  const uri = images.find(({ format }) => format === 'tvgRetinaProduct')?.url ?? imageUrl;
  return <Image source={{ uri }} width={75} height={75} resizeMode="contain" />;
}
