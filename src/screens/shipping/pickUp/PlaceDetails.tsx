import { StyleSheet, View } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { CheckoutButton } from '#/components/checkout/CheckoutButton';
import type { ShippingDetails } from '#/features/shipping/models/ShippingDetails';
import { useTranslation } from '#/i18n/useTranslation';
import { type CollectionPlace, placeFacts } from '../mode/CollectionPlace';
import { CostChip } from './CostChip';
import { getOpeningHours } from './pickUpRules';
import { usePlaceTerms } from './usePlaceTerms';

interface Props {
  place: CollectionPlace;
  shippingDetails: ShippingDetails;
  /** With estimate, cost and opening hours. */
  isFull?: boolean;
  onConfirm: () => void;
}

export function PlaceDetails({ place, shippingDetails, isFull, onConfirm }: Props) {
  const { t } = useTranslation('fodel');
  const terms = usePlaceTerms(shippingDetails);
  const { name, address, hours } = placeFacts(place);
  return (
    <View style={styles.sheet}>
      <View>
        <Text type="large" textType="bold" role="heading">
          {name}
        </Text>
        <View style={styles.row}>
          <Text numberOfLines={2} isMuted style={styles.grey}>
            {address}
          </Text>
          <Text>{terms.distance(place)}</Text>
        </View>
      </View>
      {isFull && (
        <>
          <Divider />
          <View style={styles.row}>
            <Text isMuted style={styles.grey}>
              {terms.estimate}
            </Text>
            <CostChip cost={terms.cost(place)} />
          </View>
          <Divider />
          <View style={styles.hours}>
            <Text textType="bold">{t('openingHours')}</Text>
            {getOpeningHours(hours).map(({ weekDetails, hourDetails }) => (
              <View key={weekDetails + hourDetails} style={styles.row}>
                <Text isMuted style={styles.grey}>
                  {weekDetails}
                </Text>
                <Text>{hourDetails}</Text>
              </View>
            ))}
          </View>
        </>
      )}
      <CheckoutButton isFromBasket title={t('confirmPickUpPoint')} onPress={onConfirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16, padding: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start', gap: 16 },
  grey: { flexShrink: 1 },
  hours: { gap: 6 },
});
