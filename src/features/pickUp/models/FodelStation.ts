import { GeoPoint } from '#/models/GeoPoint';
import { many, model, number, text } from '#/utils/model';

/** A pickup point, as the partner describes it. */
export class FodelStation extends model('FodelStation', {
  addressInfo: text('address_info'),
  areaName: text('area_name'),
  avlLimit: number('avl_limit'),
  city: text('city'),
  collectionPointId: number('collection_point_id'),
  country: text('country'),
  kilometres: number('distance'),
  driverName: text('driver_name'),
  /** The opening hours. */
  extraInfo: text('extra_info'),
  lat: number('lat'),
  lng: number('lng'),
  phone: text('phone'),
  siteId: text('site_id'),
  stationId: text('station_id'),
  stationName: text('station_name'),
}) {
  /** In metres from the position that was asked about; without binary residue, as it is shown rounded up. */
  get distance(): number {
    return Math.round(this.kilometres * 1e6) / 1e3;
  }
  get geoPoint(): GeoPoint {
    return new GeoPoint(this.lat, this.lng);
  }
}

export class FodelStationDetails extends model('FodelStationDetails', {
  stationsList: many(() => FodelStation, 'station_list'),
}) {}
