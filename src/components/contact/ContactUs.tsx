import { StyleSheet, View } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { useLocale } from '#/i18n/useLocale';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { StringUtils } from '#/utils/StringUtils';
import { Text } from '../atoms/Text';
import { IconButtonGroup } from '../molecules/IconButtonGroup';

interface Props {
  onCustomerSupportPress(): void;
  onWriteToUsPress(): void;
  onReturnPolicyPress(): void;
  hideReturnPolicy?: boolean;
}

/** Where a shopper finds help with an order. */
export function ContactUs({ hideReturnPolicy = false, ...ways }: Props) {
  const { t } = useTranslation('myAccount');
  const locale = useLocale();
  return (
    <View style={styles.block}>
      <Text type="regular" textType="bold" role="heading">
        {t(locale.isRegionGCC ? 'haveQuestionWeWouldLoveToHelp' : 'needHelpWeAreHereForYou')}
      </Text>
      <IconButtonGroup
        iconName="telephone"
        buttonTextTitle={
          t('callCustomerSupportAt') + StringUtils.getLTRUnicodeEmbededText(ConfigHelper.getCustomerCare())
        }
        onPressTextButton={ways.onCustomerSupportPress}
        testIdButton="btnCustomerSupport"
      />
      <IconButtonGroup
        iconName="at-mark"
        buttonTextTitle={t('writeToUs')}
        onPressTextButton={ways.onWriteToUsPress}
        testIdButton="btnWriteToUs"
      />
      {!hideReturnPolicy && (
        <IconButtonGroup
          iconName="return"
          buttonTextTitle={t('returnPolicy')}
          onPressTextButton={ways.onReturnPolicyPress}
          testIdButton="btnReturnPolicy"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 6, padding: theme.layout.screenPadding } });
