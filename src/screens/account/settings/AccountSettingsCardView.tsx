import { StyleSheet } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Text } from '#/components/atoms/Text';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { AccountCard } from '../AccountCard';

interface Props {
  title: string;
  subTextArray?: readonly string[];
  btnText: string;
  onButtonPress(): void;
}

export const AccountSettingsCardView = ({ title, subTextArray = [], btnText, onButtonPress }: Props) => (
  <AccountCard>
    <Text type="regular" textType="medium" {...AutomationUtils.testProps('txtTitle')}>
      {title}
    </Text>
    {subTextArray.map((line) => (
      <Text key={line} type="small" isMuted {...AutomationUtils.testProps('txtSubText')}>
        {line}
      </Text>
    ))}
    <AccountButton
      type="ghost"
      size="small"
      title={btnText}
      touchableStyle={styles.button}
      onPress={onButtonPress}
      testIdButton="btnAccountSetting"
    />
  </AccountCard>
);

const styles = StyleSheet.create({ button: { marginTop: 12 } });
