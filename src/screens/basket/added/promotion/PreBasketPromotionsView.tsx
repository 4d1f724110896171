import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '#/components/atoms/Button';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { ProductRecommendationsComponent } from '#/components/recommendations/ProductRecommendationsComponent';
import { PageTypeEvents } from '#/features/recommendations/PageTypeEvents';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { I18nService } from '#/i18n/I18nService';
import type { ProductRecommendations } from '#/models/ProductRecommendations';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';

const { colors, layout } = theme;

interface Props {
  promotionRecommendations: ProductRecommendations;
  onCmsRailPress: (code: string, name: string) => void;
  onBrowsePromotion?: () => void;
}

/** What is still missing for a promotion, and products that would do. */
export function PreBasketPromotionsView({ promotionRecommendations: rail, ...props }: Props) {
  const dispatch = useDispatch();
  if (!rail.title) return null;

  function browse(): void {
    props.onBrowsePromotion?.();
    dispatch(RecommendationActions.sendABTestEvent({ eventName: PageTypeEvents.PE_Prebasket_BrowseClick }));
  }

  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <View style={styles.row}>
          <Image source={Images.promotionFlag} style={styles.flag} />
          <Text type="small" textType="bold" style={styles.kicker}>
            {I18nService.t('discovery:offersForYou').toUpperCase()}
          </Text>
        </View>
        <Text type="large" textType="bold" accessibilityRole="header">
          {rail.title}
        </Text>
      </View>
      <ProductRecommendationsComponent
        recommendations={rail}
        onCmsRailPress={props.onCmsRailPress}
        showCarousalHeader={false}
        showFooterDivider={false}
        isDividerPresent={false}
      />
      <Button
        type="ghost"
        size="small"
        textType="bold"
        title={I18nService.t('checkOut:browsePromotion')}
        titleStyle={styles.buttonTitle}
        containerStyle={styles.button}
        touchableStyle={styles.buttonPlace}
        onPress={browse}
        testIdButton="btnBrowsePromotion"
      />
      <Divider />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: layout.screenPadding },
  header: { marginHorizontal: layout.screenPadding, marginBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  flag: { width: 16, height: 16 },
  kicker: { color: colors.jade },
  buttonPlace: { marginHorizontal: layout.screenPadding, marginBottom: 20 },
  button: { minHeight: 36, paddingVertical: 0, borderWidth: 1, borderColor: colors.primaryColor },
  buttonTitle: { color: colors.primaryColor },
});
