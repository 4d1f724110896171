import type { TouchableOpacityProps } from 'react-native';
import { Touchable } from './Touchable';

interface Props extends TouchableOpacityProps {
  kind: 'checkbox' | 'radio';
  isChosen: boolean;
}

/** The press area around a `Checkbox` or a `RadioButton`: it tells a screen reader what it is and how it stands. */
export const ChoiceArea = ({ kind, isChosen, ...rest }: Props) => (
  // Browsers do not know `accessibilityState`.
  <Touchable accessibilityRole={kind} aria-checked={isChosen} {...rest} />
);
