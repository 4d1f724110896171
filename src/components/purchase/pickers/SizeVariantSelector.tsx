import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import type { Variant } from '#/models/Variant';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { choiceProps } from '#/platform/views/choiceProps';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Text } from '../../atoms/Text';
import { Touchable } from '../../atoms/Touchable';
import { StockRules, type Warehouse } from '../StockRules';
import { ChoiceLine } from './ChoiceLine';
import { choiceName } from './choiceName';
import { StockText } from './StockText';
import { sizeCellWidth } from './sizeCellWidth';

const { colors } = theme;

export interface SizeGridProps extends Warehouse {
  sizeVariants: readonly Variant[];
  selectedSize?: string;
  /** The product has a size guide, which `renderSizeChart` opens. */
  isCheckSize?: boolean;
  renderSizeChart?: () => void;
  /** Of the current choice. */
  stock?: { readonly stockLevel: number };
  /** Allows the stock line: on the simplified page, and with `isShowStock` anywhere. */
  isSimplifiedPdpPage?: boolean;
}

interface Props extends SizeGridProps {
  onUpdateSize?: (size: Variant) => void;
  isShowStock?: boolean;
  /** The stepper tells the stock itself. */
  isQuantitySelectorVisible?: boolean;
  /** False hides the stock line: the product is not for sale. */
  isNonSellableHideStock?: boolean;
  headingContainerStyle?: StyleProp<ViewStyle>;
  sizeContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The sizes of one colour, under a line with the chosen one, its stock and the link to the size guide. */
export function SizeVariantSelector({ sizeVariants, isNonSellableHideStock = true, ...props }: Props) {
  // Another colour does not rearrange the grid.
  const [width] = useState(() =>
    sizeCellWidth(
      sizeVariants.map(({ size }) => size),
      theme.viewport.width,
      PlatformUtils.isIOS(),
    ),
  );
  const isPlain = ConfigHelper.isSimplifiedPDPEnabled() || props.isShowStock;
  const hasStockLine =
    isPlain && props.isSimplifiedPdpPage && !props.isQuantitySelectorVisible && isNonSellableHideStock;
  const hasGuide = props.isCheckSize && props.renderSizeChart;
  const hasSizes = sizeVariants.length > 0;
  if (!hasSizes && !hasStockLine && !hasGuide) return null;
  const level = StockRules.available(props.stock?.stockLevel ?? 0, props);

  return (
    <View style={[styles.selector, props.containerStyle]}>
      <View style={[styles.heading, props.headingContainerStyle]}>
        <View style={styles.facts}>
          {hasSizes && (
            <ChoiceLine of="Size" label={I18nService.t('discovery:size')} value={props.selectedSize} />
          )}
          {hasStockLine && <StockText level={level} isRed={StockRules.isLow(level)} />}
        </View>
        {hasGuide && (
          <Touchable accessibilityRole="link" hitSlop={12} onPress={props.renderSizeChart}>
            <Text type="small" style={styles.highlighted} {...AutomationUtils.testProps('txtCheckSize')}>
              {I18nService.t(isPlain ? 'discovery:checkProductSize' : 'discovery:checkSize')}
            </Text>
          </Touchable>
        )}
      </View>
      {hasSizes && (
        <View accessibilityRole="radiogroup" style={[styles.grid, props.sizeContainerStyle]}>
          {sizeVariants.map((variant) => (
            <Pressable
              key={variant.code}
              {...choiceProps('radio', variant.isSelected)}
              accessibilityLabel={choiceName(variant.size, variant.stock.stockLevel <= 0)}
              style={[
                styles.cell,
                { width: width * theme.viewport.boxScale },
                variant.isSelected && styles.chosenCell,
              ]}
              onPress={() => props.onUpdateSize?.(variant)}
              {...AutomationUtils.testProps(`btnSizeVariant_${variant.size}`)}
            >
              <Text
                type="small"
                textType={variant.isSelected ? 'bold' : 'normal'}
                style={[
                  styles.size,
                  variant.isSelected && styles.highlighted,
                  variant.stock.stockLevel <= 0 && styles.soldOut,
                ]}
              >
                {variant.size}
              </Text>
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  selector: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 12 },
  facts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: {
    maxWidth: '100%',
    minHeight: 44,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.silver,
    borderRadius: 2,
  },
  chosenCell: { borderWidth: 2, borderColor: colors.aquaTwo },
  size: { textAlign: 'center', color: colors.black },
  highlighted: { color: colors.aquaTwo },
  soldOut: { color: colors.gray, textDecorationLine: 'line-through' },
});
