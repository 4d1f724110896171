import { memo } from 'react';
import { Image, StyleSheet, View, type ViewStyle } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { isGlyphName } from '#/theme/icons/glyphs';
import { theme } from '#/theme/theme';
import { Icon } from './Icon';
import { Spinner } from './Spinner';

interface Props {
  /** How large the brand's sign is. */
  size: number;
  /** Two brands show a picture in the sign's place: this is how large it is. */
  pictureWidth?: number;
  pictureHeight: number;
  isLoading?: boolean;
  testId?: string;
  style?: ViewStyle;
}

/** The brand's sign on a pale ground, where a picture has not arrived yet. */
export const PicturePlaceholder = memo(function PicturePlaceholder({
  size,
  pictureWidth,
  pictureHeight,
  isLoading = true,
  testId = '',
  style,
}: Props) {
  const glyph = `ph-${ConfigHelper.getEnvironment()}`;
  const hasPicture = ConfigHelper.isConceptVorn() || ConfigHelper.isConceptKarvel();
  return (
    <View aria-hidden style={[styles.ground, style]}>
      {hasPicture && Images.placeHolderImage && (
        <Image
          source={Images.placeHolderImage}
          resizeMode="contain"
          style={{ width: pictureWidth ?? '100%', height: pictureHeight }}
        />
      )}
      {!hasPicture && isGlyphName(glyph) && (
        <Icon name={glyph} size={size} color={theme.colors.lightGrayTwo} />
      )}
      {isLoading && (
        <View style={styles.spinner}>
          <Spinner size="small" color="#ccc" {...AutomationUtils.testProps(`aiLoader${testId}`)} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: theme.colors.snow,
  },
  spinner: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
});
