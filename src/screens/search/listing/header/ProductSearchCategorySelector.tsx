import { Pressable, StyleSheet, View } from 'react-native';
import { HorizontalList } from '#/components/atoms/HorizontalList';
import { ScaledImage } from '#/components/atoms/ScaledImage';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { FacetSelection } from '#/features/search/FacetSelection';
import type { Filter } from '#/features/search/Filter';
import { rowPress } from '#/platform/look/rowPress';
import { theme } from '#/theme/theme';
import { useTheme } from '#/theme/useTheme';

interface Props {
  filter: Filter;
  onCategorySelect: (category: FacetSelection) => void;
}

/** The categories one level down, as pictures or as chips. */
export function ProductSearchCategorySelector({ filter, onCategorySelect }: Props) {
  const { componentStyle } = useTheme().style.getAllStyle;
  const [width, height] = [componentStyle('subNavImageWidth'), componentStyle('subNavImageHeight')];
  const hasPictures = ConfigHelper.isVisualNavigationEnabled();
  return (
    <HorizontalList
      data={filter.options}
      // A long title that is drawn later would make the row higher.
      initialNumToRender={filter.options.length}
      contentContainerStyle={[styles.list, hasPictures && styles.roomy]}
      renderItem={({ item: { key, title, url } }) => {
        const press = () => onCategorySelect({ key: filter.key, value: key });
        return hasPictures ? (
          <Pressable
            role="button"
            aria-label={title}
            style={{ width }}
            pressRetentionOffset={rowPress}
            onPress={press}
          >
            <View style={!!url && styles.rounded}>
              <ScaledImage
                key={url}
                isVisualNavigationEnabled
                uri={url}
                width={width}
                basicWidth={width}
                basicHeight={height}
                // A picture of another shape would move the products when it arrives.
                style={{ minHeight: height, maxHeight: height }}
              />
            </View>
            <Text
              type="smaller"
              maxFontSizeMultiplier={theme.viewport.barLetterScale}
              style={[styles.title, styles.caption]}
            >
              {title}
            </Text>
          </Pressable>
        ) : (
          <Touchable role="button" style={styles.chip} onPress={press}>
            <Text style={styles.title}>{title}</Text>
          </Touchable>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, padding: 12 },
  roomy: { paddingHorizontal: 16, paddingBottom: 8 },
  rounded: { borderRadius: 6, overflow: 'hidden' },
  title: { textAlign: 'center' },
  caption: { marginTop: 4 },
  chip: {
    justifyContent: 'center',
    minHeight: 42,
    paddingHorizontal: 16,
    borderRadius: 2,
    backgroundColor: theme.colors.whiteSmoke,
  },
});
