import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Entries } from '#/features/cart/models/Entries';
import { CancelReturnUtils } from '#/features/order/CancelReturnUtils';
import { isolated } from '#/i18n/isolated';
import { useTranslation } from '#/i18n/useTranslation';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { AccountButton } from '../account/AccountButton';
import { Text } from '../atoms/Text';
import { PriceTagWithBasePrice } from '../product/PriceTagWithBasePrice';
import { EntryPicture } from './EntryPicture';
import { EntryStatus } from './EntryStatus';
import { entryLook } from './entryLook';

interface Props {
  entry: Entries;
  containerStyle?: StyleProp<ViewStyle>;
  onResendPress?(): void;
}

/** An ordered e-gift card: who gets it, and whether it has gone out. */
export function GiftCardOrderEntryRow({ entry, containerStyle, onResendPress }: Props) {
  const { t } = useTranslation('myAccount');
  const { recipientName = '', recipientEmail = '', message, fulfillmentStatus } = entry.giftCardDetail ?? {};
  return (
    <View style={[entryLook.entry, entryLook.row, containerStyle]}>
      <EntryPicture product={entry.product} />
      <View style={entryLook.words}>
        <Text numberOfLines={1}>{entry.productName}</Text>
        <Text isMuted>{`${t('to')} ${recipientName}`}</Text>
        <Text isMuted>{`${t('email')}: ${recipientEmail}`}</Text>
        {!!message && <Text numberOfLines={2} isMuted>{`${t('note')} ${isolated(message)}`}</Text>}
        <View style={entryLook.ends}>
          {CancelReturnUtils.shouldShowGiftCardStatus(fulfillmentStatus) ? (
            <EntryStatus code={CancelReturnUtils.giftCardEntryCancelReturnStatus(fulfillmentStatus)} />
          ) : (
            <AccountButton
              type="link"
              title={PlatformUtils.isAndroid() ? t('resend').toLocaleUpperCase() : t('resend')}
              onPress={onResendPress}
              testIdButton="btnResendGiftCard"
            />
          )}
          <PriceTagWithBasePrice price={entry.totalPrice.value} priceTextSize="small" />
        </View>
      </View>
    </View>
  );
}
