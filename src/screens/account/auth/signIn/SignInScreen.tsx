import { StyleSheet, View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { ModalNavToolbar } from '#/components/molecules/ModalNavToolbar';
import { TitledRule } from '#/components/molecules/TitledRule';
import { FormPage } from '#/components/page/FormPage';
import type { SignInParams } from '#/features/user/auth/SignInParams';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';
import { LoyaltyOffer } from '../LoyaltyOffer';
import { PartnerButtons } from '../PartnerButtons';
import { TermsLine } from '../TermsLine';
import { SignInForm } from './SignInForm';
import { useSignIn } from './useSignIn';

export function SignInScreen({ navigation, route: { params } }: ScreenProps<SignInParams>) {
  const { t } = useTranslation('myAccount');
  const flow = useSignIn(navigation, params);
  return (
    <FormPage
      isLoading={flow.isLoading}
      isChanging={flow.isChanging}
      header={
        <ModalNavToolbar
          title={t('screenTitle:signIn')}
          showBackButton={params.isFromSignUp}
          onClosePress={navigation.goBack}
        />
      }
    >
      {params.showFavourites && <FavouritesHint />}
      <PartnerButtons flow="signIn" byFacebook={flow.byFacebook} byApple={flow.byApple} />
      <SignInForm
        byEmail={flow.byEmail}
        passwordReplacedAt={params.passwordReplacedAt}
        onForgotPasswordPress={flow.forgotPassword}
      />
      {!params.isFromSignUp && (
        <>
          <TitledRule title={t('dontHaveAccount')} />
          <AccountButton
            type="ghost"
            title={t('signUpNow')}
            onPress={flow.signUp}
            testIdButton="btnSignUpNow"
          />
        </>
      )}
      <LoyaltyOffer flow="signIn" params={params} />
      {flow.isGuest && params.showCheckoutAsGuest && (
        <View style={styles.block}>
          <AccountButton
            type="ghost"
            title={t('checkoutAsGuest')}
            onPress={flow.checkOutAsGuest}
            testIdButton="btnCheckoutAsGuest"
          />
          <TermsLine text={t('checkOut:checkoutGuestCondition')} />
        </View>
      )}
    </FormPage>
  );
}

function FavouritesHint() {
  const { t } = useTranslation('myAccount');
  return (
    <View style={styles.block}>
      <View style={styles.line}>
        <Text type="regular" textType="bold">
          {t('loginFavouriteTopTextPrimary')}
        </Text>
        <Icon name="favourite-filled" size={18} color={theme.colors.watermelon} />
        <Text type="regular" textType="bold">
          {t('loginFavouriteTopTextSecondary')}
        </Text>
      </View>
      <Text isMuted style={styles.description}>
        {t('loginFavouriteDescription')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
  },
  description: { textAlign: 'center' },
});
