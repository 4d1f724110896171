import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { chevron } from '#/components/atoms/chevron';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import { SectionHeading } from '../parts/SectionHeading';
import type { Suggestion } from './suggestionsOf';

const { colors, layout } = theme;

interface Props {
  suggestions: readonly Suggestion[];
  /** Adds room between this section and the one above. */
  isSetOff: boolean;
  onDynamicSuggestionPressed: (suggestion: Suggestion) => void;
}

export const DynamicSuggestions = ({ suggestions, isSetOff, onDynamicSuggestionPressed }: Props) => (
  <View style={[styles.block, isSetOff && styles.setOff]}>
    <SectionHeading>{I18nService.t('discovery:dynamic_suggestions_title')}</SectionHeading>
    <View style={styles.chips}>
      {suggestions.map((suggestion) => (
        <DynamicSuggestionButton
          key={suggestion.eventName}
          title={suggestion.title}
          onPress={() => onDynamicSuggestionPressed(suggestion)}
        />
      ))}
    </View>
  </View>
);

const DynamicSuggestionButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Button
    type="link"
    size="small"
    textType="medium"
    title={title}
    titleStyle={styles.title}
    icon={chevron.onward()}
    iconRight
    iconSize={14}
    iconColor={colors.lightGrayTwo}
    touchableStyle={styles.place}
    containerStyle={styles.chip}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  block: { paddingHorizontal: layout.screenPadding, paddingBottom: 20, backgroundColor: colors.aliceBlue },
  setOff: { marginTop: 16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  place: { maxWidth: '100%' },
  chip: {
    gap: 6,
    paddingHorizontal: 12,
    backgroundColor: colors.white,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.15)',
  },
  title: { color: colors.mediumGray },
});
