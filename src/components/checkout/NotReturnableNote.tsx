import { Image, StyleSheet, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { Images } from '#/theme/Images';
import { Text } from '../atoms/Text';

/** Says of a product that it cannot be returned; nothing of one that can. */
export const NotReturnableNote = ({ isNonReturnable }: { isNonReturnable: boolean }) =>
  isNonReturnable ? (
    <View style={styles.note}>
      <Image source={Images.infoIcon} style={styles.icon} />
      <Text type="smaller" isMuted style={styles.text}>
        {I18nService.t('common:notReturnableText')}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 18, height: 18 },
  text: { flex: 1 },
});
