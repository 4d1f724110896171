import { View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { InfoPage } from './InfoPage';

const { t } = I18nService;
const bankNumbers = ['emirateNumber', 'mashreqNumber', 'nbadNumber', 'sambaNumber'] as const;

/** How a purchase by credit card is turned into instalments. */
export const EasyPaymentPlansScreen = ({ navigation }: ScreenProps) => (
  <InfoPage onClose={() => navigation.goBack()}>
    <Text type="large" textType="bold" accessibilityRole="header">
      {t('discovery:easyPaymentPlans')}
    </Text>
    <Text type="small">{t('discovery:easyPaymentOverview')}</Text>
    <Text type="regular" textType="bold">
      {t('discovery:easyPaymentPlans')}
    </Text>
    <Text type="small">
      {t('discovery:easyPaymentPoint1', { concept: ConceptUtils.getConceptDomainName() })}
    </Text>
    <Text type="small">{t('discovery:easyPaymentPoint2')}</Text>
    <View>
      {bankNumbers.map((bank) => (
        <Text key={bank} type="small">
          {t(`discovery:${bank}`)}
        </Text>
      ))}
    </View>
    <Text type="small" textType="bold">
      {t('discovery:easyPaymentNote')}
    </Text>
  </InfoPage>
);
