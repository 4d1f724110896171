import { StyleSheet } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Touchable } from '#/components/atoms/Touchable';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

const { colors } = theme;
const { testProps } = AutomationUtils;

interface Props {
  name: 'Reduce' | 'Increase';
  disabled: boolean;
  onPress: () => void;
}

/** Not a `Button`, which would join quick taps into one. */
export const QuantityStep = ({ name, ...press }: Props) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={I18nService.t(
      name === 'Reduce' ? 'common:reduceQuantity' : 'common:increaseQuantity',
    )}
    style={styles.step}
    {...press}
    {...testProps(`btn${name}Button`)}
  >
    <Icon
      name={name === 'Reduce' ? 'mins' : 'plus'}
      size={15}
      color={press.disabled ? colors.lightGrayTwo : colors.black}
      {...testProps(`txt${name}Button`)}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  step: { width: 56, height: 46, alignItems: 'center', justifyContent: 'center' },
});
