import type { Position } from '#/platform/device/position';
import type { MapRegion } from '#/platform/views/MapProps';
import { radians } from './geometry';

export interface Size {
  readonly width: number;
  readonly height: number;
}

const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

/** How the drawn map lays the earth on a pane. Places on the pane count from its middle. */
export class Camera {
  /** Points for a degree of latitude, and for one of longitude. */
  readonly scale: number;
  private readonly across: number;

  constructor(
    readonly region: MapRegion,
    size: Size,
  ) {
    const squeeze = Math.cos(radians(region.latitude));
    this.scale = Math.min(size.height / region.latitudeDelta, size.width / (region.longitudeDelta * squeeze));
    this.across = this.scale * squeeze;
  }

  place = ({ latitude, longitude }: Position) => ({
    x: (longitude - this.region.longitude) * this.across,
    y: (this.region.latitude - latitude) * this.scale,
  });

  /** What shows after a finger has pulled the map so far. */
  dragged = (x: number, y: number): MapRegion => ({
    ...this.region,
    latitude: clamp(this.region.latitude + y / this.scale, -70, 70),
    longitude: clamp(this.region.longitude - x / this.across, -180, 180),
  });

  zoomed(factor: number): MapRegion {
    const { latitudeDelta, longitudeDelta } = this.region;
    const by = clamp(latitudeDelta / factor, 0.005, 40) / latitudeDelta;
    return { ...this.region, latitudeDelta: latitudeDelta * by, longitudeDelta: longitudeDelta * by };
  }
}
