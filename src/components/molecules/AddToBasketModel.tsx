/*
 * Lists the sizes of a product's first colour in a bottom sheet and hands the chosen entry to the
 * caller. Two pieces of state, the tapped size and whether the add button was pressed without one,
 * decide the message, the highlighted size and whether the button works. Everything else is worked
 * out from them and `data` on each render. Visibility belongs to the caller: the sheet only asks
 * to be closed, and adding to the basket does not close it.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { showDialog } from '#/platform/views/dialog';
import { Modal } from '#/platform/views/Modal';
import { theme } from '#/theme/theme';
import { Button } from '../atoms/Button';
import { CloseArea } from '../atoms/CloseArea';
import { Text } from '../atoms/Text';

const { colors } = theme;
const { testProps } = AutomationUtils;

interface SizeEntry {
  readonly size: string;
  readonly stock: { readonly stockLevelStatus: string };
}

interface Props {
  sizeModal: boolean;
  /** A product: the sizes of its first colour are listed. */
  data?: { readonly variants: readonly { readonly variants: readonly SizeEntry[] }[] };
  /**
   * Receives the entry as it stands in `data`. Without this callback a press with a size chosen
   * has no effect.
   */
  onBasketPress?: (entry: SizeEntry) => void;
  /** Called on a tap beside the controls. */
  onDisplaySizeModal: () => void;
}

/**
 * Only this exact status counts as sold out; with another one the size can still be added.
 */
const isSoldOut = ({ stock }: SizeEntry) => stock.stockLevelStatus === 'outOfStock';

/** A plain sheet of sizes. Only the catalogue shows it: the shop's own lies in `purchase/sheet`. */
export function AddToBasketModel({ sizeModal, data, onBasketPress, onDisplaySizeModal }: Props) {
  const { t } = useTranslation('discovery');
  // Holds the size's text rather than its entry, so the choice survives new `data` that still
  // lists that size.
  const [selectedItem, setSelectedItem] = useState<string>();
  // Set by a press without a choice and not reset afterwards. A valid choice hides the message
  // instead of clearing this flag.
  const [wasMissed, setMissed] = useState(false);
  // No product, or a product without colours, gives an empty list. The sheet then still opens, and
  // a press on the button brings up the message about the missing size.
  const sizeData = data?.variants[0]?.variants ?? [];
  // Undefined before the first tap, and again if new `data` lacks the size. Of entries with the
  // same size the first is taken, so sizes are expected to be unique within a colour.
  const chosen = sizeData.find(({ size }) => size === selectedItem);
  // Without a choice the button stays enabled, since the press itself is what brings up the
  // reminder.
  const disabled = !!chosen && isSoldOut(chosen);
  const missed = wasMissed ? 'Oops! you missed to select the size' : '';
  // Sold out goes before missed. After a press without a choice, tapping S with "outOfStock" gives
  // "S size is out of stock."; tapping M with "inStock" makes `disabled` false, and the error
  // element is not rendered at all.
  const sizeError = disabled ? `${chosen.size} size is out of stock.` : missed;

  // The bar with the add button stands outside the dimmed `Pressable`, so pressing it does not
  // also ask for the sheet to close. The error element is rendered, even with an empty text, until
  // a size in stock is chosen; its minimum height keeps the rows below from jumping when a message
  // appears.
  return (
    <Modal
      aria-label={t('PleaseSelectSize')}
      transparent
      animationType="slide"
      visible={sizeModal}
      onRequestClose={onDisplaySizeModal}
    >
      <Pressable
        style={styles.dimmed}
        onPress={onDisplaySizeModal}
        {...testProps('toSizeSelectModal')}
        accessible={false}
        focusable={false}
      >
        <CloseArea onPress={onDisplaySizeModal} />
        <View style={styles.panel} {...testProps('viwSizeContainer')} accessible={false}>
          <Text type="regular" textType="bold" style={styles.title} {...testProps('txtSizeSelectText')}>
            {t('PleaseSelectSize')}
          </Text>
          {(!chosen || disabled) && (
            <Text style={styles.error} {...testProps('txtErrorText')}>
              {sizeError}
            </Text>
          )}
          <View style={styles.row}>
            <Text {...testProps('txtSizeText')}>{t('size')}</Text>
            <Text
              style={styles.black}
              onPress={() => showDialog('Size guide clicked')}
              {...testProps('txtSizeGuideText')}
            >
              {t('sizeGuide')}
            </Text>
          </View>
          <FlatList
            horizontal
            data={sizeData}
            extraData={selectedItem}
            keyExtractor={(_, index) => `item-${index}`}
            contentContainerStyle={styles.sizes}
            renderItem={({ item }) => (
              <Button
                size="small"
                title={item.size}
                textType={item === chosen ? 'bold' : 'normal'}
                containerStyle={[styles.size, item === chosen && styles.chosen]}
                titleStyle={[styles.sizeTitle, isSoldOut(item) && styles.soldOut]}
                onPress={() => setSelectedItem(item.size)}
                testIdButton="btnSizeButton"
                testIdTitle="txtSizeButton"
              />
            )}
            {...testProps('flSizeList')}
            accessible={false}
          />
        </View>
      </Pressable>
      <View style={styles.bar}>
        <Button
          type="filled"
          size="regular"
          title={t('AddToBasket')}
          disabled={disabled}
          containerStyle={!disabled && styles.add}
          onPress={() => (chosen ? onBasketPress?.(chosen) : setMissed(true))}
          testIdButton="btnAddToBasketButton"
          testIdTitle="txtAddToBasketButton"
        />
      </View>
    </Modal>
  );
}

/**
 * The panel has no bottom padding because the white bar below continues it with a padding of its
 * own. `chosen` comes after `size` in the button's style list, so its thicker black border
 * replaces the grey one.
 */
const styles = StyleSheet.create({
  dimmed: {
    flex: 1,
    outlineStyle: 'solid',
    outlineWidth: 0,
    justifyContent: 'flex-end',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  panel: {
    gap: 8,
    padding: 20,
    paddingBottom: 0,
    borderTopStartRadius: 10,
    borderTopEndRadius: 10,
    backgroundColor: colors.white,
  },
  title: { fontSize: 20, lineHeight: 30 },
  error: { minHeight: 20, fontSize: 14, color: colors.tomato },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  black: { color: colors.black },
  sizes: { gap: 8 },
  size: {
    width: 48,
    height: 48,
    justifyContent: 'center',
    paddingHorizontal: 0,
    borderWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  chosen: { borderWidth: 2, borderColor: colors.black },
  sizeTitle: { paddingHorizontal: 0, color: colors.black },
  soldOut: { fontSize: 14, color: colors.lightGrayTwo, textDecorationLine: 'line-through' },
  bar: { padding: 20, backgroundColor: colors.white },
  add: { backgroundColor: colors.black },
});
