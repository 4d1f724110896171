import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import type { ShippingDetails } from '#/features/shipping/models/ShippingDetails';
import { I18nService } from '#/i18n/I18nService';
import { Images } from '#/theme/Images';
import { lineLimit } from '#/theme/lineLimit';
import { theme } from '#/theme/theme';
import { type CollectionPlace, isBrandStore } from '../mode/CollectionPlace';
import { CostChip } from './CostChip';
import { placePictures } from './placePictures';
import { usePlaceTerms } from './usePlaceTerms';

const { colors } = theme;

interface Props {
  shippingDetails: ShippingDetails;
  storesList: readonly CollectionPlace[];
  isMixedStores: boolean;
  onStoreSelect: (place: CollectionPlace) => void;
}

const titleOf = (place: CollectionPlace) =>
  isBrandStore(place)
    ? `${place.concept?.name ?? ''} - ${place.address.formattedAddress}`
    : `${place.stationName} - ${place.addressInfo}`;

export function FodelStationList({ shippingDetails, storesList, isMixedStores, onStoreSelect }: Props) {
  const terms = usePlaceTerms(shippingDetails);
  return storesList.map((place, position) => (
    <Touchable
      // biome-ignore lint/suspicious/noArrayIndexKey: the rows keep no state
      key={position}
      accessibilityRole="button"
      testID="toPickUpRow"
      style={styles.row}
      onPress={() => onStoreSelect(place)}
    >
      <Image source={placePictures.icon(place, isMixedStores)} resizeMode="contain" style={styles.icon} />
      <View style={styles.words}>
        <Text textType="medium" numberOfLines={lineLimit(2)}>
          {titleOf(place)}
        </Text>
        <View style={styles.terms}>
          <Text type="smaller" isMuted style={styles.grey}>
            {terms.estimate}
          </Text>
          {!isBrandStore(place) && shippingDetails.isFodelCODAvailable && (
            <View style={styles.terms}>
              <Image source={Images.oval} style={styles.dot} />
              <Text type="smaller" isMuted style={styles.grey}>
                {I18nService.t('fodel:cashOnDelivery')}
              </Text>
            </View>
          )}
        </View>
      </View>
      <View style={styles.end}>
        <Text isMuted style={styles.grey}>
          {terms.distance(place)}
        </Text>
        <CostChip cost={terms.cost(place)} />
      </View>
    </Touchable>
  ));
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 4,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: colors.lightGray,
  },
  icon: { width: 24, height: 24 },
  words: { flex: 1, gap: 2 },
  terms: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  dot: { width: 4, height: 4 },
  grey: { flexShrink: 1 },
  end: { alignItems: 'flex-end', gap: 4 },
});
