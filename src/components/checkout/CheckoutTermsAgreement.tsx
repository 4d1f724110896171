import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MyAccountUtils } from '#/features/user/MyAccountUtils';
import { useTranslation } from '#/i18n/useTranslation';
import { openWebPage } from '#/links/openWebPage';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Text } from '../atoms/Text';

const letters = { maxFontSizeMultiplier: theme.viewport.barLetterScale };

/** Says what the shopper agrees to by going on; its link opens the terms in the tab's web view. */
export function CheckoutTermsAgreement({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation('checkOut');
  const navigation = useAppNavigation();
  const open = () => openWebPage(navigation, MyAccountUtils.termAndCondition);
  return (
    <View style={containerStyle}>
      <Text type="smaller" {...letters} isMuted style={styles.words}>
        {`${t('byContinuingToCheckoutYouAgreeToOur').trimEnd()} `}
        <Text
          type="smaller"
          {...letters}
          role="link"
          style={[styles.link, PlatformUtils.isAndroid() && styles.blue]}
          onPress={open}
        >
          {t('termsAndConditions')}
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  words: { textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
  blue: { color: theme.colors.primaryColor },
});
