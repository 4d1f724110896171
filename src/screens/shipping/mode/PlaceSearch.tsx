import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { SearchOpener } from '#/components/molecules/SearchOpener';
import { TitledRule } from '#/components/molecules/TitledRule';
import { I18nService } from '#/i18n/I18nService';
import { Images } from '#/theme/Images';

export interface PlaceSearchVerbs {
  onSearch: () => void;
  onNearby: () => void;
}

/** The two ways to the map of collection places: by a search, or from where the shopper is. */
export const PlaceSearch = ({ hint, title, ...on }: PlaceSearchVerbs & { hint: string; title: string }) => (
  <View style={styles.block}>
    <SearchOpener hint={hint} onPress={on.onSearch} />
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
  pin: { width: 18, height: 18 },
});
