/*
 * Draws one choice of country and language as a radio button with an optional flag and the
 * country's name. The caller decides which way the cell runs and whether it is chosen; the cell
 * only reports presses.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Text } from '#/components/atoms/Text';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { lineLimit } from '#/theme/lineLimit';
import { theme } from '#/theme/theme';
import { faceOf } from './faceOf';

interface Props {
  index: number;
  source: ImageSourcePropType | undefined;
  text: string;
  /** Of the cell's test identifiers: the first of a row is "en", the second "ar", whichever way the row runs. */
  prefix: 'en' | 'ar';
  direction: 'row' | 'row-reverse';
  /**
   * Marks the cell as chosen, both in the coloured edge and for screen readers.
   */
  border?: boolean;
  onPress: () => void;
}

/**
 * Worked out once, when the module loads. A width of 400 gives a flag of about 30, and half of
 * that as radius makes it a circle.
 */
const flagSize = theme.viewport.width * 0.0753;

/** A country in one language. */
export function CountryLanguageCell({
  index,
  source,
  text,
  prefix,
  direction,
  border = false,
  onPress,
}: Props) {
  const id = `${prefix}_${index}`;
  // The first cell of a row is in the app's own language. Left to right, "en" gives en and "ar"
  // gives ar; right to left they swap, so "en" gives ar.
  const language = (prefix === 'ar') === I18nService.isRTL ? 'en' : 'ar';
  return (
    <ChoiceArea
      kind="radio"
      isChosen={border}
      onPress={onPress}
      style={[styles.cell, { flexDirection: direction }, border && styles.selected]}
      {...AutomationUtils.testProps(`twfButton_${id}`)}
    >
      {source && (
        <Image source={source} style={styles.flag} {...AutomationUtils.testProps(`irCountryFlag_${id}`)} />
      )}
      <Text
        type="small"
        numberOfLines={lineLimit(1)}
        style={[styles.text, faceOf(language)]}
        {...AutomationUtils.testProps(`tCountryText_${id}`)}
      >
        {text}
      </Text>
    </ChoiceArea>
  );
}

/**
 * The edge is always 1 wide and merely transparent until chosen, so choosing a cell does not shift
 * its content.
 */
const styles = StyleSheet.create({
  cell: {
    flex: 1,
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    padding: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: 'transparent',
  },
  selected: { borderColor: theme.colors.primaryColor },
  flag: { width: flagSize, height: flagSize, borderRadius: flagSize / 2 },
  text: { flexShrink: 1 },
});
