import PhoneSlider from '@react-native-community/slider';
import { AutomationUtils } from './AutomationUtils';
import type { SliderProps } from './SliderProps';

export const Slider = ({ value, most, color, name, testID, onChange }: SliderProps) => (
  <PhoneSlider
    value={value}
    minimumValue={0}
    maximumValue={most}
    minimumTrackTintColor={color}
    thumbTintColor={color}
    onValueChange={onChange}
    style={{ height: 44 }}
    accessibilityLabel={name}
    {...AutomationUtils.testProps(testID)}
  />
);
