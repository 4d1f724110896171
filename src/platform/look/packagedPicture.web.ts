import type { ImageSourcePropType, ImageURISource } from 'react-native';

/** The bundler names the address without the pixel density, the file with it. */
export function packagedPicture(source: ImageSourcePropType): ImageSourcePropType {
  const { uri, width, height } = source as ImageURISource;
  return { uri: uri?.replace(/(@3x)?(\.\w+)$/, '@3x$2'), width, height };
}
