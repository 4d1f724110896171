import { useEffect, useEffectEvent } from 'react';
import { Text } from '#/components/atoms/Text';
import { FormDropdown } from '#/components/forms/FormDropdown';
import { FormField } from '#/components/forms/FormField';
import { CartUtils } from '#/features/cart/CartUtils';
import { displayPrice } from '#/i18n/displayPrice';
import { useTranslation } from '#/i18n/useTranslation';
import { cardRules } from './cardRules';
import type { CardForm } from './useCardForm';

interface Props {
  card: CardForm;
  currency: string;
  onUpdateTotalDescription?(text: string): void;
}

/** The bank and the plan by which a new card pays in instalments. */
export function EmiFields({ card: { form, banks, cart }, currency, onUpdateTotalDescription }: Props) {
  const { t } = useTranslation('common');
  const { plans, plan } = cardRules.emiChoice(banks, form.values);
  const description = plan
    ? t('checkOut:emiTotalDesc', {
        tenure: plan.tenure,
        amount: displayPrice(currency, plan.emiAmount.value),
      })
    : '';
  const report = useEffectEvent((text: string) => onUpdateTotalDescription?.(text));
  useEffect(() => {
    report(description);
    return () => report('');
  }, [description]);

  const total = cart?.totalPriceWithTax.value ?? 0;
  return (
    <>
      <FormField label={t('chooseYourBank')}>
        <FormDropdown
          name="bank"
          formProps={form}
          placeholder={t('chooseYourBank')}
          options={banks.map(({ issuerCode, name }) => ({ value: issuerCode, label: name }))}
          onChange={(code) => {
            if (code !== form.values.bank) form.setFieldValue('emiPlan', '');
          }}
        />
      </FormField>
      <FormField label={t('chooseEmiPlan')}>
        <FormDropdown
          name="emiPlan"
          formProps={form}
          placeholder={t('chooseEmiPlan')}
          options={plans.map(({ tenureId, title }) => ({ value: tenureId, label: title }))}
          isDisabled={plans.length === 0}
        />
      </FormField>
      {plan && (
        <Text type="smaller">
          {`${t('checkOut:selectedEmiCreditCardInfo', { emiRate: plan.rate })}\n`}
          {t('checkOut:selectedEmiInfo', {
            emiInterest: CartUtils.getTotalEmiInterest(plan.emiTotal.value, total, currency),
          })}
        </Text>
      )}
    </>
  );
}
