import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { Position } from '../device/position';

/** A middle and how many degrees show around it, at the least. */
export interface MapRegion extends Position {
  readonly latitudeDelta: number;
  readonly longitudeDelta: number;
}

/** The middle of its lower edge stands on the position. */
export interface MapMarker {
  readonly key: string;
  readonly position: Position;
  readonly title?: string;
  readonly size: { readonly width: number; readonly height: number };
  /** A packaged picture of that size, or else a view. */
  readonly picture?: ImageSourcePropType;
  readonly view?: ReactNode;
  readonly isInFront?: boolean;
  readonly onPress?: () => void;
}

export interface MapProps {
  /** The map goes there whenever this is another object. In between it stays where the shopper has moved it. */
  readonly region: MapRegion;
  readonly markers: readonly MapMarker[];
  /** It takes no touches. */
  readonly isStill?: boolean;
  readonly showsOwnPosition?: boolean;
  /** How much of its lower end something covers. */
  readonly bottomInset?: number;
  /** Called when the map has come to rest. */
  readonly onRegionChange?: (region: MapRegion) => void;
  /** Called on a press beside all markers. */
  readonly onPress?: () => void;
}
