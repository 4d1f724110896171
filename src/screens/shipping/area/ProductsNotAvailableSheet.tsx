import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AccountButton } from '#/components/account/AccountButton';
import { Divider } from '#/components/atoms/Divider';
import { Icon } from '#/components/atoms/Icon';
import { Image } from '#/components/atoms/Image';
import { Text } from '#/components/atoms/Text';
import { GestureHandler } from '#/components/organisms/GestureHandler';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { PriceTagWithBasePrice } from '#/components/product/PriceTagWithBasePrice';
import type { Entries } from '#/features/cart/models/Entries';
import { isolated } from '#/i18n/isolated';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Heading } from '../layouts/Heading';

const { colors, layout, viewport } = theme;
const isAndroid = PlatformUtils.isAndroid();
const snapPoints = [isAndroid ? 60 : 50, viewport.height * (isAndroid || viewport.isLow ? 0.35 : 0.5)];

interface Props {
  data: readonly Entries[];
  loading: boolean;
  onCloseModal: () => void;
  onChangeAreaPress: () => void;
  onDeleteProduct: (entryNumbers: string[]) => void;
}

/** What cannot be delivered to the area. Half open, it may have to be drawn up for the last of them. */
export function ProductsNotAvailableSheet({ data, loading, ...on }: Props) {
  const { t } = useTranslation('checkOut');
  const heading = (
    <Heading
      isLarge
      title={t('theseProductsNotAvailableInYourArea')}
      note={t('pleaseChangeAreaOrRemoveItemsToContinue')}
    />
  );
  const products = (
    <>
      {data.length > 1 && <Text textType="bold">{t('products', { products: data.length })}</Text>}
      {data.map((entry) => (
        <EntryRow key={`${entry.productCode}-${entry.entryNumber}`} entry={entry} />
      ))}
    </>
  );
  return (
    <View style={styles.layer} accessibilityViewIsModal>
      <GestureHandler
        snapPoints={snapPoints}
        shouldHideSlider
        renderHalfContent={
          <View style={styles.content}>
            {heading}
            {products}
          </View>
        }
        renderContent={
          <View style={[styles.content, styles.aboveFooter]}>
            <Icon
              name="clear"
              size={25}
              accessibilityLabel={t('common:close')}
              style={styles.close}
              onPress={on.onCloseModal}
            />
            {heading}
            <Divider />
            {products}
          </View>
        }
      />
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <AccountButton
          title={t('removeItems')}
          onPress={() => on.onDeleteProduct(data.map(({ entryNumber }) => String(entryNumber)))}
        />
        <AccountButton type="ghost" title={t('changeArea')} onPress={on.onChangeAreaPress} />
      </SafeAreaView>
      <SpinnerOverlay visible={loading} />
    </View>
  );
}

function EntryRow({ entry: { product, thumbnailImage, totalPrice } }: { entry: Entries }) {
  const { t } = useTranslation('checkOut');
  const { productVariantSize: size, productVariantColor: color } = product;
  return (
    <View style={styles.entry}>
      <Image source={{ uri: thumbnailImage }} width={94} height={94} resizeMode="contain" />
      <View style={styles.words}>
        <Text numberOfLines={2}>{product.name}</Text>
        <View style={styles.variant}>
          {!!size && <Text isMuted>{`${t('size').trimEnd()} ${isolated(size)}`}</Text>}
          {!!color && <Text isMuted>{`${t('color').trimEnd()} ${color}`}</Text>}
        </View>
        <PriceTagWithBasePrice price={totalPrice.value} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  content: { gap: 16, paddingHorizontal: layout.screenPadding - 12, paddingTop: 8 },
  aboveFooter: { paddingBottom: 170 },
  close: { alignSelf: 'flex-end' },
  entry: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 4 },
  variant: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  footer: {
    gap: 8,
    paddingHorizontal: layout.screenPadding,
    paddingVertical: 12,
    // Above the sheet's own.
    elevation: 25,
    backgroundColor: colors.white,
  },
});
