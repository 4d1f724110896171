import { StyleSheet, View } from 'react-native';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { EMIProcessingFeesType } from '#/features/payment/models/EMIProcessingFeesType';
import type { InstallmentDetail } from '#/features/payment/models/InstallmentDetail';
import type { InstallmentPlan } from '#/features/payment/models/InstallmentPlan';
import { displayPrice } from '#/i18n/displayPrice';
import { I18nService } from '#/i18n/I18nService';
import { useTranslation } from '#/i18n/useTranslation';
import { OutsideApps } from '#/links/OutsideApps';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { planPrice } from './instalmentChoice';

const { colors } = theme;

interface Props {
  details?: InstallmentDetail;
  currency: string;
  /** Of the row that was tapped; until then the whole amount is paid. */
  planCode?: string;
  onChoose(planCode: string): void;
}

/** The instalments that the card's bank offers. */
export function InstallmentPlanList({ details, currency, planCode = '', onChoose }: Props) {
  const { t } = useTranslation('checkOut');
  if (!details?.plans.length) return null;
  const chosen = details.plans.find((plan) => plan.planCode === planCode);
  return (
    <View style={styles.list}>
      <Divider />
      <Text textType="bold">{t('congratsYouCanPayInInstallmentsAsFollows')}</Text>
      {details.plans.map((plan) => {
        const { installmentsNo, interestRate } = plan;
        const installmentPrice = planPrice(plan, currency);
        return (
          <ChoiceArea
            key={plan.planCode}
            kind="radio"
            isChosen={plan === chosen}
            onPress={() => onChoose(plan.planCode)}
            style={[styles.row, plan === chosen && styles.chosen]}
            {...AutomationUtils.testProps(`toInstallmentPlan_${plan.planCode}`)}
          >
            <Text>
              {plan.planCode ? t('payInMonths', { installmentsNo }) : t('payFullAmount')}
              <Text textType="bold">
                {plan.planCode ? t('installmentPricePerMonth', { installmentPrice }) : installmentPrice}
              </Text>
            </Text>
            {!!plan.planCode && (
              <Text type="smaller" isMuted>
                {t('withInterestRate', { interestRate })}
              </Text>
            )}
          </ChoiceArea>
        );
      })}
      {!!chosen?.processingFees && <BankTerms details={details} plan={chosen} currency={currency} />}
    </View>
  );
}

function BankTerms({
  details,
  plan,
  currency,
}: {
  details: InstallmentDetail;
  plan: InstallmentPlan;
  currency: string;
}) {
  const { t } = useTranslation('checkOut');
  const { processingFees: value, interestRate } = plan;
  const fee =
    plan.processingFeesType === EMIProcessingFeesType.percentage
      ? t('common:processingPercent', { value })
      : displayPrice(currency, value);
  const issuerNameForEmi = I18nService.isRTL ? details.issuerNameAr : details.issuerName;
  const terms = I18nService.isRTL ? details.termsAndConditionAr : details.termsAndCondition;
  return (
    <>
      <Text type="smaller" isMuted>
        {t('processingFeesOf') + fee + t('isApplicableOn', { issuerNameForEmi, interestRate })}
      </Text>
      <Text type="smaller" isMuted>
        {`${t('byClickingOnPayNowButtonYouAgreeToTheBank')} `}
        <Text
          type="smaller"
          role="link"
          style={styles.link}
          onPress={() => OutsideApps.navigateToExternalApp(terms, terms)}
        >
          {t('termsAndConditionsForEmi')}
        </Text>
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10 },
  row: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  chosen: { padding: 11, borderWidth: 2, borderColor: colors.primaryColor },
  link: { color: colors.primaryColor, textDecorationLine: 'underline' },
});
