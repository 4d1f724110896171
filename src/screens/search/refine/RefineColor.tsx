import { Image, processColor, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { ConfigHelper } from '#/config/ConfigHelper';
import { badgeColors } from '#/config/shared/badgeColors';
import { SearchUtils } from '#/features/search/SearchUtils';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { StringUtils } from '#/utils/StringUtils';

interface Props {
  colorName: string;
  /** How many products have it. */
  colorValue: number;
  isSelected: boolean;
  onColorSelected: (colorName: string) => void;
}

const { colors, viewport } = theme;

const swatchOf = (name: string): string | undefined =>
  ConfigHelper.isEnglishLanguage()
    ? ConfigHelper.getReStructuredBadgeColorMap(name).backgroundColor || undefined
    : SearchUtils.getColorCode(name);

/** For India, whose settings have no such colours: there they would colour its badges too. */
const usualSwatches: Readonly<Record<string, { readonly bgColor: string } | undefined>> = badgeColors;

/** A white tick would be lost on it. */
function isPale(color: string): boolean {
  const value = Number(processColor(color));
  const [red, green, blue] = [16, 8, 0].map((shift) => (value >> shift) & 255);
  return 0.3 * red + 0.59 * green + 0.11 * blue > 190;
}

export function RefineColor({ colorName, colorValue, isSelected, onColorSelected }: Props) {
  const { width } = useWindowDimensions();
  const size = { width: width * 0.261, height: width * 0.117 };
  const name = colorName.toLowerCase();
  const backgroundColor = swatchOf(colorName) ?? swatchOf(name) ?? usualSwatches[name]?.bgColor;
  const isMulticolour = name === 'multicolour';
  const isLight = !isMulticolour && (name === 'white' || !backgroundColor || isPale(backgroundColor));
  const caption = (id: string, text: string) => (
    <Text
      textType={isSelected ? 'bold' : 'normal'}
      style={[styles.caption, isSelected && styles.chosenCaption]}
      {...AutomationUtils.testProps(id)}
    >
      {text}
    </Text>
  );
  return (
    <ChoiceArea
      kind="checkbox"
      isChosen={isSelected}
      style={styles.cell}
      onPress={() => onColorSelected(colorName)}
      {...AutomationUtils.testProps('btnColorButton')}
    >
      <View style={[styles.frame, isSelected && styles.chosenFrame]}>
        <View
          style={[styles.swatch, size, { backgroundColor }]}
          {...AutomationUtils.testProps('ttlColorButton')}
        >
          {isMulticolour && <Image source={Images.multiColour} style={[styles.picture, size]} />}
          {isSelected && <Icon name="check" size={19} color={isLight ? colors.black : colors.white} />}
        </View>
      </View>
      {caption('txtColorName', StringUtils.toTitleCase(colorName))}
      {caption('txtColorCount', `(${colorValue})`)}
    </ChoiceArea>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', width: '33.33%', paddingVertical: 10 },
  frame: {
    marginBottom: 4,
    padding: viewport.width * 0.0079,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.lightGray,
  },
  chosenFrame: { borderColor: colors.primaryColor },
  swatch: { alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute' },
  caption: { textAlign: 'center', color: colors.gray },
  chosenCaption: { color: colors.primaryColor },
});
