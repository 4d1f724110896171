import { Image, StyleSheet, View } from 'react-native';
import type { LoyaltyInfo } from '#/features/cart/models/LoyaltyInfo';
import { LoyaltyUtils } from '#/features/loyalty/LoyaltyUtils';
import { RewardUtils } from '#/features/loyalty/RewardUtils';
import { displayAmount } from '#/i18n/displayAmount';
import { displayPrice } from '#/i18n/displayPrice';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import type { Price } from '#/models/Price';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Button } from '../atoms/Button';
import { Checkbox } from '../atoms/Checkbox';
import { ChoiceArea } from '../atoms/ChoiceArea';
import { Text } from '../atoms/Text';
import { WithBoxShadow } from '../molecules/WithBoxShadow';

const { colors } = theme;
const { testProps } = AutomationUtils;

interface Props {
  loyaltyInfo: LoyaltyInfo;
  loyaltyDiscount?: Price;
  locale: Locale;
  /** Without a number the points are taken back. */
  payWithLoyalty: (points?: number) => void;
  onPressChangeAmount: () => void;
}

/** The tick box for paying with points. It shows what the cart holds, and nothing of its own. */
export function PayWithLoyaltyRow({
  loyaltyInfo: info,
  loyaltyDiscount,
  locale,
  payWithLoyalty,
  onPressChangeAmount,
}: Props) {
  const { t } = useTranslation('checkOut');
  const currency = locale.getCurrencySymbol();
  const isInUse = info.currentRedeemedPoints > 0;
  const discount = loyaltyDiscount?.value ?? 0;
  const content = (
    <View style={styles.content}>
      <ChoiceArea
        kind="checkbox"
        isChosen={isInUse}
        style={styles.line}
        onPress={() => payWithLoyalty(isInUse ? undefined : info.burnPoints)}
        {...testProps('toCheckbox')}
      >
        <Checkbox selected={isInUse} />
        <View style={styles.offer}>
          <Text {...testProps('txtPayWithValue')}>
            {isInUse
              ? t('payWith')
              : t('payWithValue', { currency, burnValue: displayAmount(currency, info.burnValuesPerPoint) })}
          </Text>
          <Image
            source={RewardUtils.getLogoUrl(locale.isRegionGCC)}
            resizeMode="contain"
            style={styles.logo}
            {...testProps('imgRewardLogo')}
          />
          <Text textType="bold" {...testProps('txtLoyaltyId')}>
            {LoyaltyUtils.getLoyaltyId(info.loyaltyID)}
          </Text>
        </View>
        {discount > 0 && (
          <Text style={styles.discount} {...testProps('txtDiscountValue')}>
            -{displayPrice(currency, discount)}
          </Text>
        )}
      </ChoiceArea>
      <View style={styles.use}>
        <Text type="smaller" isMuted {...testProps('txtYouWillUsing')}>
          {t('youWillBeUsing', {
            burnPoints: info.burnPoints,
            loyaltyText: LoyaltyUtils.getLoyaltyText(info.loyaltyID, info.burnPoints),
          })}
        </Text>
        <Button
          type="link"
          size="small"
          title={t('changeAmount')}
          titleStyle={styles.link}
          containerStyle={styles.linkBox}
          onPress={onPressChangeAmount}
          testIdButton="btnChangeAmount"
        />
      </View>
    </View>
  );
  return PlatformUtils.isAndroid() ? (
    <WithBoxShadow
      containerStyle={styles.card}
      innerViewStyle={styles.sheet}
      outerShadowTestId="payWithLoyaltyOuter"
      innerShadowTestId="payWithLoyaltyInner"
    >
      {content}
    </WithBoxShadow>
  ) : (
    <View style={[styles.card, styles.sheet, styles.framed]}>{content}</View>
  );
}

const styles = StyleSheet.create({
  card: { marginVertical: 16 },
  sheet: { borderRadius: 4, backgroundColor: colors.white },
  framed: { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.silverTwo },
  content: { paddingHorizontal: 12, paddingVertical: 4 },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  offer: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  logo: { width: 24, height: 24 },
  discount: { color: colors.green },
  use: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  link: { textDecorationLine: 'underline' },
  linkBox: { paddingHorizontal: 0 },
});
