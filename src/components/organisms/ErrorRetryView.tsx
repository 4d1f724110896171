import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { AlertText } from '../atoms/AlertText';
import { Button } from '../atoms/Button';
import { Icon } from '../atoms/Icon';

const { colors } = theme;

interface Props {
  text?: string;
  retryText?: string;
  isShowButton?: boolean;
  onPress?: () => void;
}

/** What went wrong, and a way to try again. */
export function ErrorRetryView({ text, retryText, isShowButton = true, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.container}>
      <Icon name="warning" size={56} color={colors.silverDark} />
      <AlertText type="regular" style={styles.message}>
        {text ?? t('noData')}
      </AlertText>
      {isShowButton && (
        <Button
          type="ghost"
          size="small"
          textType="bold"
          title={retryText ?? t('retry')}
          containerStyle={styles.button}
          titleStyle={styles.title}
          onPress={() => onPress?.()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: { textAlign: 'center', color: colors.gray, paddingHorizontal: 36, paddingVertical: 20 },
  button: { borderWidth: 1, borderColor: colors.aquaTwo, borderRadius: 2, paddingHorizontal: 72 },
  title: { color: colors.aquaTwo },
});
