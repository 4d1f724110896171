import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { findImage } from '#/theme/Images';
import { ImageUtils } from '#/theme/ImageUtils';
import { theme } from '#/theme/theme';

const { testProps } = AutomationUtils;

interface Props {
  locale: Locale;
  text?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The brands that share one account in the shopper's country. */
export const ParticipatingBrands = ({
  locale,
  text = I18nService.t('myAccount:participatingBrands'),
  containerStyle,
}: Props) => (
  <View style={[styles.column, containerStyle]} {...testProps('viwParticipatingBrands')} accessible={false}>
    <Text type="small" isMuted style={styles.text} {...testProps('txtParticipatingBrands')}>
      {text}
    </Text>
    <Image
      source={findImage(ImageUtils.getParticipatingBrandsImageName(locale))}
      resizeMode="contain"
      style={{
        width: theme.viewport.width - 68,
        height: ImageUtils.getParticipatingBrandsImageHeight(locale),
      }}
      {...testProps('imgParticipatingBrands')}
    />
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16 },
  text: { maxWidth: 300, textAlign: 'center' },
});
