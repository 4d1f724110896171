import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import type { Variant } from '#/models/Variant';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { choiceProps } from '#/platform/views/choiceProps';
import { theme } from '#/theme/theme';
import { ViewConstants } from '#/theme/ViewConstants';
import { Image } from '../../atoms/Image';
import { ChoiceLine } from './ChoiceLine';
import { choiceName } from './choiceName';

const { colorVariantImageSize: side, colorUnselectedBorder } = ViewConstants;
const frameSide = side + 8;
const gap = 8;
const perRow = 5;

interface Props {
  colorVariants: readonly Variant[];
  selectedColor?: string;
  onVariantPress?: (colour: Variant) => void;
  /** A colour that is sold out cannot be chosen. */
  disableClickWhenOOS?: boolean;
  colorHeadingContainerStyles?: StyleProp<ViewStyle>;
}

/** A product's colours as swatches, under a line with the chosen one. */
export const ColorVariants = ({ colorVariants, selectedColor, onVariantPress, ...props }: Props) => (
  <View style={styles.picker}>
    <View style={props.colorHeadingContainerStyles}>
      <ChoiceLine of="Color" label={I18nService.t('checkOut:color')} value={selectedColor} />
    </View>
    <View accessibilityRole="radiogroup" style={styles.grid}>
      {colorVariants.map((colour) => {
        const { isSelected } = colour;
        const isSoldOut = colour.stock.stockLevel <= 0;
        const pictureSide = isSelected ? side - 1 : side;
        return (
          <Pressable
            key={colour.code}
            {...choiceProps('radio', isSelected)}
            accessibilityLabel={choiceName(colour.color, isSoldOut)}
            disabled={isSoldOut && props.disableClickWhenOOS}
            style={[styles.frame, isSelected && styles.chosen]}
            onPress={isSelected ? undefined : () => onVariantPress?.(colour)}
          >
            <View style={isSoldOut && styles.soldOut} {...AutomationUtils.testProps('imgSelectedColor')}>
              <Image
                source={{ uri: colour.colorImageUrl }}
                width={pictureSide}
                height={pictureSide}
                resizeMode="cover"
              />
            </View>
          </Pressable>
        );
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  picker: { gap },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap, maxWidth: perRow * (frameSide + gap) },
  frame: {
    width: frameSide,
    height: frameSide,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: colorUnselectedBorder,
    borderColor: theme.colors.silver,
    borderRadius: 2,
  },
  chosen: { borderWidth: 2, borderColor: theme.colors.aquaTwo },
  soldOut: { opacity: 0.25 },
});
