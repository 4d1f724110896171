import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TransformedBadge } from '#/features/search/BadgeUtils';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Image } from '../atoms/Image';
import { Badge } from './Badge';

interface Props {
  height: number;
  width: number;
  /** The picture's address; without one the brand's sign stands in its place. */
  source?: string;
  testId?: string;
  badges?: readonly TransformedBadge[];
  bottomLeftBadgeStyle?: StyleProp<ViewStyle>;
  bottomRightBadgeStyle?: StyleProp<ViewStyle>;
}

/** A line at the foot begins with the badge that stands where texts start. */
const byLine = (a: TransformedBadge, b: TransformedBadge) =>
  Number(a.position === 'bottomRight') - Number(b.position === 'bottomRight');

/** A tile's picture with its badges. */
export const LabelledImage = memo(function LabelledImage({
  height,
  width,
  source,
  testId = '',
  badges = [],
  bottomLeftBadgeStyle = bottomLeft,
  bottomRightBadgeStyle = bottomRight,
}: Props) {
  const corners = {
    topLeft: styles.topLeft,
    topRight: styles.topRight,
    bottomLeft: bottomLeftBadgeStyle,
    bottomRight: bottomRightBadgeStyle,
  };
  return (
    <View
      style={{ height, width }}
      {...AutomationUtils.testProps(`viwProductImage${testId}`)}
      accessible={false}
    >
      <View {...AutomationUtils.testProps('imgLogo')} accessible={false}>
        <Image
          source={{ uri: source }}
          height={height}
          width={width}
          resizeMode="cover"
          prefix={`ProductImage${testId}`}
        />
      </View>
      <View style={[StyleSheet.absoluteFill, styles.badges]}>
        {[...badges].sort(byLine).map(({ position, title, color, textColor }, place) =>
          position ? (
            <Badge
              // biome-ignore lint/suspicious/noArrayIndexKey: a list uses a tile's views again for other products
              key={place}
              title={title.toUpperCase()}
              textType="bold"
              badgeColor={color}
              textColor={textColor}
              badgeStyle={[styles.badge, corners[position]]}
            />
          ) : null,
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  // Two at the foot that do not fit side by side stand on two lines.
  badges: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-end', columnGap: 4 },
  badge: { maxWidth: '100%' },
  topLeft: { top: 0, start: 0 },
  topRight: { top: 0, end: 0 },
});

// Plain, as the brands' badge styles are: in a browser no style sheet overrules their margin.
const bottomLeft: ViewStyle = { position: 'relative', marginTop: 4, flexShrink: 1 };
const bottomRight: ViewStyle = { ...bottomLeft, marginStart: 'auto' };
