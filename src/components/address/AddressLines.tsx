import { StyleSheet } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Text } from '../atoms/Text';
import { mobileLine } from './mobileLine';

interface Props {
  address: string;
  phoneNumber: string;
  isdCode: string;
}

/** A written-out address and its mobile number. */
export const AddressLines = ({ address, phoneNumber, isdCode }: Props) => (
  <>
    <Text type="small" style={styles.line} {...AutomationUtils.testProps('lblFormattedAddress')}>
      {address}
    </Text>
    <Text type="small" style={styles.line} {...AutomationUtils.testProps('lblFormattedMobileNumber')}>
      {mobileLine(phoneNumber, isdCode)}
    </Text>
  </>
);

const styles = StyleSheet.create({ line: { color: theme.colors.mediumGray } });
