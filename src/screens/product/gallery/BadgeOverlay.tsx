/*
 * Places each badge in the corner its position names, and adds a row with the brand logo and the
 * zoom hint. A badge without a position is left out. When a badge stands in an upper corner,
 * `belowUpperBadges` shifts the row down; it is exported so that other elements can make room by
 * the same rule.
 */
import { Image as Picture, StyleSheet, View } from 'react-native';
import { ImageSvgUri } from '#/components/atoms/ImageSvgUri';
import { Text } from '#/components/atoms/Text';
import { Badge } from '#/components/product/Badge';
import { belowBadge } from '#/components/product/belowBadge';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { TransformedBadge } from '#/features/search/BadgeUtils';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { PlatformUtils } from '#/utils/PlatformUtils';

interface Props {
  /**
   * Position and title together make the React key, so two badges in one corner need different
   * titles.
   */
  badges: readonly TransformedBadge[];
  /**
   * Empty for no logo. An address containing `.svg` goes to `ImageSvgUri`, because React Native's
   * own image does not draw SVG.
   */
  brandLogo: string;
  /** Otherwise the way to similar products takes the hint's place. */
  showTapToZoom: boolean;
}

/**
 * Shared by both ways of drawing the logo. A bitmap is fitted inside without cropping: 400 by 100
 * becomes 118 by 29.5.
 */
const logoSize = { width: 118, height: 30 };

/** Moves down what else stands at the top of the pictures. */
export const belowUpperBadges = (badges: Props['badges']) =>
  badges.some(({ position }) => position.startsWith('top')) && styles.belowBadge;

/** What lies over the pictures and lets every touch through: badges, the maker's logo, Android's hint. */
export const BadgeOverlay = ({ badges, brandLogo, showTapToZoom }: Props) => (
  <View style={StyleSheet.absoluteFill} pointerEvents="none">
    {badges.map(
      ({ position, title, color, textColor }) =>
        !!position && (
          <Badge
            key={position + title}
            title={title.toUpperCase()}
            badgeColor={color}
            textColor={textColor}
            textType="bold"
            badgeStyle={corners[position]}
          />
        ),
    )}
    <View
      style={[
        styles.row,
        showTapToZoom && !ConfigHelper.isConceptDastrel() && styles.atEnd,
        belowUpperBadges(badges),
      ]}
    >
      {!!brandLogo && ConfigHelper.displayBrandNameAndLogo() && (
        <View {...AutomationUtils.testProps('imgLogo')}>
          {brandLogo.includes('.svg') ? (
            <ImageSvgUri uri={brandLogo} {...logoSize} />
          ) : (
            <Picture source={{ uri: brandLogo }} resizeMode="contain" style={logoSize} />
          )}
        </View>
      )}
      {showTapToZoom && PlatformUtils.isAndroid() && (
        <View style={styles.hint}>
          <Text type="small">{I18nService.t('discovery:tapToZoom')}</Text>
          <Picture source={Images.zoomIcon} style={styles.zoomIcon} />
        </View>
      )}
    </View>
  </View>
);

/**
 * The keys must match the positions that badges carry, and `belowUpperBadges` relies on the upper
 * two beginning with `top`. `start` and `end` follow the layout direction, so `topLeft` stands on
 * the right in a right-to-left language.
 */
const corners = StyleSheet.create({
  topLeft: { top: 0, start: 0 },
  topRight: { top: 0, end: 0 },
  bottomLeft: { bottom: 0, start: 0 },
  bottomRight: { bottom: 0, end: 0 },
});

/**
 * The automatic margin of `hint` takes up the free room and pushes the hint to the row's end, with
 * or without a logo. `atEnd` moves the whole row instead.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  atEnd: { alignSelf: 'flex-end' },
  belowBadge,
  hint: { flexDirection: 'row', alignItems: 'center', gap: 6, marginStart: 'auto' },
  zoomIcon: { width: 16, height: 16 },
});
