import { Image, type ImageProps } from 'react-native';

interface Props extends ImageProps {
  size: number;
}

/** A picture cut to a circle. */
export const ImageRound = ({ size, style, ...rest }: Props) => (
  <Image {...rest} style={[style, { height: size, width: size, borderRadius: size / 2 }]} />
);
