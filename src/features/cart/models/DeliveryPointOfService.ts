/*
 * Describes a collection store and derives from its address and position a display name and a link
 * for directions.
 */
import { Address } from '#/models/Address';
import { GeoPoint } from '#/models/GeoPoint';
import { flag, model, one, text } from '#/utils/model';
import { PlatformUtils } from '#/utils/PlatformUtils';

/** The store where a line or an order is collected. */
export class DeliveryPointOfService extends model('DeliveryPointOfService', {
  address: one(() => Address, 'address'),
  geoPoint: one(
    () => GeoPoint,
    'geoPoint',
    () => new GeoPoint(0, 0),
  ),
  isClickCollect: flag('isClickCollect'),
  workingHours: text('workingHours'),
  displayName: text('displayName'),
  name: text('name'),
}) {
  get storeDisplayName(): string {
    // Without a town the comma is left out too.
    return this.address.town ? `${this.displayName}, ${this.address.town}` : this.displayName;
  }
  /** Directions to the store. */
  get locationUrl(): string {
    // Latitude comes first, as both map links expect. A store without a position gets the fallback
    // and reads "0,0".
    const position = `${this.geoPoint.latitude},${this.geoPoint.longitude}`;
    return PlatformUtils.isIOS()
      ? `https://maps.apple.com/?z=10&t=s&saddr=Current Location&daddr=${position}`
      : `comgooglemaps://?directionsmode=driving&daddr=${position}`;
  }
}
