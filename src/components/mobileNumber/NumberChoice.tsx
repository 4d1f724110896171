import { View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { AccountButton } from '../account/AccountButton';
import { Text } from '../atoms/Text';
import { buttonTitle, mobileLook, shownNumber } from './mobileLook';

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
    <Text style={[mobileLook.grey, mobileLook.centered]} {...testProps('txtMobileNumberInUseReg')}>
      {text}
    </Text>
    {!!number && (
      <Text type="regular" textType="bold" style={mobileLook.centered} {...testProps('txtMobileNumberBold')}>
        {shownNumber(number)}
      </Text>
    )}
    <AccountButton
      title={buttonTitle(first.title)}
      onPress={first.onPress}
      testIdButton="btnUpdateMobileNumberButton"
      testIdTitle="ttlUpdateMobileNumberButton"
    />
    <AccountButton
      type="ghost"
      title={buttonTitle(second.title)}
      onPress={second.onPress}
      testIdButton="btnAccountSetting"
      testIdTitle="txtTitle}"
    />
  </View>
);
