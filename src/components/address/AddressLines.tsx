import { AutomationUtils } from '#/platform/views/AutomationUtils';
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
    <Text type="small" isMuted {...AutomationUtils.testProps('lblFormattedAddress')}>
      {address}
    </Text>
    <Text type="small" isMuted {...AutomationUtils.testProps('lblFormattedMobileNumber')}>
      {mobileLine(phoneNumber, isdCode)}
    </Text>
  </>
);
