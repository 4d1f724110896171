import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { Touchable } from '#/components/atoms/Touchable';
import { SearchBar } from '#/components/molecules/SearchBar';
import { TitledRule } from '#/components/molecules/TitledRule';
import { I18nService } from '#/i18n/I18nService';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';

export interface PlaceSearchVerbs {
  onSearch: () => void;
  onNearby: () => void;
}

/** The two ways to the map of collection places: by a search, or from where the shopper is. */
export const PlaceSearch = ({ hint, title, ...on }: PlaceSearchVerbs & { hint: string; title: string }) => (
  <View style={styles.block}>
    <Touchable accessibilityRole="button" accessibilityLabel={hint} onPress={on.onSearch}>
      <View style={styles.inert} aria-hidden>
        <SearchBar
          editable={false}
          searchHint={hint}
          placeholderTextColor={theme.colors.mediumGray}
          showIconRight={false}
          containerStyle={styles.bar}
          searchBarStyle={styles.field}
        />
      </View>
    </Touchable>
    <TitledRule title={I18nService.t('fodel:orText')} />
    <Button
      type="ghost"
      title={title}
      image={Images.location}
      imageStyle={styles.pin}
      buttonImageTextLeftAlligned
      onPress={on.onNearby}
    />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 16 },
  inert: { pointerEvents: 'none' },
  bar: { paddingVertical: 0, borderBottomWidth: 0 },
  field: { minHeight: 48, marginHorizontal: 0 },
  pin: { width: 18, height: 18 },
});
