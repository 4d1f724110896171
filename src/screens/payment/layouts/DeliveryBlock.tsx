import { View } from 'react-native';
import { AddressUtils } from '#/components/address/AddressUtils';
import { SavedAddressTile } from '#/components/address/SavedAddressTile';
import { Divider } from '#/components/atoms/Divider';
import { useDeliveryMessage } from '#/components/checkout/useDeliveryMessage';
import { CollectFromStoreView } from '#/components/delivery/CollectFromStoreView';
import { useTranslation } from '#/i18n/useTranslation';
import { PlatformUtils } from '#/utils/PlatformUtils';
import type { ContentProps } from './ContentProps';
import { Heading } from './Heading';
import { ShippingSpeedSummary } from './ShippingSpeedSummary';

/** Where the order goes, and how fast. */
export function DeliveryBlock({ payment: { params, locale, back }, billing, cart, address }: ContentProps) {
  const deliveryMessage = useDeliveryMessage(billing.deliveryEstimateMessage, params.isClickCollect);
  const { t } = useTranslation('checkOut');
  const shipping = PlatformUtils.isIOS() ? 'ShipYourOrderTo' : 'shipYourOrderToAndroid';
  const { collectionPoint } = billing;
  const store = collectionPoint.storeDisplayName ? collectionPoint : cart.entries[0]?.collectedAt;
  return (
    <>
      <View>
        <Heading
          title={t(billing.isClickCollect ? 'collectOrder' : shipping)}
          link={{ title: t('change'), testId: 'btnChangeDelivery', onPress: back }}
        />
        {params.isClickCollect ? (
          <CollectFromStoreView
            deliveryAddress={store}
            displayDirectionButton={false}
            containerStyle={{ marginVertical: 12 }}
          />
        ) : (
          <SavedAddressTile
            name={address.firstName}
            formattedAddress={AddressUtils.formattedAddressToDisplay(address)}
            formattedPhoneNumber={address.phoneNumber}
            isdCode={locale.isdCode}
            showDefault={address.isDefaultAddress}
          />
        )}
        <Divider />
      </View>
      {billing.cartEligibleForSamedayDelivery && billing.addressEligibleForSamedayDelivery && (
        <ShippingSpeedSummary cart={cart} deliveryMessage={deliveryMessage} onChangePress={back} />
      )}
    </>
  );
}
