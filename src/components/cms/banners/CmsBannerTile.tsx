import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { Banner } from '#/features/home/models/Banner';
import { rowPress } from '#/platform/look/rowPress';
import { tapOnly } from '#/platform/look/tapOnly';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { ContentLayout } from '#/theme/layouts/LayoutTable';
import { theme } from '#/theme/theme';
import { ViewConstants } from '#/theme/ViewConstants';
import { Image } from '../../atoms/Image';
import { ScaledImage } from '../../atoms/ScaledImage';
import { Text } from '../../atoms/Text';
import { VideoBlock } from '../video/VideoBlock';
import type { BannerHost } from './CmsBannerBlock';
import { useBannerReport } from './useBannerReport';

const { viewport, layout, colors } = theme;

export interface BannerTileHost extends Omit<BannerHost, 'onVisibleViewChange'> {
  /** How many tiles fill the screen; without it a tile has the size that its proportions give it. */
  columnCount?: number;
  componentTheme?: ContentLayout;
  /** Of the tile's group among the groups. */
  parentIndex?: number;
  isThemeSupport?: boolean;
}

interface Props extends BannerTileHost {
  banner: Banner;
}

const columnWidth = (count: number, screenWidth: number): number =>
  (screenWidth - 2 * layout.screenPadding - (count - 1) * layout.itemDividerPadding) / count;

function basicSize(ratio: string) {
  const [width, height] = ratio.split(':').map(Number);
  const { carouselImageSize } = ViewConstants;
  return width && height
    ? { width: carouselImageSize * width, height: carouselImageSize * height }
    : { width: carouselImageSize, height: carouselImageSize };
}

/** A banner with its title below, one of several in a line. */
export function CmsBannerTile({ banner, parentIndex = 0, verticalSlotIndex, onPress, ...props }: Props) {
  const { medias, bannerTitle, urlLink } = banner;
  const { columnCount, componentTheme, categoryName, actionName } = props;
  const report = useBannerReport();
  const basic = basicSize(componentTheme?.aspectRatio ?? banner.aspectRatio);
  const screen = useWindowDimensions();
  const width = columnCount === undefined ? basic.width : columnWidth(columnCount, screen.width);

  const press = () => {
    if (!urlLink) return onPress?.();
    report(banner, {
      slot: verticalSlotIndex || parentIndex,
      index: parentIndex,
      position: `Slot${parentIndex}`,
      categoryName,
      actionName,
    });
    onPress?.(urlLink);
  };
  const hasLink = banner.urlLinkList.length > 0;
  const url = medias[0]?.url ?? '';
  // Under a narrow tile, larger letters would break a word in two.
  const isNarrow = viewport.isTight && width < 90;
  const title = (id: string) =>
    !!bannerTitle && (
      <Text
        maxFontSizeMultiplier={isNarrow ? 1 : 1.3}
        style={[styles.title, { width }, isNarrow && styles.narrowTitle]}
        {...AutomationUtils.testPropsCarousal(id)}
      >
        {bannerTitle}
      </Text>
    );

  if (columnCount !== undefined && ConfigHelper.isVideoBannerEnabled() && banner.bannerType === 'VIDEO') {
    return (
      <View>
        <VideoBlock
          banner={banner}
          side={columnCount === 1 ? width : columnCount * basic.height}
          onPress={hasLink ? press : undefined}
          onButtonPress={(link) => onPress?.(link)}
          testProps={AutomationUtils.testPropsCarousal(`VideoBlock${parentIndex}`)}
        />
        {title(`iScaledVideoText ${bannerTitle}${parentIndex}`)}
      </View>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={bannerTitle || banner.linkUrlText || undefined}
      disabled={!hasLink}
      pressRetentionOffset={rowPress}
      onPress={tapOnly(press)}
    >
      {columnCount === undefined ? (
        <>
          <View {...AutomationUtils.testPropsCarousal(`iImage ${bannerTitle}`)} accessible={false}>
            <Image source={{ uri: url }} {...basic} />
          </View>
          {title(`iImageText ${bannerTitle}`)}
        </>
      ) : (
        <>
          <ScaledImage
            key={url}
            uri={url}
            width={width}
            basicWidth={width}
            basicHeight={(width * basic.height) / basic.width}
            isThemeSupport={props.isThemeSupport}
            actionName={actionName}
            verticalSlotIndex={verticalSlotIndex}
            parentIndex={String(parentIndex)}
          />
          {title(`iScaledImageText ${bannerTitle}${parentIndex}`)}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // An iPhone draws Arabic letters above their line, but only inside the text's box: no margin.
  title: { paddingTop: 4, fontSize: 14, color: colors.black, textAlign: 'center' },
  narrowTitle: { fontSize: 12, lineHeight: 18 },
});
