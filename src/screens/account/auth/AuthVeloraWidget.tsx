import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { I18nService } from '#/i18n/I18nService';
import { useTranslation } from '#/i18n/useTranslation';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';

export const widgetOriginSource = {
  signIn: 'SIGN_IN',
  signUp: 'SIGN_UP',
  orderConfirmation: 'ORDER_CONFIRMATION',
  checkoutSignIn: 'CHECKOUT_SIGNIN',
  checkoutSignUp: 'CHECKOUT_SIGNUP',
} as const;

type Origin = (typeof widgetOriginSource)[keyof typeof widgetOriginSource];

interface Props {
  widgetOrigin: Origin;
  /** What the order in hand would earn. */
  veloraPoints?: string | number;
  containerStyles?: StyleProp<ViewStyle>;
}

const checkoutHeadlines: Partial<Record<Origin, `checkoutSign${'In' | 'Up'}VeloraBenefits`>> = {
  CHECKOUT_SIGNIN: 'checkoutSignInVeloraBenefits',
  CHECKOUT_SIGNUP: 'checkoutSignUpVeloraBenefits',
};

/** What the loyalty programme gives to those who have an account. */
export function AuthVeloraWidget({ widgetOrigin, veloraPoints = '', containerStyles }: Props) {
  const { t } = useTranslation('myAccount');
  const checkoutHeadline = checkoutHeadlines[widgetOrigin];
  return (
    <View style={[styles.box, containerStyles]}>
      <Image
        source={I18nService.isRTL ? Images.veloraLogoInWidgetAR : Images.veloraLogoInWidget}
        resizeMode="contain"
        style={styles.logo}
      />
      <Text textType="bold">{t(checkoutHeadline ?? 'earnSpendVeloras')}</Text>
      <Divider />
      {checkoutHeadline ? (
        <View style={styles.row}>
          <Image source={Images.widgetVeloraSmalIcon} style={styles.icon} />
          <Text isMuted style={styles.grey}>
            {t('orderCouldEarn')} <Text textType="bold">{t('veloraPoints', { points: veloraPoints })}</Text>
          </Text>
        </View>
      ) : (
        <Text isMuted style={styles.grey}>
          {t('linkEarnBenefits')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 10, padding: 16, borderWidth: 1, borderColor: theme.colors.lightGray, borderRadius: 2 },
  logo: { width: 126, height: 33 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 32, height: 32 },
  grey: { flexShrink: 1 },
});
