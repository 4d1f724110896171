import { model, number } from '#/utils/model';

export class GeoPoint extends model('GeoPoint', {
  latitude: number('latitude'),
  longitude: number('longitude'),
}) {
  constructor(latitude?: number, longitude?: number) {
    super({ latitude, longitude });
  }
}
