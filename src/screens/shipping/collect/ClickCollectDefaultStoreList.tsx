import { Image, StyleSheet, View } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { TextLink } from '#/components/checkout/TextLink';
import { isolated } from '#/i18n/isolated';
import { isolatedRanges } from '#/i18n/isolatedRanges';
import { useLocale } from '#/i18n/useLocale';
import { useTranslation } from '#/i18n/useTranslation';
import type { CustomerDefaultPos } from '#/models/CustomerDefaultPos';
import { findImage } from '#/theme/Images';
import { ImageUtils } from '#/theme/ImageUtils';
import { theme } from '#/theme/theme';
import { Column } from '../layouts/Column';
import { Heading } from '../layouts/Heading';

const { colors } = theme;

interface Props {
  data: readonly CustomerDefaultPos[];
  onSelectPress: (conceptCode: string) => void;
}

/** Every brand with its default store, or with the offer to choose one. */
export function ClickCollectDefaultStoreList({ data, onSelectPress }: Props) {
  const { t } = useTranslation('checkOut');
  const locale = useLocale();
  return (
    <Column>
      <Heading title={t('myAccount:ChooseYourCollectionStoreForEachBrand')} />
      {data.map(({ concept, formattedAddressData: address, workingHours }, index) => {
        const logo = findImage(ImageUtils.getConceptIconResource(concept.code, locale));
        const onPress = () => onSelectPress(concept.code);
        return (
          <View key={concept.code} testID={`viwDefaultStore${concept.code}`} style={styles.brand}>
            {index > 0 && <Divider containerStyles={styles.rule} />}
            <View style={styles.row}>
              {logo ? (
                <Image source={logo} alt={concept.name} resizeMode="contain" style={styles.logo} />
              ) : (
                <Text type="regular">{concept.name}</Text>
              )}
              {address ? (
                <TextLink title={t('change')} onPress={onPress} />
              ) : (
                <TextLink
                  title={t('myAccount:selectDefaultStore')}
                  textType="bold"
                  icon="circular-plus"
                  iconColor={colors.primaryColor}
                  iconStyle={styles.plus}
                  onPress={onPress}
                />
              )}
            </View>
            {!!address && (
              <>
                <Text numberOfLines={2}>{address}</Text>
                {!!workingHours && (
                  <Text isMuted>{t('workingHoursTitle') + isolated(isolatedRanges(workingHours))}</Text>
                )}
              </>
            )}
          </View>
        );
      })}
    </Column>
  );
}

const styles = StyleSheet.create({
  brand: { gap: 4 },
  rule: { marginBottom: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  // As wide as its picture: in a wider box it would stand in the middle.
  logo: { maxWidth: 124 },
  plus: { marginEnd: 4 },
});
