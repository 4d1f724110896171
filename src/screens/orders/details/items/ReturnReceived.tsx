import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { useSpoken } from '#/components/hooks/useSpoken';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { orderLook } from '../../orderLook';

const { green, primaryColor } = theme.colors;

export function ReturnReceived() {
  const { t } = useTranslation('myAccount');
  const link = t('common:learnMore');
  const [before, after] = t('learnMoreAboutOurReturnPolicy').split(link);
  const title = t('weHaveReceivedYourReturnRequest');
  useSpoken(title);
  return (
    <View style={styles.banner} role="alert">
      <Icon name="tick" size={22} color={green} />
      <View style={orderLook.fill}>
        <Text type="regular" textType="bold" style={styles.title}>
          {title}
        </Text>
        <Text>{t('weWillSendAnEmailWithNextStepsRightAway')}</Text>
        <Text>
          {before}
          {after !== undefined && <Text style={styles.link}>{link}</Text>}
          {after}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', gap: 12, minHeight: 74 },
  title: { color: green },
  link: { color: primaryColor },
});
