import { type ImageSourcePropType, type ImageStyle, StyleSheet, type TextStyle } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { GlyphName } from '#/theme/icons/glyphs';
import { theme } from '#/theme/theme';
import { Icon } from '../atoms/Icon';
import { Label } from '../atoms/Label';
import { Text } from '../atoms/Text';
import type { TextWeight } from '../atoms/useTextAtom';
import { ListItemPicture } from './ListItemPicture';

const { colors, viewport } = theme;

/** What stands at a row's start or end: a picture, a glyph, or else a text. */
export interface ListItemPartContent {
  readonly type?: 'image' | 'icon' | 'text';
  /** A picture's address; `imageSource` wins. */
  readonly source?: string;
  readonly imageSource?: ImageSourcePropType;
  readonly imagePrefix?: string;
  readonly iconName?: GlyphName;
  readonly iconSize?: number;
  readonly text?: string;
  readonly textType?: TextWeight;
  readonly subTitle?: string;
  readonly subTitleStyle?: TextStyle;
  readonly subTitleTextType?: TextWeight;
  /** A picture's size, a glyph's colour, or a text's look. */
  readonly style?: TextStyle & Pick<ImageStyle, 'width' | 'height'>;
}

interface Props {
  content: ListItemPartContent;
  testPropString?: string;
}

export function ListItemPart({ content, testPropString = '' }: Props) {
  const { type, source, imageSource, iconName, style } = content;
  if (type === 'image' && (imageSource || source)) {
    return (
      <ListItemPicture
        source={imageSource ?? { uri: source }}
        resizeMode="contain"
        prefix={content.imagePrefix}
        size={pictureSize}
        style={style}
      />
    );
  }
  if (type === 'icon' && iconName) {
    return (
      <Icon
        name={iconName}
        size={content.iconSize}
        style={[styles.glyph, iconName === 'chevron' && I18nService.isRTL && styles.mirrored, style]}
        {...AutomationUtils.testProps(`ico${iconName}`)}
      />
    );
  }
  return (
    <>
      <Text
        type="regular"
        textType={content.textType}
        style={[styles.text, style]}
        {...AutomationUtils.testProps('txtEndText')}
      >
        {content.text}
      </Text>
      {!!content.subTitle && (
        <Label
          type="regular"
          textType={content.subTitleTextType}
          style={[styles.text, content.subTitleStyle]}
          {...AutomationUtils.testProps(`lblConcept${testPropString}`)}
        >
          {content.subTitle}
        </Label>
      )}
    </>
  );
}

const side = viewport.width * 0.096;
const pictureSize = { width: side, height: side };

const styles = StyleSheet.create({
  glyph: { color: colors.lightGrayTwo },
  mirrored: { transform: [{ scaleX: -1 }] },
  text: { color: colors.coolGray },
});
