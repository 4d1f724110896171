import { StyleSheet } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { Column } from '../layouts/Column';
import { Heading } from '../layouts/Heading';
import { PlaceSearch } from '../mode/PlaceSearch';
import { pickUpTexts } from '../mode/pickUpTexts';

interface Props {
  isFodelCODAvailable: boolean;
  onSearchFocus: () => void;
  onShowFodelDetailsPress: () => void;
}

/** Asks the shopper to find a pickup point. */
export function FodelPickupFinderView({
  isFodelCODAvailable,
  onSearchFocus,
  onShowFodelDetailsPress,
}: Props) {
  const { t } = useTranslation('checkOut');
  return (
    <Column>
      <Text textType="bold" numberOfLines={2} style={styles.network}>
        {pickUpTexts.stations(isFodelCODAvailable)}
      </Text>
      <Heading isLarge title={t('clickcollectInStore')} note={t('fodelEasilyCollect')} />
      <PlaceSearch
        hint={t('fodel:searchStorePlaceHolderDefault')}
        title={t('storeNearMe')}
        onSearch={onSearchFocus}
        onNearby={onShowFodelDetailsPress}
      />
    </Column>
  );
}

const styles = StyleSheet.create({ network: { color: theme.colors.greenFree } });
