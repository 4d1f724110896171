import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddressUtils } from '#/components/address/AddressUtils';
import { SavedAddressTile } from '#/components/address/SavedAddressTile';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { CollectFromStoreView } from '#/components/delivery/CollectFromStoreView';
import { openStoreDirections } from '#/components/delivery/openStoreDirections';
import { PhoneNumberUtils } from '#/components/forms/PhoneNumberUtils';
import { ConfirmMobileNumberView } from '#/components/mobileNumber/ConfirmMobileNumberView';
import { MobileNumberViewMode } from '#/components/mobileNumber/MobileNumberViewMode';
import type { OrderDetails } from '#/features/order/models/OrderDetails';
import { I18nService } from '#/i18n/I18nService';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { orderLook } from '../orderLook';
import { BlockHeading } from './BlockHeading';
import type { OrderFacts } from './OrderFacts';

interface Props extends OrderFacts {
  onCodeLoading(isLoading: boolean): void;
}

/** Where the goods go, after the code that a cash order may still wait for. */
export function Destination({ order, locale, onCodeLoading }: Props) {
  const { t } = useTranslation('myAccount');
  const { deliveryAddress: address } = order;
  const mobileNumber = PhoneNumberUtils.removeIsdCodeFrom(address?.phoneNumber ?? '', locale.isdCode);
  return (
    <>
      {address && order.awaitsCode && (
        <CashCode order={order} locale={locale} mobileNumber={mobileNumber} onCodeLoading={onCodeLoading} />
      )}
      {order.clickCollect && order.hasEntries && <Collection order={order} />}
      {!order.clickCollect && address && (
        <View style={orderLook.block}>
          <BlockHeading text={t('shippingAddress')} />
          <SavedAddressTile
            name={address.firstName}
            showDefault={address.isDefaultAddress}
            formattedAddress={AddressUtils.formattedAddressToDisplay(address)}
            formattedPhoneNumber={mobileNumber}
            isdCode={locale.isdCode}
            containerStyle={styles.address}
          />
        </View>
      )}
    </>
  );
}

function CashCode({ order, locale, mobileNumber, onCodeLoading }: Props & { mobileNumber: string }) {
  const [isCodOrderVerified, setVerified] = useState(false);
  return (
    <>
      {isCodOrderVerified ? (
        <Text>{I18nService.t('myAccount:codOrderConfirmed')}</Text>
      ) : (
        <ConfirmMobileNumberView
          viewMode={MobileNumberViewMode.VERIFY_MOBILE}
          isViewPartOfDetail
          isRenderOTPResponseView
          orderId={order.code}
          locale={locale}
          mobileNumber={mobileNumber}
          onLoading={onCodeLoading}
          dismissScreen={() => setVerified(true)}
        />
      )}
      <Divider />
    </>
  );
}

function Collection({ order: { collectionPoint, entries, deliveryAddress } }: { order: OrderDetails }) {
  const { collectedAt: firstStore } = entries[0];
  const store = [collectionPoint, firstStore].find(({ displayName }) => displayName);
  return (
    <CollectFromStoreView
      deliveryAddress={store ?? deliveryAddress}
      // Lines that name no store have no place to lead to.
      onDirectionButtonPress={() =>
        openStoreDirections(firstStore.displayName ? firstStore : (store ?? firstStore))
      }
    />
  );
}

const styles = StyleSheet.create({
  address: { padding: 14, borderWidth: 1, borderRadius: 4, borderColor: theme.colors.lightGray },
});
