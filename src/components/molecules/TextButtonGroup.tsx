import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { theme } from '#/theme/theme';
import { Button, type ButtonProps } from '../atoms/Button';
import { Text, type TextSize } from '../atoms/Text';

interface Props {
  textString?: string;
  textStringType?: TextSize;
  buttonTitle?: string;
  onButtonPress?: () => void;
  buttonType?: ButtonProps['type'];
  buttonTitleStyle?: StyleProp<TextStyle>;
  buttonContainerStyle?: StyleProp<ViewStyle>;
  textButtonGroupStyle?: StyleProp<ViewStyle>;
  /** A colour class "<group>:<key>" of the brand for the button. */
  viewClassName?: string;
  testId?: string;
}

/** A bold text above a button. */
export function TextButtonGroup({
  textString,
  textStringType = 'regular',
  buttonTitle,
  onButtonPress,
  buttonType = 'ghost',
  buttonTitleStyle,
  buttonContainerStyle,
  textButtonGroupStyle,
  viewClassName,
  testId = 'textButtonGroup',
}: Props) {
  return (
    <View style={[styles.group, textButtonGroupStyle]}>
      <Text type={textStringType} textType="bold" style={styles.text} testID={`txt${testId}`}>
        {textString}
      </Text>
      <Button
        type={buttonType}
        title={buttonTitle}
        textType="bold"
        containerStyle={buttonContainerStyle}
        viewClassName={viewClassName}
        titleStyle={[styles.title, buttonTitleStyle]}
        onPress={onButtonPress}
        testIdButton={`btn${testId}`}
        testIdTitle={`txtButtonTitle${testId}`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { justifyContent: 'center' },
  text: { alignSelf: 'center', textAlign: 'center', marginBottom: 8 },
  title: { color: theme.colors.white },
});
