import { useId, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, Path, Pattern, Rect } from 'react-native-svg';
import type { Camera, Size } from './Camera';
import { landWithin } from './landWithin';

/** The streets' pattern is so many degrees wide, and shows from so many points for a degree. */
const block = 0.014;
const townScale = 3500;

interface Props {
  camera: Camera;
  size: Size;
  /** How many points below the top the camera's middle lies. */
  middle: number;
}

/** Sea and land. The coasts are true; the streets are ornament. */
export function DrawnLand({ camera, size: { width, height }, middle }: Props) {
  const streets = `streets${useId().replace(/\W/g, '')}`;
  const { latitude, longitude } = camera.region;

  // Cutting all coasts takes long: it is done for the surroundings, and anew only when those are left.
  const reach = 2 ** Math.ceil(Math.log2(Math.max(width, height) / camera.scale));
  const [east, north] = [longitude, latitude].map((degrees) => Math.round(degrees / reach) * reach);
  const land = useMemo(
    () => landWithin([east - 2 * reach, north - 2 * reach], [east + 2 * reach, north + 2 * reach]),
    [east, north, reach],
  );

  const written = (longitude: number, latitude: number) => {
    const { x, y } = camera.place({ latitude, longitude });
    return `${(x + width / 2).toFixed(1)} ${(y + middle).toFixed(1)}`;
  };
  const outline = land.map((ring) => `M${ring.map((point) => written(...point)).join('L')}Z`).join('');
  const corner = written(Math.round(longitude), Math.round(latitude));

  return (
    <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
      <Defs>
        <Pattern
          id={streets}
          width={120}
          height={120}
          patternUnits="userSpaceOnUse"
          patternTransform={`translate(${corner}) rotate(38) scale(${(camera.scale * block) / 120})`}
        >
          <Rect x={64} y={65} width={24} height={19} rx={2} fill="#D5E8C8" />
          <Path d="M0 34H120M0 61H120M0 88H92M31 0V88M60 0V120M92 0V120M4 106H60M76 4V34" stroke="#FFFFFF" />
          <Path d="M0 4H120M4 0V120" stroke="#FFFFFF" strokeWidth={3} />
        </Pattern>
      </Defs>
      <Rect width={width} height={height} fill="#B5DCEE" />
      <Path d={outline} fillRule="evenodd" fill="#F0EADC" stroke="#A3CCE0" strokeLinejoin="round" />
      {camera.scale > townScale && <Path d={outline} fillRule="evenodd" fill={`url(#${streets})`} />}
    </Svg>
  );
}
