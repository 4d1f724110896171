import { memo } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { rowPress } from '#/platform/look/rowPress';

/** A press area that dims while it is pressed. */
export const Touchable = memo(function Touchable({ activeOpacity = 0.5, ...rest }: TouchableOpacityProps) {
  return <TouchableOpacity activeOpacity={activeOpacity} pressRetentionOffset={rowPress} {...rest} />;
});
