import { StyleSheet, View } from 'react-native';
import { ScaledImage } from '#/components/atoms/ScaledImage';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { I18nService } from '#/i18n/I18nService';
import { NavigationUtils } from '#/links/NavigationUtils';
import type { EmiPartnerBank } from '#/models/EmiPartnerBank';
import { theme } from '#/theme/theme';

const logoWidth = theme.viewport.width / 5;

/** Each logo opens its bank's own page. */
export const EmiBankLogoList = ({ banks }: { banks: readonly EmiPartnerBank[] }) => (
  <>
    <View style={styles.grid}>
      {banks.map(({ issuerCode, name, logourl, url }) => (
        <Touchable
          key={issuerCode + name}
          accessibilityRole="link"
          accessibilityLabel={name}
          style={styles.bank}
          onPress={() => NavigationUtils.openExternalUrl(url)}
        >
          <ScaledImage uri={logourl} width={logoWidth} basicWidth={logoWidth} basicHeight={logoWidth / 2} />
        </Touchable>
      ))}
    </View>
    <Text type="small" style={styles.note}>
      {I18nService.t('discovery:emiToolTip')}
    </Text>
  </>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  bank: { width: '33.33%', alignItems: 'center', justifyContent: 'center', paddingVertical: 16 },
  note: { color: theme.colors.gray, textAlign: 'center' },
});
