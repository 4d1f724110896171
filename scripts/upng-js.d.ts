declare module 'upng-js' {
  export interface Decoded {
    width: number;
    height: number;
  }
  export function decode(png: Uint8Array): Decoded;
  /** One buffer of pixels for each frame. */
  export function toRGBA8(image: Decoded): ArrayBuffer[];
  export function encode(frames: ArrayBuffer[], width: number, height: number, colors: number): ArrayBuffer;
}
