import { Text } from '#/components/atoms/Text';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { InfoPage } from './InfoPage';

const { t } = I18nService;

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
      {t('discovery:easyPaymentPoint1', { concept: ConceptUtils.getLocalizedConceptName() })}
    </Text>
    <Text type="small">{t('discovery:easyPaymentPoint2')}</Text>
    <Text type="small" textType="bold">
      {t('discovery:easyPaymentNote')}
    </Text>
  </InfoPage>
);
