import { memo, type ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { NavigationNode } from '#/features/home/models/NavigationNode';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { GlyphName } from '#/theme/icons/glyphs';
import { theme } from '#/theme/theme';
import { Icon } from '../atoms/Icon';
import { Label } from '../atoms/Label';
import { Text, type TextSize } from '../atoms/Text';
import { Touchable } from '../atoms/Touchable';

const { colors, viewport } = theme;
const { testProps } = AutomationUtils;

export interface NavigationItemProps {
  title: string;
  onPress?: () => void;
  prefixTestId?: string;
  textType?: TextSize;
  iconLeftName?: GlyphName;
  iconLeftSize?: number;
  iconLeftColor?: string;
  iconRightName?: GlyphName;
  iconRightSize?: number;
  iconRightColor?: string;
  isShowImage?: boolean;
  imageSource?: ImageSourcePropType;
  isNewFlag?: boolean;
  /** Stands at the row's end, before its glyph. */
  rightElement?: ReactNode;
  /** The row can open: unless it is collapsed, `data` is drawn under it. */
  isExpand?: boolean;
  isCollapse?: boolean;
  data?: readonly NavigationNode[];
  renderItem?(item: NavigationNode, index: number): ReactNode;
  isShowDivider?: boolean;
  style?: StyleProp<ViewStyle>;
  containerButtonStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
}

const Glyph = ({ name, size, color = colors.gray }: { name?: GlyphName; size: number; color?: string }) =>
  name && <Icon name={name} size={size} color={color} {...testProps(`lbl${name}Icon`)} />;

/** A row of the account's menus. */
export const NavigationItem = memo(function NavigationItem({
  prefixTestId: id = '',
  textType = 'small',
  iconLeftSize = 30,
  iconRightSize = 15,
  ...props
}: NavigationItemProps) {
  const isOpen = !!props.isExpand && !props.isCollapse;
  return (
    <View style={props.style}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={props.title}
        aria-expanded={props.isExpand ? isOpen : undefined}
        activeOpacity={0.8}
        onPress={props.onPress}
        style={[styles.row, props.containerButtonStyle]}
        {...testProps(`to${id}NavigationItem`)}
      >
        <Glyph name={props.iconLeftName} size={iconLeftSize} color={props.iconLeftColor} />
        {props.isShowImage && (
          <Image source={props.imageSource} style={styles.picture} {...testProps(`lbl${id}Department`)} />
        )}
        <View style={[styles.texts, props.textContainerStyle]}>
          <Text
            type={textType}
            style={[styles.title, isOpen && styles.opened, props.titleTextStyle]}
            {...testProps(`lbl${id}Title`)}
          >
            {props.title}
          </Text>
          {props.isNewFlag && (
            <Label type="small" textType="bold" style={styles.new} {...testProps(`lbl${id}New`)}>
              {I18nService.t('common:new')}
            </Label>
          )}
        </View>
        {props.rightElement}
        {props.isExpand && (
          <Icon
            name={isOpen ? 'mins' : 'plus'}
            size={15}
            color={colors.gray}
            {...testProps(`lbl${id}Icon`)}
          />
        )}
        <Glyph name={props.iconRightName} size={iconRightSize} color={props.iconRightColor} />
      </Touchable>
      {props.isShowDivider && <View style={styles.divider} />}
      {isOpen && props.data?.map((item, index) => props.renderItem?.(item, index))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 54,
    paddingHorizontal: 20,
    paddingVertical: 6,
  },
  picture: { width: viewport.width * 0.11, aspectRatio: 1 },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  opened: { color: colors.gray },
  new: { color: colors.watermelon },
  divider: { height: 1, marginHorizontal: 20, backgroundColor: colors.lightGray },
});
