import { useId } from 'react';
import Svg, { Defs, G, Path, RadialGradient, Stop, type SvgProps } from 'react-native-svg';

const pitch = 22.6;
/** An open ring: nearly a full turn, with its gap at the side. */
const ring = (x: number, y: number) => `M${x + 7.8} ${y + 1.8}a8 8 0 1 1 0 -3.6`;
const motif = [10, 21.3, 41, 52.3]
  .flatMap((y, row) => Array.from({ length: 16 }, (_, i) => ring((i + (row % 2) / 2) * pitch - 4, y)))
  .join('');

const sweep = [
  [0, '#fffefd'],
  [0.203, '#ffc665'],
  [0.3, '#c8f04a'],
  [0.4, '#3dff7e'],
  [0.5, '#0bffeb'],
  [0.648, '#0084ff'],
  [0.805, '#6e00fd'],
  [1, '#f0c'],
] as const;

/** A strip of white rings with a rainbow sheen; the card's colour shows through. */
export function VeloraCardFoil(props: SvgProps) {
  // In a browser all drawings share their identifiers.
  const sheen = `foil${useId().replace(/\W/g, '')}`;
  return (
    <Svg width="100%" height={37} viewBox="0 0 335 37" preserveAspectRatio="xMidYMin slice" {...props}>
      <Defs>
        <RadialGradient
          id={sheen}
          gradientUnits="userSpaceOnUse"
          cx={410.905}
          cy={-18.53}
          fx={410.905}
          fy={-18.53}
          r={381.121}
          gradientTransform="rotate(168.621 401.905 -19.427)"
        >
          {sweep.map(([offset, color]) => (
            <Stop key={offset} offset={offset} stopColor={color} stopOpacity={0.6} />
          ))}
        </RadialGradient>
      </Defs>
      <G fill="none" strokeWidth={4}>
        <Path d={motif} stroke="#fff" opacity={0.45} />
        <Path d={motif} stroke={`url(#${sheen})`} opacity={0.45} />
      </G>
    </Svg>
  );
}
