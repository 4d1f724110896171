import { StyleSheet, View } from 'react-native';
import { Dropdown } from '#/components/atoms/dropdown/Dropdown';
import { Text } from '#/components/atoms/Text';
import { LocationUtils } from '#/features/storeLocator/LocationUtils';
import { useTranslation } from '#/i18n/useTranslation';
import type { DropdownOption } from '#/models/DropdownOption';
import { theme } from '#/theme/theme';

interface Props {
  regions: readonly DropdownOption[];
  region: string;
  /** None where the storefront has no second picker. */
  cities?: readonly DropdownOption[];
  city: string;
  onRegionPick: (isoCode: string) => void;
  onCityPick: (city: string) => void;
}

export function StoreLocatorHeader({ regions, region, cities, city, onRegionPick, onCityPick }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      <Text type="regular" textType="bold" role="heading">
        {t('discovery:storeLocator')}
      </Text>
      <Dropdown
        data={regions}
        value={region}
        placeholder={LocationUtils.getLocationLabel(t)}
        iosDropdownStyle={theme.form.dropdownContainer}
        onDonePress={(value) => onRegionPick(String(value))}
      />
      {cities && (
        <Dropdown
          data={cities}
          value={city}
          placeholder={t('selectCity')}
          disable={!region}
          iosDropdownStyle={theme.form.dropdownContainer}
          onDonePress={(value) => onCityPick(String(value))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingHorizontal: theme.layout.screenPadding, paddingVertical: 16 },
});
