import { Button } from '#/components/atoms/Button';
import { TotalRow } from '#/components/checkout/TotalRow';
import { PageFooter } from '#/components/page/PageFooter';
import { ConfigHelper } from '#/config/ConfigHelper';
import { useModel } from '#/features/modelSelector';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import { I18nService } from '#/i18n/I18nService';
import type { Price } from '#/models/Price';
import { theme } from '#/theme/theme';

const { colors } = theme;
const letters = { maxFontSizeMultiplier: theme.viewport.barLetterScale };
const totalIds = { title: 'txtCheckoutTotal', vat: 'lblIncludingVAT', amount: 'txtPrice' };

interface Props {
  total: Price;
  isDisabled: boolean;
  onProceed: () => void;
}

/** The total and the way on, always in sight. An experiment may word and colour the button. */
export function CheckoutArea({ total, isDisabled, onProceed }: Props) {
  const experience = useModel(RecommendationSelector.getCartPageCtaInfo);
  const look = ConfigHelper.getMonetateConfig()?.isMonetateCartPageCtaEnabled
    ? experience?.checkout
    : undefined;
  return (
    <PageFooter>
      <TotalRow total={total} testIds={totalIds} {...letters} />
      <Button
        title={look?.getDisplayText || I18nService.t('checkOut:proceedToCheckout')}
        textType="bold"
        {...letters}
        // The brand's class would win over the experiment's colour.
        viewClassName={look?.backgroundColor ? undefined : 'checkout:ctaButton'}
        containerStyle={{ backgroundColor: look?.backgroundColor || colors.primaryColor }}
        titleStyle={{ color: look?.color || colors.white, fontSize: look?.font || 16 }}
        disabled={isDisabled}
        onPress={onProceed}
        testIdButton="btnProceedToCheckoutButton"
        testIdTitle="ttlProceedToCheckoutButton"
      />
    </PageFooter>
  );
}
