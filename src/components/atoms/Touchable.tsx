import { memo } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { rowPress } from '#/platform/look/rowPress';

interface Props extends Omit<TouchableOpacityProps, 'role'> {
  /** A `ChoiceArea` tells of choices. */
  role?: 'button' | 'link';
}

/** A press area that dims while it is pressed. */
export const Touchable = memo(function Touchable({ activeOpacity = 0.5, role, ...rest }: Props) {
  return (
    <TouchableOpacity
      activeOpacity={activeOpacity}
      pressRetentionOffset={rowPress}
      // React Native drops `role` here.
      accessibilityRole={role}
      {...rest}
    />
  );
});
