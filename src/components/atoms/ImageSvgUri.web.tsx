import { Image, type ImageStyle, type StyleProp } from 'react-native';
import type { UriProps } from 'react-native-svg';

/** The browser's own picture view runs no script of the document. */
export const ImageSvgUri = ({ uri, width, height, style }: UriProps) =>
  uri ? (
    <Image
      source={{ uri }}
      resizeMode="contain"
      style={[{ width, height } as ImageStyle, style as StyleProp<ImageStyle>]}
    />
  ) : null;
