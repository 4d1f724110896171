import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { TextLink } from '#/components/checkout/TextLink';
import { CollectorContactForm, type CollectorKeeper } from '#/components/delivery/CollectorContactForm';
import type { CollectionRecord } from '#/features/shipping/HandOff';
import type { ClickAndCollectCustomerData } from '#/features/shipping/models/ClickAndCollectCustomerData';
import { useTranslation } from '#/i18n/useTranslation';
import { lineLimit } from '#/theme/lineLimit';
import { theme } from '#/theme/theme';
import { Column } from '../layouts/Column';
import { Heading } from '../layouts/Heading';
import { type CollectionPlace, placeFacts } from '../mode/CollectionPlace';
import { collectionAt } from '../proceed/nextStep';
import { CostChip } from './CostChip';

const { colors } = theme;

interface Props {
  pickupPoint: CollectionPlace;
  userDetails?: ClickAndCollectCustomerData;
  keeper: CollectorKeeper;
  isFromBasket: boolean;
  /** What collecting there costs. */
  total: string;
  deliveryEstimateMessage: string;
  renderOrderSummary: ReactNode;
  onChangePickUpPoint: () => void;
  onSubmitPress: (collection: CollectionRecord) => void;
}

/** The station or store that was confirmed on the map, and who will collect there. */
export function SelectedPickupPointView({ pickupPoint, userDetails, ...props }: Props) {
  const { t } = useTranslation('checkOut');
  const { name, address, hours } = placeFacts(pickupPoint);
  return (
    <Column>
      <View style={styles.lines}>
        <View style={styles.row}>
          <Heading title={t('yourPickUpPoint')} />
          <TextLink title={t('changePickUpPoint')} onPress={props.onChangePickUpPoint} />
        </View>
        <View style={[styles.lines, styles.box]}>
          <Text type="regular" textType="bold" numberOfLines={lineLimit(1)}>
            {name}
          </Text>
          <Text numberOfLines={lineLimit(1)} isMuted style={styles.grey}>
            {address}
          </Text>
          <View style={styles.row}>
            <Text isMuted style={styles.grey}>
              {props.deliveryEstimateMessage}
            </Text>
            <CostChip cost={props.total} />
          </View>
          {!!hours && (
            <>
              <Text textType="bold">{t('fodel:openingHours')}</Text>
              <Text isMuted style={styles.grey}>
                {hours}
              </Text>
            </>
          )}
        </View>
      </View>
      <CollectorContactForm
        fullName={userDetails?.customerName}
        email={userDetails?.customerEmail ?? ''}
        mobileNo={userDetails?.customerMobileNumber}
        keeper={props.keeper}
        isShowSubmit
        isFromBasket={props.isFromBasket}
        onSubmitPress={(collector) => props.onSubmitPress(collectionAt(pickupPoint, collector))}
      />
      {props.renderOrderSummary}
    </Column>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 4 },
  row: {
    flexDirection: 'row',
    flexWrap: theme.viewport.isTight ? 'wrap' : 'nowrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  box: { padding: 16, borderWidth: 1, borderColor: colors.lightGrayTwo, borderRadius: 4 },
  grey: { flexShrink: 1 },
});
