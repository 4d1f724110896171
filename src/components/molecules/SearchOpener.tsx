import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Touchable } from '../atoms/Touchable';
import { SearchBar } from './SearchBar';

interface Props {
  hint: string;
  /** The words of the last search. */
  text?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** Looks like the search field, but only leads to the screen that has one. */
export const SearchOpener = ({ hint, text, style, onPress }: Props) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={text || hint}
    activeOpacity={0.8}
    style={style}
    onPress={onPress}
    {...AutomationUtils.testProps('toOpenSearch')}
  >
    <View pointerEvents="none" aria-hidden>
      <SearchBar
        editable={false}
        searchHint={hint}
        placeholderTextColor={theme.colors.mediumGray}
        searchString={text}
        showIconRight={false}
        containerStyle={styles.bar}
        searchBarStyle={styles.field}
      />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  bar: { paddingVertical: 0, borderBottomWidth: 0, backgroundColor: 'transparent' },
  field: { minHeight: 48, marginHorizontal: 0, backgroundColor: theme.colors.white },
});
