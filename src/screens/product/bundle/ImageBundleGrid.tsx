/*
 * Lays out the products' pictures in a grid whose cells are sized from the window's width, so they
 * follow a rotation or resize. Products beyond the last cell are not drawn but counted on a veil,
 * which can be pressed.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '#/components/atoms/Image';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { theme } from '#/theme/theme';

const cells = 8;
const margin = 4;

/** Two rows of four pictures at most; the last one counts those that have no room. */
export function ImageBundleGrid({
  data,
  onTitlePressed,
}: {
  data: readonly SearchProduct[];
  onTitlePressed: () => void;
}) {
  const { width } = useWindowDimensions();
  // A quarter of the width within the screen padding, less the margins on both sides. If the
  // padding were 16, a width of 375 would give floor(343 / 4) - 8 = 77. Rounding down keeps four
  // cells in a row.
  const side = Math.floor((width - 2 * theme.layout.screenPadding) / 4) - 2 * margin;
  return (
    <View style={styles.grid}>
      {data.slice(0, cells).map(({ id, name, imageSquare }, place) => (
        <View key={id} style={styles.cell}>
          <Image
            source={{ uri: imageSquare }}
            description={name}
            width={side}
            height={side}
            resizeMode="cover"
          />
          {place === cells - 1 && data.length > cells && (
            <Touchable accessibilityRole="button" style={styles.veil} onPress={onTitlePressed}>
              <Text type="large" textType="bold" style={styles.more}>{`+${data.length - place}`}</Text>
            </Touchable>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The negative margin cancels the outer margins of the cells, so the pictures line up with the
 * content around the grid.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -margin },
  cell: { margin, borderRadius: 3, overflow: 'hidden' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  more: { color: theme.colors.white },
});
