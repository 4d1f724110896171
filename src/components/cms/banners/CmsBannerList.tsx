import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Banner } from '#/features/home/models/Banner';
import { theme } from '#/theme/theme';
import { HorizontalList } from '../../atoms/HorizontalList';
import { type BannerTileHost, CmsBannerTile } from './CmsBannerTile';

interface Props extends Omit<BannerTileHost, 'columnCount'> {
  banners: readonly Banner[];
  /** How many banners fill the screen; "1.5" lets the next one peek in. */
  responsiveColumn?: string;
  /** These banners are one row of a grid. */
  isMultipleRow?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
}

/** A group of banners in one line. */
export function CmsBannerList({
  banners,
  responsiveColumn,
  isMultipleRow = false,
  containerStyle,
  scrollEnabled = true,
  ...host
}: Props) {
  const columnCount = responsiveColumn === undefined ? undefined : Number.parseFloat(responsiveColumn) || 1;
  const tile = (banner: Banner) => (
    <View key={banner.componentId} style={isMultipleRow && styles.gridCell}>
      <CmsBannerTile {...host} banner={banner} columnCount={columnCount} />
    </View>
  );
  const style = [isMultipleRow ? styles.gridRow : styles.group, containerStyle];

  // Beside other groups the line is part of their list, which scrolls; a row that fits has nothing to scroll.
  if (!isMultipleRow || !scrollEnabled || banners.length <= (columnCount ?? 1)) {
    return <View style={[styles.row, style]}>{banners.map(tile)}</View>;
  }
  return (
    <HorizontalList
      data={banners}
      keyExtractor={({ componentId }) => componentId}
      renderItem={({ item }) => tile(item)}
      initialNumToRender={8}
      maxToRenderPerBatch={2}
      style={style}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  group: { gap: theme.layout.itemDividerPadding },
  gridRow: { marginHorizontal: -4 },
  gridCell: { margin: theme.layout.multiRowMargin },
});
