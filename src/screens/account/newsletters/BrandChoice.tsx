import { Image, StyleSheet } from 'react-native';
import { Checkbox } from '#/components/atoms/Checkbox';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Text } from '#/components/atoms/Text';
import type { ConceptSubscription } from '#/features/subscription/models/Subscription';
import { useLocale } from '#/i18n/useLocale';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { findImage } from '#/theme/Images';
import { ImageUtils } from '#/theme/ImageUtils';
import { theme } from '#/theme/theme';

/** A brand's logo and its tick box; the whole row takes the tap. */
export function BrandChoice({ brand, onPress }: { brand: ConceptSubscription; onPress(): void }) {
  const logo = findImage(ImageUtils.getConceptIconResource(brand.conceptCode, useLocale()));
  return (
    <ChoiceArea
      kind="checkbox"
      isChosen={brand.isSelected}
      accessibilityLabel={brand.concept.name}
      style={styles.row}
      onPress={onPress}
      {...AutomationUtils.testProps('toCheckbox')}
    >
      {logo ? (
        <Image
          source={logo}
          resizeMode="contain"
          style={styles.logo}
          {...AutomationUtils.testProps('imgConceptLogo')}
        />
      ) : (
        <Text type="regular">{brand.concept.name}</Text>
      )}
      <Checkbox selected={brand.isSelected} iconStyle={styles.unticked} />
    </ChoiceArea>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingTop: 4,
    borderTopWidth: 1,
    borderColor: theme.colors.lightGray,
  },
  unticked: { color: theme.colors.darkGray },
  // As wide as its picture: in a wider box it would stand in the middle.
  logo: { maxWidth: 120 },
});
