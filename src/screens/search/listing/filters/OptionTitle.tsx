import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Label } from '#/components/atoms/Label';
import { Text } from '#/components/atoms/Text';
import { ConfigHelper } from '#/config/ConfigHelper';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import type { FilterOption } from '#/features/search/FilterOption';
import { SortOrder } from '#/features/search/SortOrder';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';

/** An option's name in a list; the order by best sellers is marked as new while its experiment runs. */
export function OptionTitle({ option, hasCount }: { option: FilterOption; hasCount?: boolean }) {
  const bestSellerOnPLP = useSelector(RecommendationSelector.getBestSellerForPLP);
  const isNew = option.key === SortOrder.BestSeller && bestSellerOnPLP && ConfigHelper.isBestSellerEnabled();
  return (
    <View style={styles.row}>
      <Text type="regular" style={styles.title}>
        {option.displayTitle}
      </Text>
      {isNew && (
        <Label type="small" style={styles.badge}>
          {I18nService.t('common:new')}
        </Label>
      )}
      {hasCount && <Text style={styles.count}>{option.displayCount}</Text>}
    </View>
  );
}

const { white, watermelon, gray } = theme.colors;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6 },
  title: { flexShrink: 1 },
  badge: { paddingHorizontal: 4, color: white, backgroundColor: watermelon },
  count: { color: gray },
});
