/*
 * Draws one card of the set and turns presses into calls on `controls`; it keeps no state of its
 * own. What it shows comes from `piece`, which is replaced after a change, so a new colour, size
 * or quantity appears only once the rules have accepted it. The pickers stand above a foot that
 * has three forms: sold out, chosen with a stepper, or not chosen with an add button.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { buttonCase } from '#/components/atoms/buttonCase';
import { Dropdown } from '#/components/atoms/dropdown/Dropdown';
import { Text } from '#/components/atoms/Text';
import { OutOfStockView } from '#/components/purchase/OutOfStockView';
import { QuantityStep } from '#/components/purchase/pickers/QuantityStep';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import { PieceRow } from '../parts/PieceRow';
import type { Piece } from './SetRules';
import type { PieceControls } from './useSet';

const { colors } = theme;
const { t } = I18nService;

const framed = {
  androidContainerStyle: theme.form.dropdownContainer,
  iosDropdownStyle: theme.form.dropdownContainer,
};

interface Props {
  piece: Piece;
  /**
   * Already bound to this card's piece, so the calls name only a code or a step.
   */
  controls: PieceControls;
  onImagePress: () => void;
}

/** One product of the set, with its colour, size and quantity. */
export function ModularLookItem({ piece, controls, onImagePress }: Props) {
  const { product, imageUrl, sizes, quantity } = piece;
  // The product's own colour comes first, under the id with which `colourCode` starts, so the
  // picker has a matching option from the outset. A sibling with that same code is dropped, or the
  // colour would be listed twice.
  const colours = [
    { value: product.id, label: product.color.toUpperCase() },
    ...product.siblings.filter(({ code }) => code !== product.id).map((sibling) => sibling.toDropdownOption),
  ];
  // Sold out is tested before the quantity, because a piece can keep a quantity above 0 while it
  // is out of stock. The pickers stay in that case, so another colour or size can still be tried.
  // The stepper's limits match those in `SetRules`: with `maxQty` 3 it moves between 1 and 3, and
  // only the remove button takes the piece to 0.
  return (
    <PieceRow
      name={product.name}
      price={piece.price}
      wasPrice={piece.wasPrice}
      imageUrl={imageUrl}
      testId="setPiece"
      onOpen={onImagePress}
    >
      {product.siblings.length > 0 && (
        <Dropdown
          {...framed}
          label={t('common:colour')}
          data={colours}
          value={piece.colourCode}
          image={imageUrl}
          imageWithText
          onDonePress={controls.chooseColour}
        />
      )}
      {sizes.length > 0 && (
        <Dropdown
          {...framed}
          label={t('common:size')}
          data={sizes}
          value={piece.sizeCode}
          placeholder={piece.sizeCode ? undefined : t('common:chooseSize')}
          onDonePress={controls.chooseSize}
        />
      )}
      {piece.isOutOfStock ? (
        <OutOfStockView text={t('discovery:outOfStock')} />
      ) : quantity > 0 ? (
        <View style={styles.controls}>
          <View style={styles.stepper}>
            <QuantityStep name="Reduce" disabled={quantity <= 1} onPress={() => controls.step(-1)} />
            <Text type="regular" accessibilityLiveRegion="polite">
              {quantity}
            </Text>
            <QuantityStep
              name="Increase"
              disabled={quantity >= piece.maxQty}
              onPress={() => controls.step(1)}
            />
          </View>
          <Button
            type="link"
            size="small"
            title={buttonCase(t('common:remove'))}
            titleStyle={styles.link}
            containerStyle={styles.remove}
            onPress={controls.remove}
          />
        </View>
      ) : (
        <Button
          type="ghost"
          size="small"
          textType="bold"
          title={buttonCase(t('common:add'))}
          containerStyle={styles.add}
          onPress={controls.add}
        />
      )}
    </PieceRow>
  );
}

const styles = StyleSheet.create({
  controls: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.silver,
    borderRadius: 2,
  },
  link: { color: colors.blue },
  remove: { paddingHorizontal: 0 },
  add: { minHeight: 48 },
});
