import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Icon } from '#/components/atoms/Icon';
import { RadioButton } from '#/components/atoms/RadioButton';
import { Text } from '#/components/atoms/Text';
import type { TextWeight } from '#/components/atoms/useTextAtom';
import type { GlyphName } from '#/theme/icons/glyphs';

interface Props {
  title: string;
  message: string;
  isChosen: boolean;
  icon?: GlyphName;
  weight?: TextWeight;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** One of several ways: a radio, its name and a line about it, all of it tappable. */
export const RadioCard = ({ title, message, isChosen, icon, weight = 'bold', style, onPress }: Props) => (
  <ChoiceArea kind="radio" isChosen={isChosen} style={[styles.card, style]} onPress={onPress}>
    <RadioButton
      hideLabel
      selected={isChosen}
      viewClassName="checkout:radioButtonBorder"
      textClassName="checkout:radioButton"
      radioStyle={styles.radio}
    />
    {icon && <Icon name={icon} size={24} />}
    <View style={styles.words}>
      <Text type="regular" textType={weight}>
        {title}
      </Text>
      <Text isMuted>{message}</Text>
    </View>
  </ChoiceArea>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  radio: { marginTop: 2 },
  words: { flex: 1 },
});
