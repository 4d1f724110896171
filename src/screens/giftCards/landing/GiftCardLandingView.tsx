import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Image } from '#/components/atoms/Image';
import { Text } from '#/components/atoms/Text';
import { HtmlText } from '#/components/molecules/HtmlText';
import { AutoScrollCarousel } from '#/components/organisms/carousels/AutoScrollCarousel';
import { useTranslation } from '#/i18n/useTranslation';
import type { GalleryImage } from '#/models/GalleryImage';
import type { ProductDetail } from '#/models/ProductDetail';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { StringUtils } from '#/utils/StringUtils';

const { testProps } = AutomationUtils;

export function GiftCardLandingView({ product, onBuyPress }: { product: ProductDetail; onBuyPress(): void }) {
  const { t } = useTranslation('giftCard');
  const { width } = useWindowDimensions();
  const { summary } = product;
  const pages = product.storedGalleryImages.filter(
    ({ images: [first] }) => first && first.format !== 'VIDEO',
  );
  const page = ({ getPDPImage: picture }: GalleryImage) => (
    <Image
      source={{ uri: picture?.url ?? '' }}
      description={product.name}
      width={width}
      height={picture?.format === 'tvgProductRect' ? width * 1.35 : width}
      testID="imgProduct"
    />
  );
  return (
    <ScrollView>
      <AutoScrollCarousel
        options={{ data: pages, renderItem: page, childWidth: width }}
        testProps={testProps('cProducts')}
      />
      <View style={styles.words}>
        {StringUtils.isHTML(summary) ? (
          <HtmlText html={summary} />
        ) : (
          <Text {...testProps('txtGiftCardLandingDescription')}>{summary}</Text>
        )}
        <AccountButton
          title={t('buyEgiftCardNow')}
          onPress={onBuyPress}
          testIdButton="btnBuyEgiftCardNow"
          testIdTitle="txtBuyEgiftCardNow"
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  words: { gap: 20, paddingHorizontal: theme.layout.screenPadding, paddingVertical: 20 },
});
