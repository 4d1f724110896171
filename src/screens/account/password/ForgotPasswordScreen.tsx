import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { AccountButton } from '#/components/account/AccountButton';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { ModalNavToolbar } from '#/components/molecules/ModalNavToolbar';
import { FormPage } from '#/components/page/FormPage';
import { useTranslation } from '#/i18n/useTranslation';
import { NavigationUtils } from '#/links/NavigationUtils';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';
import { accountEvents } from '../accountEvents';
import { ForgotPasswordForm } from './ForgotPasswordForm';

/** Has a link for a new password sent by e-mail, as often as the shopper likes. */
export function ForgotPasswordScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation('myAccount');
  const dispatch = useDispatch();
  const [{ username, didSubmit }, setLetter] = useState({ username: '', didSubmit: false });
  const [isLoading, setLoading] = useState(false);

  useEffect(() => void dispatch(accountEvents.forgotPasswordOpened()), [dispatch]);

  function thank(address: string): void {
    setLetter({ username: address, didSubmit: true });
    dispatch(accountEvents.forgotPasswordPressed('Submit'));
  }
  function askAgain(): void {
    setLetter({ username, didSubmit: false });
    dispatch(accountEvents.forgotPasswordPressed('Resend'));
  }

  const header = (
    <ModalNavToolbar
      title={t('screenTitle:forgotPassword')}
      showBackButton={!didSubmit}
      onClosePress={() =>
        didSubmit ? NavigationUtils.closeModalNavigation(navigation) : navigation.goBack()
      }
    />
  );
  return (
    <FormPage header={header} isChanging={isLoading}>
      {didSubmit ? (
        <View style={styles.thanks} collapsable={false} accessibilityLiveRegion="polite">
          <Icon name="tick" size={48} color={theme.colors.green} />
          <Text type="large" textType="medium">
            {t('checkOut:thankYou')}
          </Text>
          <Text type="small" isMuted style={styles.callout}>
            {t('resetPasswordMessage')}
          </Text>
          <AccountButton
            type="link"
            title={t('resendQuestion')}
            onPress={askAgain}
            testIdButton="btnResend"
            testIdTitle="txtResend"
          />
        </View>
      ) : (
        <>
          <Text type="small" isMuted style={styles.callout}>
            {t('forgotPasswordCallout')}
          </Text>
          <ForgotPasswordForm username={username} onLoading={setLoading} onSubmitSuccess={thank} />
        </>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  thanks: { alignItems: 'center', gap: 12, paddingTop: 24 },
  callout: { textAlign: 'center' },
});
