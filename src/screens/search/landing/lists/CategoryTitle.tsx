import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

interface Props {
  searchQuery: string;
  title: string;
}

/** "shirt in Men". Three texts keep their order whatever script was typed, and a long query gives way to the category. */
export function CategoryTitle({ searchQuery, title }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.line} {...AutomationUtils.testProps('txtSearchQuery')}>
      <Text type="regular" textType="medium" numberOfLines={1} style={styles.query}>
        {searchQuery}
      </Text>
      <Text type="regular" style={styles.joint}>
        {t('common:in')}
      </Text>
      <Text type="regular" numberOfLines={1} style={styles.category}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  query: { flexShrink: 0, maxWidth: '50%' },
  joint: { flexShrink: 0 },
  category: { flexShrink: 1, color: theme.colors.primaryColor },
});
