import { memo } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/** A press area that dims while it is pressed. */
export const Touchable = memo(function Touchable({ activeOpacity = 0.5, ...rest }: TouchableOpacityProps) {
  return <TouchableOpacity activeOpacity={activeOpacity} {...rest} />;
});
