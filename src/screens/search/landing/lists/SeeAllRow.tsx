import { StyleSheet } from 'react-native';
import { ListItem } from '#/components/molecules/ListItem';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';

export function SeeAllRow({ total, onPress }: { total: number; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <ListItem
      testPropString="SeeAllProducts"
      title={{ text: t('discovery:seeAllMatchProduct', { total }), style: styles.text }}
      containerStyle={styles.row}
      onPress={() => onPress()}
    />
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, borderBottomWidth: 0 },
  text: { color: theme.colors.primaryColor },
});
