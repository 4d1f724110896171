import { StyleSheet, View } from 'react-native';
import { Dropdown } from '#/components/atoms/dropdown/Dropdown';
import type { DropdownValue } from '#/components/atoms/dropdown/DropdownProps';
import { Icon } from '#/components/atoms/Icon';
import { Image } from '#/components/atoms/Image';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { NotReturnableNote } from '#/components/checkout/NotReturnableNote';
import { TextLink } from '#/components/checkout/TextLink';
import { useStableCallback } from '#/components/hooks/useStableCallback';
import { PriceTagWithBasePrice } from '#/components/product/PriceTagWithBasePrice';
import { ProductUtils } from '#/features/product/ProductUtils';
import { isolated } from '#/i18n/isolated';
import { useTranslation } from '#/i18n/useTranslation';
import { isSecondTap } from '#/platform/device/isSecondTap';
import { tapOnly } from '#/platform/look/tapOnly';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { EntriesUtils } from './EntriesUtils';
import type { Line } from './sectionsOf';
import type { LineActions } from './useEntries';

const { colors } = theme;
const { testProps } = AutomationUtils;

interface Props {
  line: Line;
  actions: LineActions;
}

/** One product of the basket. */
export function ProductRow({ line, actions }: Props) {
  const { t } = useTranslation('checkOut');
  const faint = line.isOutOfStock && styles.faint;
  const lowStock = line.isOutOfStock ? '' : ProductUtils.getStockCheckLabel(line.stockLevel);
  return (
    <View style={styles.row}>
      <View style={[styles.product, faint]}>
        <Touchable
          role="link"
          accessibilityLabel={line.name}
          disabled={line.isOutOfStock}
          onPress={tapOnly(() => actions.openProduct(line))}
          {...testProps('toProductDetail')}
        >
          <Image
            source={{ uri: line.picture }}
            width={75}
            height={75}
            resizeMode="contain"
            testID="imgImage"
          />
        </Touchable>
        <View style={styles.words}>
          <Text numberOfLines={2} {...testProps('txtProductName')}>
            {line.name}
          </Text>
          {!!line.color && (
            <Text type="smaller" isMuted {...testProps('txtColor')}>
              {t('color') + line.color}
            </Text>
          )}
          {!!line.size && (
            <Text type="smaller" isMuted {...testProps('txtSize')}>
              {t('size') + isolated(line.size)}
            </Text>
          )}
          {lowStock !== '' && (
            <Text
              type="smaller"
              textType="bold"
              style={{ color: ProductUtils.getStockCheckColor(line.stockLevel) }}
              {...testProps('txtStock')}
            >
              {lowStock}
            </Text>
          )}
        </View>
      </View>
      <View style={styles.ends}>
        {line.isOutOfStock ? (
          <Text textType="bold" style={styles.soldOut} {...testProps('txtColor')}>
            {t('discovery:outOfStock')}
          </Text>
        ) : (
          <Quantity line={line} actions={actions} />
        )}
        <PriceTagWithBasePrice
          price={line.price}
          wasPrice={line.basePrice}
          flexDirection="column-reverse"
          containerStyle={[styles.price, faint]}
        />
      </View>
      {line.isUpdateable && (
        <View style={[styles.ends, styles.links]}>
          <TextLink
            title={t('common:remove')}
            onPress={() => actions.remove(line)}
            ignoresSecondTap
            testIdButton="btnRemoveButton"
            testIdTitle="ttlRemoveButton"
          />
          <Touchable
            role="button"
            style={styles.save}
            onPress={(event) => isSecondTap(event) || actions.saveForLater(line)}
            {...testProps('toFavourite')}
          >
            <Icon name="favourite-outline" size={16} color={colors.primaryColor} />
            <Text maxFontSizeMultiplier={theme.viewport.barLetterScale} style={styles.link}>
              {t('common:saveForLater')}
            </Text>
          </Touchable>
        </View>
      )}
      <NotReturnableNote isNonReturnable={line.isNonReturnable} />
    </View>
  );
}

function Quantity({ line, actions }: Props) {
  const { t } = useTranslation();
  const quantity = String(line.quantity);
  const options = EntriesUtils.getPickerItem(line.totalStock, line.threshold, line.quantity);
  // A basket may hold more than can be picked.
  if (line.quantity > options.length) options.push({ label: quantity, value: quantity });
  const isShown = useStableCallback((picked: DropdownValue) => picked === quantity);
  return (
    <View
      style={[styles.quantity, !line.isUpdateable && styles.faint]}
      {...testProps('dpnQuantity')}
      accessible={false}
    >
      <Dropdown
        label={t('common:quantity')}
        data={options}
        value={quantity}
        disable={!line.isUpdateable}
        androidDropdownStyle={styles.picker}
        onDonePress={(picked) => actions.setQuantity(line, Number(picked)).then(() => isShown(picked))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { padding: 12, gap: 12 },
  product: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  words: { flex: 1 },
  faint: { opacity: 0.3 },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  quantity: { width: 92 },
  picker: { height: 42 },
  soldOut: { color: colors.tomato },
  price: { alignItems: 'flex-end' },
  links: { marginVertical: -8 },
  save: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  link: { color: colors.primaryColor },
});
