import { memo } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import type { ImageProps } from '../atoms/Image';
import { Touchable } from '../atoms/Touchable';
import { ListItemPart, type ListItemPartContent } from './ListItemPart';
import { ListItemPicture } from './ListItemPicture';
import { ListItemTitle, type ListItemTitleContent } from './ListItemTitle';

const { colors, viewport } = theme;

/** A picture in the title's place. */
interface PictureTitle {
  readonly type: 'image';
  readonly imageSource?: ImageSourcePropType;
  readonly style?: ImageStyle;
  readonly imageResizeMode?: ImageProps['resizeMode'];
  readonly imageFixedAxis?: ImageProps['fixedAxis'];
}

interface Props {
  title?: ListItemTitleContent;
  isNewFlag?: boolean;
  imageContainer?: PictureTitle;
  leftContainer?: ListItemPartContent;
  rightContainer?: ListItemPartContent;
  onPress?: () => void;
  onLeftContainerPress?: () => void;
  onRightContainerPress?: () => void;
  leftContainerStyle?: StyleProp<ViewStyle>;
  rightContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  testPropString?: string;
}

/** The row of most lists. A press on an end part belongs to that part alone. */
export const ListItem = memo(function ListItem({
  title,
  isNewFlag,
  imageContainer: picture,
  leftContainer,
  rightContainer,
  onPress,
  onLeftContainerPress,
  onRightContainerPress,
  leftContainerStyle,
  rightContainerStyle,
  containerStyle,
  activeOpacity = 1,
  testPropString = '',
}: Props) {
  const endPart = (
    content: ListItemPartContent | undefined,
    onPartPress: (() => void) | undefined,
    style: StyleProp<ViewStyle>,
  ) =>
    content && (
      // Who cannot see it takes the row, which leads at least as far.
      <Touchable style={style} onPress={onPartPress} accessible={false} focusable={false}>
        <ListItemPart content={content} testPropString={testPropString} />
      </Touchable>
    );
  return (
    <Touchable
      activeOpacity={activeOpacity}
      accessibilityRole={onPress && 'button'}
      onPress={onPress}
      style={[styles.row, containerStyle]}
      {...AutomationUtils.testProps(testPropString)}
      accessible
    >
      {endPart(leftContainer, onLeftContainerPress, [styles.left, leftContainerStyle])}
      <View style={styles.middle}>
        {!picture?.imageSource && <ListItemTitle title={title} isNewFlag={isNewFlag} />}
        {picture?.imageSource && picture.type === 'image' && (
          <ListItemPicture
            source={picture.imageSource}
            resizeMode={picture.imageResizeMode}
            fixedAxis={picture.imageFixedAxis}
            size={pictureSize}
            style={picture.style}
          />
        )}
      </View>
      {endPart(rightContainer, onRightContainerPress, [styles.right, rightContainerStyle])}
    </Touchable>
  );
});

const pictureSize = { width: viewport.width * 0.4, height: viewport.width * 0.096 };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    marginHorizontal: 20,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  left: { marginEnd: 8 },
  right: { marginStart: 8 },
  middle: { flex: 1 },
});
