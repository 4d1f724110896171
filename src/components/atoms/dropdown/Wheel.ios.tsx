import { Picker } from '@react-native-picker/picker';
import { useState } from 'react';
import { type NativeSyntheticEvent, View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import type { WheelProps } from './WheelProps';

type Turn = NativeSyntheticEvent<{ readonly newValue: string }>;

/**
 * The iPhone's wheel loads all its rows anew whenever a property changes, and the app ends under a finger that comes
 * down meanwhile. So it keeps what it began with: only other entries, or another value from outside, are a new wheel.
 */
export function Wheel({ entries, selected, height, itemStyle, onTurn }: WheelProps) {
  const content = JSON.stringify(entries);
  const [wheel, setWheel] = useState({ number: 0, content, start: selected, standsAt: selected });
  if (content !== wheel.content || selected !== wheel.standsAt)
    setWheel({ number: wheel.number + 1, content, start: selected, standsAt: selected });

  const turned = (event: Turn) => {
    // The library's script would turn the wheel back to its first value.
    event.stopPropagation();
    const { newValue } = event.nativeEvent;
    setWheel((now) => ({ ...now, standsAt: newValue }));
    onTurn(newValue);
  };
  return (
    <View {...({ onChangeCapture: turned } as object)}>
      <Picker
        key={wheel.number}
        selectedValue={wheel.start}
        itemStyle={[{ height, color: theme.colors.black }, itemStyle]}
        {...AutomationUtils.testProps('dpnValues')}
      >
        {entries.map(({ value, label }) => (
          <Picker.Item key={`${value}`} label={label} value={`${value}`} testID={`lbl+${value}`} />
        ))}
      </Picker>
    </View>
  );
}
