import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { GlyphName } from '#/theme/icons/glyphs';
import { theme } from '#/theme/theme';
import { Icon } from '../atoms/Icon';
import { Text, type TextSize } from '../atoms/Text';
import type { TextWeight } from '../atoms/useTextAtom';

interface Props {
  title?: string;
  description?: string;
  image?: ImageSourcePropType;
  icon?: GlyphName;
  iconSize?: number;
  /** Added to the end of the test identifiers. */
  index?: number;
  titleType?: TextSize;
  descType?: TextSize;
  textType?: TextWeight;
  /** Replaces the standard one; the other styles are laid over theirs. */
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descStyle?: StyleProp<TextStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
}

const { testProps } = AutomationUtils;

/** One good reason to shop here: a sign and a few words. */
export const USPTile = ({
  title,
  description,
  image,
  icon,
  iconSize = 40,
  index,
  titleType = 'large',
  descType = 'regular',
  textType = 'normal',
  containerStyle = styles.container,
  titleStyle,
  descStyle,
  imageStyle,
  textContainerStyle,
  iconStyle,
}: Props) => (
  <View style={containerStyle} {...testProps(`USPTile_${index}`)} accessible={false}>
    {icon && <Icon name={icon} size={iconSize} style={iconStyle} {...testProps('iconUSP')} />}
    {image && <Image source={image} style={[styles.image, imageStyle]} {...testProps(`imgUSP${index}`)} />}
    <View style={[styles.texts, textContainerStyle]}>
      {!!title && (
        <Text
          type={titleType}
          textType={textType}
          style={[styles.title, titleStyle]}
          {...testProps(`tTitle_${index}`)}
        >
          {title}
        </Text>
      )}
      {!!description && (
        <Text
          type={descType}
          isMuted
          style={[styles.description, descStyle]}
          {...testProps(`tDescription_${index}`)}
        >
          {description}
        </Text>
      )}
    </View>
  </View>
);

const { width } = theme.viewport;

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: width * 0.04,
    marginVertical: width * 0.03,
  },
  image: { width: 56, height: 56 },
  texts: { flex: 1, marginStart: 16, paddingVertical: 8 },
  title: { color: theme.colors.jaguar },
  description: { lineHeight: 20 },
});
