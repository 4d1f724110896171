import {
  type FlexStyle,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { choiceProps } from '#/platform/views/choiceProps';
import { theme } from '#/theme/theme';
import { RadioButton } from '../atoms/RadioButton';
import { Text } from '../atoms/Text';
import { Touchable } from '../atoms/Touchable';
import { AddressLines } from './AddressLines';
import { DefaultBadge } from './DefaultBadge';

interface Props {
  name: string;
  formattedAddress: string;
  formattedPhoneNumber: string;
  isdCode: string;
  showDefault?: boolean;
  showRadio?: boolean;
  alignRadio?: FlexStyle['alignSelf'];
  selected?: boolean;
  hideLabel?: boolean;
  radioStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  defaultBadgeStyle?: StyleProp<ViewStyle>;
  onPress?: (event: GestureResponderEvent) => void;
}

/** One saved address as a row: to be chosen, or only to be read. */
export function SavedAddressTile({ alignRadio = 'center', selected = false, showRadio, ...props }: Props) {
  // An address that is only read is no button that sleeps.
  const Row = props.onPress ? Touchable : View;
  return (
    <Row
      accessible
      {...(props.onPress && { activeOpacity: 0.8, onPress: props.onPress })}
      style={[styles.row, props.containerStyle]}
      {...(showRadio && choiceProps('radio', selected))}
      {...AutomationUtils.testProps('vContainer')}
    >
      {showRadio && (
        <View style={{ alignSelf: alignRadio }} {...AutomationUtils.testProps('radioButton')}>
          <View {...AutomationUtils.testProps('rButton')}>
            <RadioButton selected={selected} hideLabel={props.hideLabel} radioStyle={props.radioStyle} />
          </View>
        </View>
      )}
      <View style={styles.column}>
        <View style={styles.head}>
          <Text type="regular" textType="bold" style={styles.name} {...AutomationUtils.testProps('lblName')}>
            {props.name}
          </Text>
          {props.showDefault && <DefaultBadge style={props.defaultBadgeStyle} />}
        </View>
        <AddressLines
          address={props.formattedAddress}
          phoneNumber={props.formattedPhoneNumber}
          isdCode={props.isdCode}
        />
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12, backgroundColor: theme.colors.white },
  column: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { flexShrink: 1 },
});
