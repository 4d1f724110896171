import { Picker } from '@react-native-picker/picker';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import type { WheelProps } from './WheelProps';

export const Wheel = ({ entries, selected, height, itemStyle, onTurn }: WheelProps) => (
  <Picker
    mode="dropdown"
    selectedValue={selected}
    onValueChange={(value) => onTurn(String(value))}
    itemStyle={[{ height, color: theme.colors.black }, itemStyle]}
    {...AutomationUtils.testProps('dpnValues')}
  >
    {entries.map(({ value, label }) => (
      <Picker.Item key={`${value}`} label={label} value={`${value}`} testID={`lbl+${value}`} />
    ))}
  </Picker>
);
