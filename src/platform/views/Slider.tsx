import PhoneSlider from '@react-native-community/slider';
import { getLocales } from 'expo-localization';
import { useState } from 'react';
import { platformOS } from '../device/platformOS';
import { layoutDirection } from '../look/direction';
import { AutomationUtils } from './AutomationUtils';
import type { SliderProps } from './SliderProps';

/** The first of the phone's languages that the app has for the system's own parts. */
const systemDirection = () =>
  getLocales().find(({ languageCode }) => languageCode === 'en' || languageCode === 'ar')?.languageCode ===
  'ar'
    ? 'rtl'
    : 'ltr';

export function Slider({ value, most, color, name, testID, onChange }: SliderProps) {
  // An iPhone's follows the system's language, not the shop's.
  const [isTurned] = useState(() => platformOS() === 'ios' && systemDirection() !== layoutDirection());
  return (
    <PhoneSlider
      value={value}
      minimumValue={0}
      maximumValue={most}
      inverted={isTurned}
      minimumTrackTintColor={color}
      thumbTintColor={color}
      onValueChange={onChange}
      style={{ height: 44 }}
      accessibilityLabel={name}
      {...AutomationUtils.testProps(testID)}
    />
  );
}
