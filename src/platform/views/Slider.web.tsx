import type { SliderProps } from './SliderProps';

/** The browser's own: it mirrors in Arabic and follows the arrow keys. */
export const Slider = ({ value, most, color, name, testID, onChange }: SliderProps) => (
  <input
    type="range"
    step="any"
    min={0}
    max={most}
    value={value}
    aria-label={name}
    data-testid={testID}
    style={{ height: 44, margin: 0, accentColor: color }}
    onChange={({ target }) => onChange(target.valueAsNumber)}
  />
);
