import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isolatedRanges } from '#/i18n/isolatedRanges';
import { useTranslation } from '#/i18n/useTranslation';
import type { Address } from '#/models/Address';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Button } from '../atoms/Button';
import { Icon } from '../atoms/Icon';
import { Text } from '../atoms/Text';

/** A store, or a plain address that stands for one. */
interface Place extends Partial<Pick<Address, 'addressLine1' | 'formattedAddress' | 'phone'>> {
  readonly storeDisplayName?: string;
  readonly address?: Pick<Address, 'formattedAddress' | 'phone' | 'phoneNumber'>;
  readonly workingHours?: string;
}

interface Props {
  deliveryAddress?: Place;
  displayDirectionButton?: boolean;
  onDirectionButtonPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Where an order is collected. */
export function CollectFromStoreView({ deliveryAddress, displayDirectionButton = true, ...props }: Props) {
  const { t } = useTranslation('checkOut');
  const directions = t('getDirections');
  return (
    <View style={[styles.box, props.containerStyle]}>
      {deliveryAddress && <Store place={deliveryAddress} />}
      {displayDirectionButton && props.onDirectionButtonPress && (
        <Button
          type="ghost"
          icon="directions"
          iconSize={24}
          title={PlatformUtils.isAndroid() ? directions.toLocaleUpperCase() : directions}
          containerStyle={styles.button}
          onPress={props.onDirectionButtonPress}
        />
      )}
    </View>
  );
}

function Store({ place }: { place: Place }) {
  const { t } = useTranslation('checkOut');
  const { address, workingHours } = place;
  const phone = address?.phone || address?.phoneNumber || place.phone;
  return (
    <View style={styles.row}>
      <Icon name="click-collect" size={32} />
      <View style={styles.column}>
        <Text isMuted>{t('collectFromTitle')}</Text>
        <Text type="regular" textType="bold">
          {place.storeDisplayName || place.addressLine1}
        </Text>
        <Text isMuted style={styles.apart}>
          {t('myAccount:address')}
        </Text>
        <Text>{address?.formattedAddress || place.formattedAddress}</Text>
        {/* The marks keep the plus in front of the number in Arabic. */}
        {!!phone && <Text>{`\u2066${phone}\u2069`}</Text>}
        {!!workingHours && (
          <>
            <Text isMuted style={styles.apart}>
              {t('workingHoursTitle')}
            </Text>
            <Text>{isolatedRanges(workingHours)}</Text>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 16, padding: 16, borderWidth: 1, borderRadius: 2, borderColor: theme.colors.lightGray },
  row: { flexDirection: 'row', gap: 12 },
  column: { flex: 1 },
  apart: { marginTop: 8 },
  button: { justifyContent: 'center', gap: 8 },
});
