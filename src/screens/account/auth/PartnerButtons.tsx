import { StyleSheet } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { TitledRule } from '#/components/molecules/TitledRule';
import { ConfigHelper } from '#/config/ConfigHelper';
import { useTranslation } from '#/i18n/useTranslation';
import { appleLogin } from '#/platform/vendors/appleLogin';
import { facebookLogin } from '#/platform/vendors/facebookLogin';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import type { AuthFlow } from './authEvents';

interface Props {
  flow: AuthFlow;
  byFacebook(): void;
  byApple(): void;
}

/** Facebook and Apple, as far as the storefront offers them and the build has them. */
export function PartnerButtons({ flow, byFacebook, byApple }: Props) {
  const { t } = useTranslation('myAccount');
  const isOffered =
    flow === 'signIn' ? ConfigHelper.isFacebookSignInEnabled() : ConfigHelper.isFacebookSignUPEnabled();
  const hasFacebook = facebookLogin.isAvailable();
  const hasApple = appleLogin.isAvailable() && ConfigHelper.isAppleSignInEnabled();
  if (!isOffered || !(hasFacebook || hasApple)) return null;
  const look = {
    type: 'ghost',
    textType: 'bold',
    buttonImageTextLeftAlligned: true,
    imageStyle: styles.logo,
  } as const;
  return (
    <>
      {hasFacebook && (
        <Button
          {...look}
          title={t(`${flow}WithFacebook`)}
          image={Images.facebookLogo}
          containerStyle={styles.facebook}
          titleStyle={styles.facebookTitle}
          onPress={byFacebook}
          testIdButton="btnFacebook"
        />
      )}
      {hasApple && (
        <Button
          {...look}
          title={t(`${flow}WithApple`)}
          image={Images.appleLogo}
          containerStyle={styles.apple}
          onPress={byApple}
          testIdButton="btnApple"
        />
      )}
      <TitledRule title={t('orViaEmail')} />
    </>
  );
}

const styles = StyleSheet.create({
  logo: { width: 22, height: 22 },
  facebook: { borderWidth: 1, borderColor: theme.colors.facebookBlue },
  facebookTitle: { color: theme.colors.facebookBlue },
  apple: { borderWidth: 1 },
});
