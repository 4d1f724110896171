import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { BottomSheet } from '#/components/organisms/BottomSheet';
import { ProductRecommendationsComponent } from '#/components/recommendations/ProductRecommendationsComponent';
import { I18nService } from '#/i18n/I18nService';
import type { ProductRecommendations } from '#/models/ProductRecommendations';

interface Props {
  isVisible: boolean;
  recommendations?: ProductRecommendations | null;
  onCloseModal: () => void;
  onCmsRailPress: (code: string, name: string) => void;
}

/** The rail of similar products in a sheet, which any tap beside a tile closes. */
export const SimilarProductsModal = memo(function SimilarProductsModal({
  isVisible,
  recommendations,
  onCloseModal,
  onCmsRailPress,
}: Props) {
  if (!recommendations?.products.length) return null;
  return (
    <BottomSheet visible={isVisible} onClose={onCloseModal}>
      <Pressable accessible={false} focusable={false} style={styles.rail} onPress={onCloseModal}>
        <ProductRecommendationsComponent
          recommendations={recommendations}
          recommendationsScreenID="pdp"
          showFooterDivider={false}
          isDividerPresent={false}
          buttonRight={{ title: I18nService.t('discovery:close'), onPress: onCloseModal }}
          onCmsRailPress={(code, name) => {
            onCloseModal();
            onCmsRailPress(code, name);
          }}
        />
      </Pressable>
    </BottomSheet>
  );
});

const styles = StyleSheet.create({ rail: { paddingBottom: 16 } });
