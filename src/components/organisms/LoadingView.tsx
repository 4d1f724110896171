import { type ActivityIndicatorProps, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { Spinner } from '../atoms/Spinner';
import { Text } from '../atoms/Text';

interface Props {
  loaderSize?: ActivityIndicatorProps['size'];
  color?: string;
  text?: string;
}

export function LoadingView({ loaderSize = 'large', color = theme.colors.black, text }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.container}>
      <Spinner color={color} size={loaderSize} />
      <Text type="regular">{text || t('loading')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
});
