import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CartUtils } from '#/features/cart/CartUtils';
import type { OfferBlock } from '#/features/cart/getPromotionContent';
import type { Entries } from '#/features/cart/models/Entries';
import { CancelReturnUtils } from '#/features/order/CancelReturnUtils';
import { displayPrice } from '#/i18n/displayPrice';
import { I18nService } from '#/i18n/I18nService';
import { isolated } from '#/i18n/isolated';
import { useCurrency } from '#/i18n/useCurrency';
import { tapOnly } from '#/platform/look/tapOnly';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Checkbox } from '../atoms/Checkbox';
import { ChoiceArea } from '../atoms/ChoiceArea';
import { Divider } from '../atoms/Divider';
import { Text } from '../atoms/Text';
import { Touchable } from '../atoms/Touchable';
import { NotReturnableNote } from '../checkout/NotReturnableNote';
import { PriceTagWithBasePrice } from '../product/PriceTagWithBasePrice';
import { EntryPicture } from './EntryPicture';
import { EntryStatus } from './EntryStatus';
import { entryLook } from './entryLook';
import { type ReasonOption, ReturnReason } from './ReturnReason';

const { t } = I18nService;

interface Props {
  entry: Entries;
  containerStyle?: StyleProp<ViewStyle>;
  showCheckbox?: boolean;
  /** Called when the check box is pressed. */
  onPress?(): void;
  onImagePressCallback?(entry: Entries): void;
  reasonCodes?: readonly ReasonOption[];
  onDropdownDonePress?(reasonCode: string, note?: string): void;
}

/** One line of an order, or a bundle with its items; with a check box it can be cancelled or returned. */
export function OrderEntryRow({ entry, showCheckbox = false, reasonCodes = [], ...props }: Props) {
  const { onImagePressCallback } = props;
  const isBundleOffer = entry.hasBundledEntries && entry.multiProductPromotion;
  const offer = CartUtils.getPromotionContent(entry);
  const asksForReason =
    showCheckbox && entry.isActive && CancelReturnUtils.isReturnAllowedFor(entry.statusValue);
  const checkbox = showCheckbox && (
    <ChoiceArea
      kind="checkbox"
      isChosen={entry.isActive}
      accessibilityLabel={entry.items.map(({ productName }) => productName).join(', ')}
      hitSlop={12}
      style={styles.checkbox}
      onPress={props.onPress}
    >
      <Checkbox selected={entry.isActive} labelStyle={styles.noLabel} />
    </ChoiceArea>
  );
  return (
    <View style={[entryLook.entry, props.containerStyle]} {...AutomationUtils.testProps('viwOrderEntry')}>
      {offer && <OfferBanner offer={offer} entry={entry} />}
      {isBundleOffer && (
        <View>
          <View style={entryLook.row}>
            {checkbox}
            <View style={entryLook.words}>
              {!offer && <Text textType="bold">{t('myAccount:offerClaimed')}</Text>}
              <Text isMuted>{entry.productPromoDescription}</Text>
            </View>
          </View>
          {hasStatusLine(entry) && <EntryStatus code={entry.statusValue} style={styles.indented} />}
        </View>
      )}
      {entry.items.map((item, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a bundle may hold one product twice, and never changes
        <Fragment key={position}>
          {position > 0 && !isBundleOffer && <Divider />}
          <Item
            item={item}
            checkbox={!isBundleOffer && checkbox}
            onPicturePress={
              onImagePressCallback && !showCheckbox
                ? () => onImagePressCallback(entry.lead === entry ? entry : item)
                : undefined
            }
          />
        </Fragment>
      ))}
      {asksForReason && reasonCodes.length > 0 && (
        <ReturnReason entry={entry} reasonCodes={reasonCodes} onChange={props.onDropdownDonePress} />
      )}
    </View>
  );
}

const hasStatusLine = (item: Entries) =>
  item.hasStatus && CancelReturnUtils.shouldShowStatus(item.statusValue);

function OfferBanner({ offer, entry }: { offer: OfferBlock; entry: Entries }) {
  const total = displayPrice(useCurrency(), entry.totalPrice.value);
  return (
    <View style={[entryLook.ends, styles.banner]}>
      <View style={entryLook.words}>
        <Text type="smaller" textType="bold" style={{ color: offer.titleColor }}>
          {offer.title.toLocaleUpperCase()}
        </Text>
        <Text type="smaller">{offer.description}</Text>
      </View>
      {entry.hasBundledEntries && <Text textType="bold">{total}</Text>}
    </View>
  );
}

interface ItemProps {
  item: Entries;
  checkbox: ReactNode;
  onPicturePress?: () => void;
}

function Item({ item, checkbox, onPicturePress }: ItemProps) {
  const { product, price } = item;
  const { productVariantColor: color, productVariantSize: size } = product;
  const picture = <EntryPicture product={product} />;
  return (
    <View style={entryLook.row}>
      {checkbox}
      {onPicturePress ? (
        <Touchable
          accessibilityRole="link"
          accessibilityLabel={product.name}
          onPress={tapOnly(onPicturePress)}
        >
          {picture}
        </Touchable>
      ) : (
        picture
      )}
      <View style={entryLook.words}>
        <Text numberOfLines={2}>{product.name}</Text>
        {!!color && <Text isMuted>{t('checkOut:color') + color}</Text>}
        {!!size && <Text isMuted>{t('checkOut:size') + isolated(size)}</Text>}
        <View style={entryLook.ends}>
          <Text isMuted>{t('myAccount:quantity') + item.quantity}</Text>
          <PriceTagWithBasePrice price={price.price} wasPrice={price.basePrice} priceTextSize="small" />
        </View>
        {hasStatusLine(item) && <EntryStatus code={item.statusValue} />}
        <NotReturnableNote isNonReturnable={product.isProductNonReturnable} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { paddingHorizontal: 12, paddingVertical: 8, backgroundColor: theme.colors.snow },
  checkbox: { justifyContent: 'center' },
  noLabel: { marginStart: 0 },
  indented: { marginStart: 110 },
});
