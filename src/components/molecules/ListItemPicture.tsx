import { type ImageStyle, View, type ViewStyle } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Image, type ImageProps } from '../atoms/Image';

interface Props extends Pick<ImageProps, 'source' | 'resizeMode' | 'fixedAxis' | 'prefix'> {
  /** What `style` leaves open. */
  size: { readonly width: number; readonly height: number };
  style?: object;
}

/** A picture in a row: in the title's place, or at an end. */
export function ListItemPicture({ size, style, ...picture }: Props) {
  const { width, height, ...frame }: ImageStyle = { ...size, ...style };
  return (
    <View {...AutomationUtils.testProps('imgCategoryThumbnail')}>
      <Image
        {...picture}
        width={width as number}
        height={height as number}
        style={frame as ViewStyle}
        testID="imgCategory"
      />
    </View>
  );
}
