import { ShippingAddressList } from '../address/ShippingAddressList';
import { ShippingSpeedSelector } from '../area/ShippingSpeedSelector';
import { VprtSlotPicker } from '../slots/VprtSlotPicker';
import type { ShippingProps } from '../useShipping';

/** Where to, how fast and, for large items, when. */
export function HomeDeliverySection({ shipping, record }: ShippingProps) {
  const { checkout, experience, addresses, area, proceed } = shipping;
  return (
    <>
      <ShippingAddressList
        addresses={addresses}
        isGuestUser={!checkout.isUserLoggedIn}
        isFromBasket={checkout.isFromBasket}
        isNewDesign={experience.slotNodeId !== ''}
        regionsAvailableInShippingDetails={record.regions}
        onAddAddressSubmitSuccess={proceed.deliverTo}
      />
      {area.offersSameDay && (
        <ShippingSpeedSelector
          isSDDSelected={area.isSameDay}
          deliveryData={record}
          onChangeDeliverySpeed={area.changeSpeed}
        />
      )}
      {record.isHaveVprt && (record.needsSlot || area.lacksSlots) && (
        <VprtSlotPicker
          delivery={record.tvgDeliveryData}
          vprtProductData={record.cart?.getVprtProduct ?? []}
          pick={area.pick}
          error={area.slotsError}
          onValueSelect={area.pickSlot}
          onRetry={area.loadSlots}
        />
      )}
    </>
  );
}
