import { StyleSheet } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GlobalMessageKeys } from '#/config/GlobalMessageKeys';
import type { Cart } from '#/features/cart/models/Cart';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { StringUtils } from '#/utils/StringUtils';
import { ExpandableMessageSection } from './ExpandableMessageSection';

const { coolGray } = theme.colors;

interface Props {
  basket: Cart;
  locale: Locale;
  /** The page with the details calls it when the shopper goes back. */
  closeEmiToolTip: () => void;
}

/** Tells that the order can be paid in instalments, where it can. */
export function InstalmentsSection({
  basket: { installmentEligibleData, totalPrice },
  locale,
  closeEmiToolTip,
}: Props) {
  const navigation = useAppNavigation();
  const { cartEligibility, minimumThreshold } = installmentEligibleData;
  if (!cartEligibility || totalPrice.value < minimumThreshold) return null;
  const openDetails = () =>
    navigation.navigate(RouteNames.emiDetail, {
      threshold: locale.country === 'sa' ? minimumThreshold : StringUtils.numberWithCommas(minimumThreshold),
      currency: totalPrice.currencyIso || locale.currencyCode,
      closeEmiToolTip,
    });
  return (
    <ExpandableMessageSection icon="installments" title={I18nService.t('checkOut:emiEligibleMsg')}>
      <Touchable role="link" style={styles.details} onPress={openDetails}>
        <Text style={styles.words} {...AutomationUtils.testProps('txtMessage')}>
          {ConfigHelper.getGlobalMessage(GlobalMessageKeys.BASKET_USP)}
        </Text>
        <Icon
          name="tooltip-delivery"
          size={18}
          color={coolGray}
          {...AutomationUtils.testProps('icoToolTip')}
        />
      </Touchable>
    </ExpandableMessageSection>
  );
}

const styles = StyleSheet.create({
  details: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1, color: coolGray },
});
