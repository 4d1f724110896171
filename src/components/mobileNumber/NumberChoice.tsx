import { View } from 'react-native';
import { leftToRight } from '#/i18n/leftToRight';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { AccountButton } from '../account/AccountButton';
import { buttonCase } from '../atoms/buttonCase';
import { Text } from '../atoms/Text';
import { mobileLook } from './mobileLook';

interface Choice {
  readonly title: string;
  onPress(): void;
}

interface Props {
  title?: string;
  text: string;
  /** With its dialling code. */
  number?: string;
  first: Choice;
  second: Choice;
}

const { testProps } = AutomationUtils;

/** Says that another account has a number, and offers two ways on. */
export const NumberChoice = ({ title, text, number, first, second }: Props) => (
  <View style={mobileLook.column}>
    {!!title && (
      <Text type="large" textType="bold" style={mobileLook.centered} {...testProps('txtUpdateMobileNumber')}>
        {title}
      </Text>
    )}
    <Text isMuted style={mobileLook.centered} {...testProps('txtMobileNumberInUseReg')}>
      {text}
    </Text>
    {!!number && (
      <Text type="regular" textType="bold" style={mobileLook.centered} {...testProps('txtMobileNumberBold')}>
        {leftToRight(number)}
      </Text>
    )}
    <AccountButton
      title={buttonCase(first.title)}
      onPress={first.onPress}
      testIdButton="btnUpdateMobileNumberButton"
      testIdTitle="ttlUpdateMobileNumberButton"
    />
    <AccountButton
      type="ghost"
      title={buttonCase(second.title)}
      onPress={second.onPress}
      testIdButton="btnAccountSetting"
      testIdTitle="txtTitle}"
    />
  </View>
);
