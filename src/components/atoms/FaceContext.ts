import { createContext, useContext } from 'react';
import { type PhoneOS, platformOS } from '#/platform/device/platformOS';
import { type Direction, layoutDirection } from '#/platform/look/direction';

export interface Face {
  readonly os: PhoneOS;
  readonly direction: Direction;
}

/** Draws what lies below as on another phone or in the other direction: the catalogue shows both. */
export const FaceContext = createContext<Partial<Face>>({});

export function useFace(): Face {
  const { os = platformOS(), direction = layoutDirection() } = useContext(FaceContext);
  return { os, direction };
}
