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

/** A tile's picture with its badges. */
export const LabelledImage = memo(function LabelledImage({
  height,
  width,
  source,
  testId = '',
  badges = [],
  bottomLeftBadgeStyle = styles.bottomLeft,
  bottomRightBadgeStyle = styles.bottomRight,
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
      {badges.map(({ position, title, color, textColor }, place) =>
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
  );
});

const styles = StyleSheet.create({
  badge: { maxWidth: '100%' },
  topLeft: { top: 0, start: 0 },
  topRight: { top: 0, end: 0 },
  bottomLeft: { bottom: 0, start: 0 },
  bottomRight: { bottom: 0, end: 0 },
});
