import type { TouchableOpacityProps } from 'react-native';
import { choiceProps } from '#/platform/views/choiceProps';
import { Touchable } from './Touchable';

interface Props extends Omit<TouchableOpacityProps, 'role'> {
  kind: Parameters<typeof choiceProps>[0];
  isChosen: boolean;
}

/** The press area of one of several choices: it tells a screen reader what it is and how it stands. */
export const ChoiceArea = ({ kind, isChosen, ...rest }: Props) => (
  <Touchable {...choiceProps(kind, isChosen)} {...rest} />
);
