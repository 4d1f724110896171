import { Address } from '#/models/Address';
import type { Region } from '#/models/Region';
import { flag, many, model, one, required, settable, text } from '#/utils/model';
import { ClickCollect } from '../../shipping/models/ClickCollect';
import type { CollectionPointPartnerDetails } from '../../shipping/models/CollectionPointPartnerDetails';
import { DeliveryChoices } from '../../shipping/models/DeliveryChoices';
import { ShippingDetails } from '../../shipping/models/ShippingDetails';
import type { Cart } from './Cart';
import { CartModification } from './CartModification';

const fields = {
  shippingAddress: settable(many(() => Address, 'addresses')),
  deliveryEstimateServiceEnabled: required(flag('deliveryEstimateServiceEnabled')),
  deliveryEstimateMessage: text('deliveryEstimateMessage', ' '),
  isHaveVprt: flag('isVPRTItem'),
  cartModificationData: one(() => CartModification, 'cartModificationData'),
  tvgBillingPageData: one(() => ShippingDetails, 'tvgBillingPageData'),
  clickCollectData: one(() => ClickCollect, 'clickCollectData'),
};

/** Checkout of one product past the basket. The shipping step reads it like `ShippingDetails`. */
export class BuyNow extends model('BuyNow', fields, DeliveryChoices) {
  set addresses(addresses: readonly Address[]) {
    this.shippingAddress = addresses;
  }
  /** Here the backend says so itself, also of the goods of an offer. */
  get needsSlot(): boolean {
    return this.isHaveVprt;
  }
  get cart(): Cart | undefined {
    return this.tvgBillingPageData.cart;
  }
  get regions(): readonly Region[] {
    return this.tvgBillingPageData.regions;
  }
  get collectionPointPartnerDetails(): CollectionPointPartnerDetails {
    return this.tvgBillingPageData.collectionPointPartnerDetails;
  }
  get isFodelEnabled(): boolean {
    return this.tvgBillingPageData.isFodelEnabled;
  }
  getVouchersAmount(): number {
    return this.tvgBillingPageData.getVouchersAmount();
  }
}
